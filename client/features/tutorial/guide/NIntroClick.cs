/*
 * Runs one authored list of callbacks when a press begins and another on a click; the end of a
 * press runs neither.
 */
namespace Client.Features;

/// <summary>Tells of touches on its node.</summary>
public sealed class NIntroClick : Component
{
    [Authored] public CallbackList m_pressEvent { get; set; } = new();
    [Authored] public CallbackList m_clickEvent { get; set; } = new();

    public void OnPress(bool pressed)
    {
        if (pressed)
            m_pressEvent.Run();
    }

    public void OnClick() => m_clickEvent.Run();
}
