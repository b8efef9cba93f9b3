/*
 * Sets its label's font size in the matching client edition.
 */
namespace Client.Ui;

public sealed class NI18FontSizeByClientType : NI18ByClientType
{
    [Authored] public int FontSize { get; set; }

    protected override void Adapt() => Get<Label>()?.FontSize = FontSize;
}
