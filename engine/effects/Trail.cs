/*
 * Remembers where its node has been and draws a ribbon through those places. LateUpdate drops
 * places that are too old and adds or moves the newest; Draw joins each place to the next with a
 * quad. The places lie in a ring in which At(0) is the newest, and they are relative to Within if
 * that is set.
 */
using System.Numerics;

namespace Engine;

/// <summary>A ribbon along the way that its node has come.</summary>
public sealed class Trail : Renderer
{
    private const int Most = 64;
    private const float ShortestStep = 0.02f;

    private static readonly Material Plain = new("Particle/Blend");
    /// <summary>
    /// All trails share these corners, so they hold only until the next trail draws. Most places
    /// need one quad less than Most, so there is room enough.
    /// </summary>
    private static readonly Vertex[] Corners = new Vertex[Most * 4];

    /// <summary>
    /// A ring that starts at _first, so a new place needs no shifting of the others. Go through At,
    /// not straight to the index.
    /// </summary>
    private readonly (Vector3 Place, double Time)[] _way = new (Vector3, double)[Most];
    private int _first;
    private int _count;

    public Trail() => SharedMaterials = [Plain];

    /// <summary>The ribbon moves along with this node and only shows the way on it, such as a circle around somebody.</summary>
    [Authored(Optional = true)] public Node? Within { get; set; }

    /// <summary>How long a place stays.</summary>
    [Authored] public float Seconds { get; set; } = 0.5f;

    /// <summary>From the node to the trail's end.</summary>
    [Authored] public Fade Width { get; set; } = new(0.4f, 0);
    [Authored] public ColorFade Color { get; set; } = new(Engine.Color.White, Engine.Color.White with { A = 0 });

    /// <summary>The ribbon lies flat or turns to the camera.</summary>
    [Authored] public Facing Facing { get; set; }

    public override bool IsBlank => _count < 2 || SharedMaterials.Length == 0;

    /// <summary>
    /// LateUpdate takes this off each place and Draw adds it again where it is by then. Only the
    /// position counts, so turning Within doesn't turn the ribbon.
    /// </summary>
    private Vector3 Origin => Within is { } node ? (Vector3)node.Position : Vector3.Zero;

    public void Clear() => _count = 0;

    public override void Draw(ICanvas canvas)
    {
        var origin = Origin;
        var (left, right) = Edges(canvas.Camera, 0, origin);
        var color = Color.At(0);
        float before = 0;
        for (int i = 1; i < _count; i++)
        {
            float age = Age(i);
            var (nextLeft, nextRight) = Edges(canvas.Camera, i, origin);
            var nextColor = Color.At(age);
            var quad = Corners.AsSpan((i - 1) * 4, 4);
            quad[0] = new(left, new(before, 0), color);
            quad[1] = new(right, new(before, 1), color);
            quad[2] = new(nextRight, new(age, 1), nextColor);
            // The far edge becomes the next quad's near edge, which leaves no gaps between them.
            quad[3] = new(nextLeft, new(age, 0), nextColor);
            (left, right, color, before) = (nextLeft, nextRight, nextColor, age);
        }

        foreach (var material in SharedMaterials)
            canvas.Quads(material, Corners.AsSpan(0, (_count - 1) * 4));
    }

    protected internal override void OnDisable() => Clear();

    protected internal override void LateUpdate()
    {
        // Times fall from the newest place to the oldest, so looking at the end is enough.
        while (_count > 0 && Time.Now - At(_count - 1).Time > Seconds)
            _count--;

        var place = (Vector3)Node.Position - Origin;
        // The newest point rides on the node until it is far enough from the one before.
        if (_count > 1 && Vector3.Distance(place, At(1).Place) < ShortestStep * Node.Scale.X)
        {
            // The time is renewed too, so the ribbon begins at the node with age 0.
            At(0) = (place, Time.Now);
            return;
        }

        // One step back, from 0 to 63; adding Most keeps the remainder from being negative. In a
        // full ring this overwrites the oldest place.
        _first = (_first + Most - 1) % Most;
        _count = Math.Min(_count + 1, Most);
        At(0) = (place, Time.Now);
    }

    private ref (Vector3 Place, double Time) At(int index) => ref _way[(_first + index) % Most];

    /// <summary>
    /// From 0 at the newest to about 1 when a place is dropped. The lower limit keeps Seconds of 0
    /// from dividing by zero.
    /// </summary>
    private float Age(int index) => (float)((Time.Now - At(index).Time) / Math.Max(Seconds, 1e-3f));

    private (Vector3 Left, Vector3 Right) Edges(Camera camera, int index, Vector3 origin)
    {
        var place = At(index).Place;
        // The direction runs between the neighbours on both sides, which smooths corners. At
        // either end the place itself stands in for the missing neighbour.
        var along = At(Math.Max(0, index - 1)).Place - At(Math.Min(_count - 1, index + 1)).Place;
        var across = Vector3.Cross(along, Facing == Facing.Flat ? Vector3.UnitY : camera.Node.Forward);
        float length = across.Length();
        // Where the way has no direction, or runs straight along the view, the ribbon shrinks to
        // nothing there instead of dividing by zero.
        var half = length < 1e-6f ? Vector3.Zero : across / length * (Width.At(Age(index)) * Node.Scale.X / 2);
        return (origin + place - half, origin + place + half);
    }
}
