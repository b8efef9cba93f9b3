namespace Client.Features;

/// <summary>A hand on something, and a catcher over it that passes the touches on.</summary>
public sealed class NIntroHand : Component
{
    [Authored] public NEventBindClick m_bindClick { get; set; } = null!;
    [Authored] public NEventHandIntro m_handIntro { get; set; } = null!;

    /// <param name="openHandTips">Tells players who touch anything else what to do.</param>
    /// <param name="clicked">Called after a click has been passed on.</param>
    public void Open(int introId, Node eventObject, bool openHandTips, Action? clicked = null)
    {
        Node.SetActive(true);
        // Some steps have the scripts do what the click would.
        m_bindClick.Bind(eventObject, notify: NGlobal.IntroInfo[introId]!.DoLua.Length == 0, clicked);
        if (openHandTips)
            m_bindClick.OpenClickTip();
        m_handIntro.Open(introId, eventObject);
    }

    public void DisableObject() => Node.SetActive(false);

    /// <summary>Takes the hand away and lets go of what it pointed at.</summary>
    public void Close()
    {
        m_bindClick.UnBind();
        m_handIntro.Close();
    }
}
