namespace Client.Features;

/// <summary>What makes heroes grow or helps on the road, to be used at once.</summary>
public sealed class UIConsumePackage : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_dataInit", 0);
        Push("_initTab");
        Push("_tabChange");
        Push("_setData");
    }

    /// <summary>Things may have come or gone meanwhile.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        NForestRoot.Broadcast("_stuffUpdate");
    }
}
