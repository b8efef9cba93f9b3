namespace Client.Ui;

/// <summary>Opens a row of tabs at the one that was chosen last.</summary>
public sealed class NEventWidgetToggleOpen : NTreeLeaf
{
    [Authored] public NEventWidgetToggle m_widgetToogle { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_widgetToogle.Open();
}
