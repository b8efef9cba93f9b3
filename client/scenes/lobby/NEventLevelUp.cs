using System.Collections;

namespace Client.Scene;

/// <summary>Notices that the player has reached a higher level, and tells it as soon as the lobby is there to show it.</summary>
public sealed class NEventLevelUp : Component
{
    private int m_playerLevel;
    private int m_lastLevel;
    private bool m_isTrigger;

    public static NEventLevelUp? Instance { get; private set; }

    /// <summary>The player hasn't been told yet, but will be soon.</summary>
    public static bool IsWaiting => Instance is { m_isTrigger: true };

    /// <summary>Begins a login: no level was seen yet.</summary>
    public static void Init()
    {
        if (Instance is { } notice)
            (notice.m_playerLevel, notice.m_isTrigger) = (0, false);
    }

    /// <summary>The player's record may have changed.</summary>
    public static void Event() => Instance?.Look();

    /// <summary>The lobby has shown all that comes first.</summary>
    public static void TriggerLevelUp()
    {
        if (Instance is { m_isTrigger: true } notice)
            notice.LevelUp();
    }

    public void LevelUp() => StartRoutine(Show());

    protected override void Awake() => Instance = this;

    protected override void OnDestroy() => Instance = null;

    private void Look()
    {
        int level = NGlobal.MGame.playerInfo.Level;
        if (m_playerLevel != 0 && level != m_playerLevel)
        {
            m_lastLevel = m_playerLevel;
            m_isTrigger = true;
            if (NContainerLobby.Instance is { LoadFinish: true })
                LevelUp();
        }

        m_playerLevel = level;
    }

    private IEnumerator Show()
    {
        // What a battle or a sweep has brought opens in the same moment, and is told first. The page that it leads to would cover this one.
        yield return null;
        while (NContainerLobby.Instance is { TellsResult: true } or { AwaitsPanel: true })
            yield return null;
        // Whoever has gone into a battle meanwhile is told by the next lobby, and whoever has risen twice is told once.
        if (NContainerLobby.Instance is null || !m_isTrigger)
            yield break;

        var data = NIntent.With(("PlayerRankData", m_lastLevel));
        m_isTrigger = false;
        Views.Over("UIPlayerLevelUp", data);
        yield return null;
    }
}
