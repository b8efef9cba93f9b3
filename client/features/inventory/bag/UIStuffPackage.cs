namespace Client.Features;

/// <summary>The bag: what the player has, on tabs by kind, and what can be done with it.</summary>
public sealed class UIStuffPackage : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_dataInit", 0);
        Push("_initTab");
        Push("_tabChange");
        Push("_TabGroupTableData", 0);
    }

    /// <summary>Things may have come or gone meanwhile.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        NForestRoot.Broadcast("_stuffUpdate");
    }
}
