namespace Client.Features;

/// <summary>The goals of a player who was away for long.</summary>
public sealed class NDataReturnPackage : NDataPackage
{
    private readonly GoalProgress _goals = new();

    public long ReturnLastTime { get; set; }
    public SyncUserReturnResponse syncReturn { get; set; } = new();

    /// <summary>The lobby shows them by itself.</summary>
    public bool isPopUpUserReturn { get; set; }

    public void InitPlayersReturns(IEnumerable<CeremonyState> states) => _goals.Apply(states);

    public void InitPlayersReturn(CeremonyState state) => _goals.Apply([state]);

    public void SetAward(int id) => _goals.Take(id);

    public bool GetAward(int id) => _goals.IsTaken(id);

    public int GetStateByType(int type) => _goals[type];

    public bool IsTypeActive(int type) => _goals.Kinds.Contains(type);

    public void DoPlayerReturn(int type, int count) => _goals[type] += count;

    /// <summary>Counts the kinds of goals, not the rewards.</summary>
    public int GetRewardCount() => _goals.Kinds.Count;
}
