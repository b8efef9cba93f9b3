/*
 * Turns the value that TreeData gets into text for the label.
 */
namespace Client.Ui;

/// <summary>Shows the value.</summary>
public sealed class NEventLabel : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => label.Text = data.AsText();
}
