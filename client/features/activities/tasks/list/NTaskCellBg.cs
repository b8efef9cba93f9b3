namespace Client.Features;

/// <summary>Shows at a glance whether a task is open, done or over.</summary>
public sealed class NTaskCellBg : Component
{
    /// <summary>Added to the names of the golden sprites, it makes them plain.</summary>
    private const string Plain = "h7";

    /// <summary>The ground of a task whose reward was taken, and of all others.</summary>
    [Authored] public Node m_getRewardBg { get; set; } = null!;
    [Authored] public Node m_otherBg { get; set; } = null!;

    /// <summary>What shows from when the task is done, and until then.</summary>
    [Authored] public Widget m_widgetComplete { get; set; } = null!;
    [Authored] public Widget m_widgetNoComplete { get; set; } = null!;

    /// <summary>These shine while a reward waits.</summary>
    [Authored] public Widget m_bgLight { get; set; } = null!;
    [Authored] public Widget m_bgWhiteLight { get; set; } = null!;
    [Authored] public Node m_statusFx { get; set; } = null!;

    [Authored] public Sprite m_bg1 { get; set; } = null!;
    [Authored] public Sprite m_bg2 { get; set; } = null!;
    [Authored] public Sprite m_bg2_5 { get; set; } = null!;
    [Authored] public Sprite m_bg3 { get; set; } = null!;

    /// <summary>The ground of one of two words: that the reward waits, or that it was taken.</summary>
    [Authored] public Sprite m_statusSprite { get; set; } = null!;
    [Authored] public Label m_claim { get; set; } = null!;
    [Authored] public Label m_claimed { get; set; } = null!;

    public void Event(int id)
    {
        bool complete = NGlobal.MTask?.TaskIsComplete(id) ?? false;
        bool taken = NGlobal.MTask?.TaskIsGetAward(id) ?? false;
        bool finished = complete || taken, waits = complete && !taken;

        m_getRewardBg.SetActive(taken);
        m_otherBg.SetActive(!taken);
        m_widgetComplete.Alpha = finished ? 1 : 0;
        m_widgetNoComplete.Alpha = finished ? 0 : 1;
        m_bgLight.Alpha = m_bgWhiteLight.Alpha = waits ? 1 : 0;
        m_statusFx.SetActive(waits);

        string look = finished ? "" : Plain;
        (m_bg1.SpriteName, m_bg2.SpriteName, m_bg2_5.SpriteName, m_bg3.SpriteName) = ("c1bg06" + look, "c1bg08" + look, "c1bg51" + look, "c1bg13" + look);
        m_statusSprite.SpriteName = taken ? "c2bg52" : "c2bg40";
        m_claim.Node.SetActive(!taken);
        m_claimed.Node.SetActive(taken);
    }
}
