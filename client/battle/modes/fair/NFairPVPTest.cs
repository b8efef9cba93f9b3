namespace Client.Battle;

/// <summary>A developer's aid in a scene: tells who meets in a fair match, and can repeat one with the same chance.</summary>
public sealed class NFairPVPTest : Component
{
    private static NFairPVPTest? _instance;

    public static NFairPVPTest? Instance => _instance.Alive() ? _instance : null;

    /// <summary>Where chance begins; that of the last match unless <see cref="m_IsDebug"/> sets it.</summary>
    [Authored] public int m_Seed { get; set; }
    [Authored] public bool m_IsDebug { get; set; }

    public List<int> m_AttackIds { get; } = [];
    public List<int> m_DefenceIds { get; } = [];

    /// <summary>Notes a match that is about to begin.</summary>
    /// <returns>Where its chance begins.</returns>
    public int Note(LevelSceneData match, int seed)
    {
        m_AttackIds.Clear();
        m_AttackIds.AddRange((match.playerCardInfo ?? []).Select(static hero => hero.ActorId));
        m_DefenceIds.Clear();
        m_DefenceIds.AddRange((match.enemyPlayerCardInfo ?? []).Select(static hero => hero.ActorId));
        return m_Seed = m_IsDebug && m_Seed > 0 ? m_Seed : seed;
    }

    protected override void Start()
    {
        if (Instance != null)
            return;

        _instance = this;
        Node.Keep();
    }
}
