/*
 * Sets its label's line spacing in the matching client edition.
 */
namespace Client.Ui;

public sealed class NI18LableSpacingY : NI18ByClientType
{
    [Authored] public int SpacingY { get; set; }

    protected override void Adapt() => Get<Label>()?.SpacingY = SpacingY;
}
