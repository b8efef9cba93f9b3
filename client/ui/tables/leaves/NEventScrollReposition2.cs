namespace Client.Ui;

/// <summary>Scrolls a list back to its start.</summary>
public sealed class NEventScrollReposition2 : NTreeLeaf
{
    [Authored] public ScrollView m_scrollView { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_scrollView.ResetPosition();
}
