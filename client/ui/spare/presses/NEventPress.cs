namespace Client.Ui;

/// <summary>Makes calls when its node is pressed, and others when it is let go.</summary>
public sealed class NEventPress : Component
{
    private bool m_isPress;

    [Authored] public CallbackList m_pressOn { get; set; } = new();
    [Authored] public CallbackList m_pressOff { get; set; } = new();

    internal void OnPress(bool pressed)
    {
        if (!Enabled)
        {
            Log.Info("OnPress failed!");
            return;
        }

        if (pressed == m_isPress)
            return;

        m_isPress = pressed;
        Log.Info(pressed ? "onPress.." : "offPress...");
        (pressed ? m_pressOn : m_pressOff).Run();
    }
}
