namespace Client.Ui;

/// <summary>Shows a figure and its camera while the value is true; otherwise the figure may be put away.</summary>
public sealed class NEvent3DController : NTreeLeaf
{
    [Authored] public Node ActorObject { get; set; } = null!;
    [Authored(Optional = true)] public Node? cam { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        bool shown = data.AsFlag() ?? false;
        cam?.SetActive(shown);
        if (shown)
            ActorObject.SetActive(true);

        if (ActorObject.GetBelow<NAnimationController>() is not { } figure)
            return;

        if (shown)
            figure.SetState(EAnimState.EAS_Idle, true);
        NViewContainerBase.Instance?.Set3DActorMark(figure.Node, !shown);
    }
}
