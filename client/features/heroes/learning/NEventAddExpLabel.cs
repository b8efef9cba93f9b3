/*
 * Writes the gain into a label and runs its clip; disabling empties the text.
 */
namespace Client.Features;

/// <summary>Says how much a hero has learnt.</summary>
public sealed class NEventAddExpLabel : Component
{
    [Authored] public ClipPlayer m_animation { get; set; } = null!;
    [Authored] public Label m_label { get; set; } = null!;

    public void Play(int exp)
    {
        m_label.Text = $"EXP +{exp}";
        // Stopped first, so that a gain during the clip starts it over.
        m_animation.Stop();
        m_animation.Play();
    }

    protected override void OnDisable() => m_label.Text = "";
}
