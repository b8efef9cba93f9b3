namespace Client.Ui;

/// <summary>Runs a panel when its key gets a value.</summary>
public sealed class NEventOpenPanel : NTreeLeaf
{
    [Authored] public string m_PanelName { get; set; } = "";
    [Authored] public EViewRunMode m_runMode { get; set; } = EViewRunMode.EPRM_OverLayer;

    protected override async void TreeData(string? eventKey, object? data)
    {
        if (NViewContainerBase.Instance is { } views)
            await views.RunView(m_runMode, m_PanelName, null);
    }
}
