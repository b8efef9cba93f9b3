namespace Client.Ui;

/// <summary>A panel whose widgets fill themselves when it opens.</summary>
public sealed class UIAddExp : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_setData");
    }
}
