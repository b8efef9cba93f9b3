namespace Client.Ui;

/// <summary>Stops a list that is still gliding, as a finger on it would.</summary>
public sealed class NEventScroll : NTreeLeaf
{
    [Authored] public ScrollView m_dragScrollView { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_dragScrollView.OnPress(true);
}
