/*
 * Keeps a returned player's progress in a GoalProgress of its own, apart from that of the
 * ceremony: counts by kind, taken rewards by id. The reply to a reward request marks the goal
 * through SetAward, and GetAward reads that mark back. Login data, offers already opened and the
 * lobby's flag are held beside it.
 */
namespace Client.Features;

/// <summary>The goals of a player who was away for long.</summary>
public sealed class NDataReturnPackage : NDataPackage
{
    private readonly GoalProgress _goals = new();
    /// <summary>
    /// Only ids that were set are here; the others count as not yet opened.
    /// </summary>
    private readonly Dictionary<int, bool> m_PlayerRetuenFirstOpen = [];

    public long ReturnLastTime { get; set; }
    public SyncUserReturnResponse syncReturn { get; set; } = new();

    /// <summary>The lobby shows them by itself.</summary>
    public bool isPopUpUserReturn { get; set; }

    public void InitPlayersReturns(IEnumerable<CeremonyState> states) => _goals.Apply(states);

    public void InitPlayersReturn(CeremonyState state) => _goals.Apply([state]);

    public void SetAward(int id) => _goals.Take(id);

    public bool GetAward(int id) => _goals.IsTaken(id);

    public int GetStateByType(int type) => _goals[type];

    /// <summary>
    /// Overwrites the count of the kind; DoPlayerReturn adds to it instead.
    /// </summary>
    public bool SetStateByType(int type, int state)
    {
        _goals[type] = state;
        return true;
    }

    public bool SetState(int ceremonyId, int state)
    {
        // Progress is stored by kind, so the id must be in the table; otherwise no count changes
        // and the result is false.
        if (NGlobal.SysCeremonyList[ceremonyId] is { } goal)
            return SetStateByType(goal.Type, state);

        Log.Error($"CeremonyId : {ceremonyId} not find!");
        return false;
    }

    /// <summary>Every reward is there to be had.</summary>
    public int GetState(int id) => 1;

    public void SetPlayerRetuenIsFirstOpen(int id, bool isFirst) => m_PlayerRetuenFirstOpen[id] = isFirst;

    public bool GetPlayerRetuenIsFirstOpen(int id) => m_PlayerRetuenFirstOpen.GetValueOrDefault(id, true);

    public bool IsTypeActive(int type) => _goals.Kinds.Contains(type);

    public void DoPlayerReturn(int type, int count) => _goals[type] += count;

    /// <summary>Counts the kinds of goals, not the rewards.</summary>
    public int GetRewardCount() => _goals.Kinds.Count;
}
