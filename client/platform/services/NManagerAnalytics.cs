namespace Client.Platform;

/// <summary>Tells a service what the player does. On a computer there is none, and nothing leaves the machine.</summary>
public sealed class NManagerAnalytics
{
    private static readonly Dictionary<string, string> Nothing = [];

    public static NManagerAnalytics Instance { get; } = new();

    public static IAnalytics? Service { get; set; }

    /// <summary>What scripts have seen of the player in the offers of heroes.</summary>
    public int m_iRibbonActorHeroId { get; set; }
    public float m_fInUIRibbonPanelTime { get; set; }
    public float m_fInUIRibbonPreviewPanelTime { get; set; }
    public float m_fInUIUnGainHeroInfoTime { get; set; }
    public int m_iASkillClickCount { get; set; }
    public int m_iFSkillClickCount { get; set; }
    public int m_iJSkillClickCount { get; set; }
    public int m_iPSkillClickCount { get; set; }

    public void InitializeRibbonData()
    {
        m_fInUIRibbonPanelTime = m_fInUIRibbonPreviewPanelTime = m_fInUIUnGainHeroInfoTime = 0;
        m_iASkillClickCount = m_iFSkillClickCount = m_iJSkillClickCount = m_iPSkillClickCount = 0;
    }

    /// <param name="limit">Once on this device. An event that nobody has taken may come again.</param>
    public void EventAppsFlyer(string eventType, bool limit = false) => EventAppsFlyer(eventType, Nothing, limit);

    public void EventAppsFlyer(string eventType, IReadOnlyDictionary<string, string> eventValue, bool limit = false)
    {
        if (Service is not { IsReady: true } service || limit && Preferences.GetInt(eventType) != 0)
            return;

        service.Send(eventType, eventValue);
        if (limit)
            Preferences.Set(eventType, 1);
    }

    public string GetAccountId() => $"{NManagerChannel.ChannelId()}@{NManagerChannel.Instance.UserId}";
}
