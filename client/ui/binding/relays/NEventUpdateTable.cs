namespace Client.Ui;

/// <summary>Hands a notice of the scene to a row of tabs.</summary>
public sealed class NEventUpdateTable : NForestLeaf
{
    [Authored] public NUIWidgetToggle m_widgeToggle { get; set; } = null!;

    protected override void ForestData(string eventKey, object? data) => m_widgeToggle.UpdateData(data);
}
