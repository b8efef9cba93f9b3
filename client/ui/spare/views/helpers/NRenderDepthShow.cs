namespace Client.Ui;

/// <summary>Holds a widget at a depth, whatever others write.</summary>
public sealed class NRenderDepthShow : Component
{
    [Authored] public Widget widget { get; set; } = null!;
    [Authored] public int depth { get; set; }

    protected override void Update() => widget.Depth = depth;
}
