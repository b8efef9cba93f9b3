namespace Client.Features;

/// <summary>Lays its picture in square tiles from one point to another.</summary>
public sealed class NUIRenderLine : Component
{
    private const float TilesPerSecond = 0.15f;

    /// <summary>The tiles slide towards the end.</summary>
    [Authored] public bool uvAnim { get; set; }

    private Picture Strip => field ??= Get<Picture>()!;

    /// <param name="start_">As the end in the frame of the strip's parent.</param>
    /// <param name="width">From the middle to either side.</param>
    public void DrawLine(Double3 start_, Double3 end_, float width)
    {
        var way = end_ - start_;
        float length = (float)Math.Sqrt(way.X * way.X + way.Y * way.Y);
        Node.LocalPosition = start_ + way * 0.5;
        Node.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2((float)way.Y, (float)way.X)));
        (Strip.Width, Strip.Height) = ((int)MathF.Round(length), (int)MathF.Round(2 * width));
        Strip.UvRect = Strip.UvRect with { Width = length / width * 0.5f };
    }

    protected override void Start() => Strip.Texture?.Repeats = true;

    protected override void Update()
    {
        if (uvAnim)
            Strip.UvRect = Strip.UvRect with { X = (Strip.UvRect.X - TilesPerSecond * Time.Delta) % 1 };
    }
}
