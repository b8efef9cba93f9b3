namespace Client.Ui;

/// <summary>Lets panels that were put into another one later follow it to its depth.</summary>
public sealed class NPanelDynamicLoad : Component
{
    protected override void Start()
    {
        if (Node.GetAbove<NViewBase>() is not { } view)
            return;

        foreach (var panel in Node.GetAllBelow<Panel>(alsoInactive: true))
        {
            if (!view.InPanelCache(panel))
                view.AddPanelCache(panel);
        }
    }
}
