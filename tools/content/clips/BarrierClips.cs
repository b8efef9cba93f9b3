using static Content.Curve;

namespace Content;

/// <summary>Obstacles: what they hold on to tells the next hero whether it will bounce off, pass or stick.</summary>
public static class BarrierClips
{
    public static readonly Clip[] All =
    [
        .. BlobClips.All.Where(static clip => clip.Name != "Skill01"),
        new("Skill01", 0.4f, Swell), new("Skill02", 0.4f, Sink), new("Skill03", 0.4f, Slump),
    ];

    private static void Swell(Pose p, float t) => p.Size("hips", 1 + 0.14f * Rise(t, 0, 0.4f) - 0.06f * Rise(t, 0.5f, 1));

    private static void Sink(Pose p, float t) => p.Move("hips", 0, -0.62f * Rise(t, 0, 1));

    private static void Slump(Pose p, float t)
    {
        p.Squash("hips", 0.26f * Rise(t, 0, 0.8f));
        p.Turn("hips", 0, 0, 12 * Rise(t, 0.2f, 1));
    }
}
