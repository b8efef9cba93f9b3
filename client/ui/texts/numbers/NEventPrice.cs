/*
 * Multiplies the pushed quantity by the panel's "_price" as long, so 100000 times 50000 doesn't
 * overflow.
 */
namespace Client.Ui;

/// <summary>Shows what a quantity costs.</summary>
public sealed class NEventPrice : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) =>
        label.Text = ((long)(data.AsInt() ?? 0) * (Value("_price").AsInt() ?? 0)).AsText();
}
