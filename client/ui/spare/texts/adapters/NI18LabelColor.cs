/*
 * Recolours the label on its node in the matching edition.
 */
namespace Client.Ui;

public sealed class NI18LabelColor : NI18ByClientType
{
    [Authored] public Color Color { get; set; } = Color.Black;

    protected override void Adapt() => Get<Label>()?.Color = Color;
}
