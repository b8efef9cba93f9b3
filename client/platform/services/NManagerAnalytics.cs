using System.Globalization;

namespace Client.Platform;

/// <summary>Tells a service what the player does. On a computer there is none, and nothing leaves the machine.</summary>
public sealed class NManagerAnalytics
{
    private const int FirstLevel = 4;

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

    public void RoleInfo()
    {
        var game = NGlobal.MGame;
        if (Service is { IsReady: true } service)
            service.SetUser(GetAccountId(), !game.GuestAccount, game.NickName, game.GamePackage.ZoneName, game.playerInfo.Level);
    }

    /// <summary>The first levels say nothing: everybody passes them.</summary>
    public void RoleLevel()
    {
        int level = NGlobal.MGame.playerInfo.Level;
        RoleInfo();
        if (level >= FirstLevel)
            EventAppsFlyer("af_level", Values(("af_role_level", level)));
    }

    public void ChargeSuccess(string orderId, string productId)
    {
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is { } product)
        {
            EventAppsFlyer("af_purchase", Values(
                ("af_revenue", product.RMB * NGlobal.MGame.AppsflyerPayFactor), ("af_content_type", product.ProductName), ("af_content_id", productId), ("af_currency", "USD")));
        }
    }

    /// <summary>A level of the campaign is over. The first chapter says nothing.</summary>
    public void EndLevel(int levelId)
    {
        if (NGlobal.MapInfoList[levelId] is { chapter: >= 2 } level)
            EventAppsFlyer("af_chapter", Values(("af_type", level.type), ("af_chapter", level.chapter), ("af_level", level.level)));
    }

    public string GetAccountId() => $"{NManagerChannel.ChannelId()}@{NManagerChannel.Instance.UserId}";

    private static Dictionary<string, string> Values(params ReadOnlySpan<(string Name, object Value)> values)
    {
        var texts = new Dictionary<string, string>();
        foreach (var (name, value) in values)
            texts[name] = string.Create(CultureInfo.InvariantCulture, $"{value}");
        return texts;
    }
}
