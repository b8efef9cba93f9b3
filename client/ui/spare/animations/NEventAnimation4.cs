/*
 * Starts the clip on true and stops it on false; data that doesn't read as a flag leaves the clip
 * as it is.
 */
namespace Client.Ui;

/// <summary>Plays as long as the value is true.</summary>
public sealed class NEventAnimation4 : NTreeLeaf
{
    [Authored] public ClipPlayer m_animation { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsFlag() is not { } plays)
            return;

        if (plays)
            m_animation.Play();
        else
            m_animation.Stop();
    }
}
