namespace Client.Ui;

/// <summary>Clicks a tab when its key gets a value.</summary>
public sealed class NEventTab : NTreeLeaf
{
    [Authored] public NUIWidgetTab tab { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => tab.m_pOnClick?.Invoke(tab);
}
