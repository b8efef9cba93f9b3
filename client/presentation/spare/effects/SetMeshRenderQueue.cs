namespace Client.Presentation;

/// <summary>Gives a mesh in a panel its place in the order of drawing, by the panel's depth.</summary>
public sealed class SetMeshRenderQueue : Component
{
    [Authored] public int queueOffset { get; set; } = 500;

    protected override void Start()
    {
        if (Node.GetAbove<Panel>() is { } panel)
            Get<MeshRenderer>()?.Material?.RenderQueue = panel.Depth + queueOffset;
    }
}
