namespace Client.Features;

/// <summary>How far the player is with each kind of goal, and whose rewards were taken. The server's records set it, and what the player does advances it.</summary>
public sealed class GoalProgress
{
    private readonly Dictionary<int, int> _states = [];
    private readonly HashSet<int> _taken = [];

    /// <summary>The kinds that the server or the player has touched.</summary>
    public IReadOnlyCollection<int> Kinds => _states.Keys;

    public int RewardCount => _taken.Count;

    public int this[int kind]
    {
        get => _states.GetValueOrDefault(kind);
        set => _states[kind] = value;
    }

    public void Apply(IEnumerable<CeremonyState> states)
    {
        foreach (var state in states)
        {
            _taken.UnionWith(state.RewardCeremonyIds);
            this[(int)state.ActivityType] = state.State;
        }
    }

    public void Take(int id) => _taken.Add(id);

    public bool IsTaken(int id) => _taken.Contains(id);
}
