namespace Client.Ui;

/// <summary>Clicks a button again and again while this node is held, but never before the last click is answered.</summary>
public sealed class NButtonLongPress : Component
{
    private bool m_isPress;
    private double m_lastPressTime;

    [Authored] public Component button { get; set; } = null!;

    /// <summary>Seconds between two clicks.</summary>
    [Authored] public float triggerTimeDely { get; set; } = 0.2f;

    internal void OnPress(bool pressed)
    {
        // A release that comes while it is disabled counts too, or the clicks would go on without a finger.
        m_isPress = pressed && Enabled;
        m_lastPressTime = Time.Unscaled;
    }

    protected override void Update()
    {
        if (!m_isPress || Time.Unscaled - m_lastPressTime <= triggerTimeDely || !Pointer.Holds(Node))
            return;

        m_lastPressTime = Time.Unscaled;
        button.Node.Send("OnClick");
    }
}
