using System.Globalization;

namespace Client.Platform;

/// <summary>Tells a service what the player does. On a computer there is none, and nothing leaves the machine.</summary>
public sealed class NManagerAnalytics
{
    private const int FirstLevel = 4;
    private const string Currency = "USD";

    /// <summary>What is sold beside heroes whom the player may look at first.</summary>
    private static readonly string[] RibbonProducts = ["starvane34", "starvane35", "starvane034", "starvane035"];

    public static NManagerAnalytics Instance { get; } = new();

    public static IAnalytics? Service { get; set; }

    public NAnalytics AnalyticsImpl => field ??= NUtils.Java is null ? new NEditorAnalytics() : new NAndroidAnalytics();

    /// <summary>What scripts have seen of the player in the offers of heroes.</summary>
    public int m_iRibbonActorHeroId { get; set; }
    public float m_fInUIRibbonPanelTime { get; set; }
    public float m_fInUIRibbonPreviewPanelTime { get; set; }
    public float m_fInUIUnGainHeroInfoTime { get; set; }
    public int m_iASkillClickCount { get; set; }
    public int m_iFSkillClickCount { get; set; }
    public int m_iJSkillClickCount { get; set; }
    public int m_iPSkillClickCount { get; set; }

    /// <summary>For scripts that begin with it; it is there from the start.</summary>
    public static void Initialize() { }

    public void InitializeRibbonData()
    {
        m_fInUIRibbonPanelTime = m_fInUIRibbonPreviewPanelTime = m_fInUIUnGainHeroInfoTime = 0;
        m_iASkillClickCount = m_iFSkillClickCount = m_iJSkillClickCount = m_iPSkillClickCount = 0;
    }

    /// <param name="limit">Once on this device. An event that nobody has taken may come again.</param>
    public void EventAppsFlyer(string eventType, bool limit = false) => Send(eventType, [], limit);

    public void EventAppsFlyer(string eventType, params ReadOnlySpan<(string Name, object Value)> eventValue) => Send(eventType, eventValue, limit: false);

    /// <param name="list">For scripts: names and values take turns.</param>
    public void EventAppsFlyer(string eventType, List<object?> list, bool limit = false) =>
        Send(eventType, [.. list.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => ($"{pair[0]}", pair[1] ?? ""))], limit);

    /// <summary>The player opens a page of the game.</summary>
    public void OpenEvent(string eventId)
    {
        var game = NGlobal.MGame;
        if (game.IsSignedIn && Service is { IsReady: true } service)
            service.Open(eventId, new Dictionary<string, string>
            {
                ["level"] = $"{game.playerInfo.Level}", ["userId"] = $"{game.UserID}", ["id"] = $"{game.ZoneID}_{game.UserID}",
            });
    }

    /// <summary>A player's first visit is told like any other.</summary>
    public void OnCreateRole() => RoleInfo();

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
            SendToBoth("af_level", NFacebook.Level, level, ("af_role_level", level));
    }

    /// <summary>The player has come into the game.</summary>
    public void RoleLogin()
    {
        var player = NGlobal.MGame.playerInfo;
        SendToBoth("af_login", NFacebook.Login, player.Level,
            ("af_role_id", player.UserId), ("af_role_name", player.NickName), ("af_role_level", player.Level));
    }

    public void ChargeSuccess(string orderId, string productId)
    {
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is not { } product)
            return;

        float revenue = product.RMB * NGlobal.MGame.AppsflyerPayFactor;
        ReadOnlySpan<(string, object)> about =
            [("af_revenue", revenue), ("af_content_type", product.ProductName), ("af_content_id", productId), ("af_currency", Currency)];
        EventAppsFlyer("af_purchase", about);
        NFacebook.Purchase(revenue, Currency, about);
        if (RibbonProducts.Contains(productId))
            BuyRibbon();
    }

    /// <summary>Scripts tell of this and the next. What comes of it is counted, not that it begins.</summary>
    public void ChargeRequest(string orderId, string productId)
    {
    }

    public void StartLevel(int levelId)
    {
    }

    /// <summary>A battle is over. Of the campaign's first chapter only the very first battle is told.</summary>
    public void EndLevel(int levelId, bool success)
    {
        if (levelId == NConstValue.PVEIntroLevelID)
            EventAppsFlyer("ComplateDream", ("isSuccess", success));
        if (NGlobal.MapInfoList[levelId] is { chapter: >= 2 } level)
            SendToBoth("af_chapter", NFacebook.Chapter, level.chapter, ("af_type", level.type), ("af_chapter", level.chapter), ("af_level", level.level));
    }

    public string GetAccountId() => $"{NManagerChannel.ChannelId()}@{NManagerChannel.Instance.UserId}";

    private static void Send(string eventType, ReadOnlySpan<(string Name, object Value)> eventValue, bool limit)
    {
        if (Service is not { IsReady: true } service || limit && Preferences.GetInt(eventType) != 0)
            return;

        var texts = new Dictionary<string, string>();
        foreach (var (name, value) in eventValue)
            texts[name] = value is float number ? number.ToString("G7", CultureInfo.InvariantCulture) : string.Create(CultureInfo.InvariantCulture, $"{value}");
        service.Send(eventType, texts);
        if (limit)
            Preferences.Set(eventType, 1);
    }

    private void SendToBoth(string eventType, string logEvent, float valueToSum, params ReadOnlySpan<(string Name, object Value)> values)
    {
        EventAppsFlyer(eventType, values);
        NFacebook.Event(logEvent, valueToSum, values);
    }

    private void BuyRibbon() => EventAppsFlyer("BuyRibbonBehaviour",
        ("RibbonActorHeroId", m_iRibbonActorHeroId),
        ("InUIRibbonPanelTime", m_fInUIRibbonPanelTime),
        ("InUIRibbonPreviewPanelTime", m_fInUIRibbonPreviewPanelTime),
        ("InUIUnGainHeroInfoTime", m_fInUIUnGainHeroInfoTime),
        ("ASkillClickCount", m_iASkillClickCount),
        ("FSkillClickCount", m_iFSkillClickCount),
        ("JSkillClickCount", m_iJSkillClickCount),
        ("PSkillClickCount", m_iPSkillClickCount));
}
