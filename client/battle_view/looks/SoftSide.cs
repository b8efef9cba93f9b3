namespace Client.BattleView;

/// <summary>Where a boss is soft: the circle that a hit must touch and, while somebody aims, the part of its ring.</summary>
public sealed class SoftSide : Component
{
    private const float Width = 0.24f;
    private const float Segment = 22.5f;
    private const int OverFigures = 2101;

    private readonly GroundArc _arc = new();

    [Authored] public MeshRenderer circle { get; set; } = null!;
    [Authored] public MeshRenderer arc { get; set; } = null!;

    public void Show(NBossWeakPoint ring, NWeakCircle side)
    {
        float size = 2 * side.Radius.AsFloat();
        Node.Position = side.Center.OnGround();
        circle.Node.LocalScale = new(size, 1, size);
        arc.Node.Position = ring.Center.OnGround();

        // Segments are counted clockwise, and the first one ends at the far side.
        arc.Mesh = _arc.Bend(ring.Radius.AsFloat(), Width, 180 - Segment * side.Last, 180 - Segment * (side.First - 1));
    }

    protected override void Awake()
    {
        // They can be seen even where heroes stand before them.
        circle.Material!.RenderQueue = arc.Material!.RenderQueue = OverFigures;
    }

    protected override void OnDestroy() => _arc.Unload();
}
