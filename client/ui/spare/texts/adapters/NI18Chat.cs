/*
 * Turns each listed label by -90 degrees at its parent's origin and lets it grow with its text, in
 * the edition the base class matches.
 */
namespace Client.Ui;

/// <summary>Lets labels run from top to bottom.</summary>
public sealed class NI18Chat : NI18ByClientType
{
    [Authored] public List<Label> Labels { get; set; } = [];

    protected override void Adapt()
    {
        foreach (var label in Labels)
        {
            (label.Overflow, label.SpacingY) = (LabelOverflow.ResizeFreely, 0);
            (label.Node.LocalPosition, label.Node.LocalEuler) = (Double3.Zero, new(0, 0, -90));
        }
    }
}
