namespace Client.Features;

/// <summary>Shows whether a day's gift was taken, is today's, or is still to come.</summary>
public sealed class NSignInCellStatus : Component
{
    [Authored] public Sprite m_background { get; set; } = null!;

    /// <summary>Lies over a gift that was taken, or of which a higher VIP level gives more.</summary>
    [Authored] public Sprite m_overlay { get; set; } = null!;

    /// <summary>Dims what was taken.</summary>
    [Authored] public Node m_signedBackground { get; set; } = null!;

    [Authored] public string m_today { get; set; } = "";
    [Authored] public string m_complete { get; set; } = "";
    [Authored] public string m_notComplete { get; set; } = "";
    [Authored] public string m_notFullyComplete { get; set; } = "";
    [Authored] public string m_signed { get; set; } = "";
    [Authored] public string m_vipMissing { get; set; } = "";

    public void Event(NSysMonthRegister gift)
    {
        var package = NGlobal.MGame.SignInPackage;
        int day = gift.AwardDay, today = package.TodayDay;
        bool complete = day < today || day == today && package.SignTimes > 0 && package.SignTimes == gift.VipCount;
        var (background, overlay) = complete ? (m_complete, m_signed)
            : day > today ? (m_notComplete, "")
            : package.SignTimes == 0 ? (m_today, "")
            : (m_notFullyComplete, m_vipMissing);

        m_background.SpriteName = background;
        m_overlay.SpriteName = overlay;
        m_overlay.Node.SetActive(overlay.Length > 0);
        m_signedBackground.SetActive(complete);
    }
}
