/*
 * Moves things that can be picked up, through the bone "hips" alone. Clips.Of hands out the list
 * for the kind "prop", and its names share four methods, with Idle standing in wherever the thing
 * just floats.
 */
using static Content.Curve;

namespace Content;

/// <summary>Things to pick up: they float, pop out of the ground and are gone.</summary>
public static class PropClips
{
    public static readonly Clip[] All =
    [
        new("Idle", 2f, Idle), new("Aim", 2f, Idle), new("Run", 2f, Idle), new("Skill01", 0.6f, Take), new("Hit", 0.4f, Hit), new("Spawn", 0.6f, Spawn),
        new("Escape", 0.5f, Take), new("Win", 2f, Idle), new("Lose", 0.5f, Take), new("DeadHit", 0.4f, Hit), new("Pose1", 2f, Idle),
    ];

    private static void Idle(Pose p, float t)
    {
        // Stays between 0.01 and 0.11, so it never dips below its resting place.
        p.Move("hips", 0, 0.06f + 0.05f * Wave(t));
        p.Turn("hips", 0, 14 * Wave(t, 0.2f));
    }

    /// <summary>
    /// One and a half waves that fade out, ending at 0.
    /// </summary>
    private static void Hit(Pose p, float t) => p.Squash("hips", 0.2f * Wave(t * 1.5f) * (1 - t));

    private static void Take(Pose p, float t)
    {
        p.Squash("hips", 0.24f * Hold(t, 0, 0.24f, 0.28f, 0.4f));
        p.Move("hips", 0, 1.2f * Rise(t, 0.3f, 1));
        p.Turn("hips", 0, 360 * Fall(t, 0.2f, 1));
        // Shrinks to 0.01, short of a size of 0.
        p.Size("hips", 1 - 0.99f * Fall(t, 0.4f, 1));
    }

    private static void Spawn(Pose p, float t)
    {
        p.Size("hips", 0.05f + 0.95f * Rise(t, 0, 0.3f));
        p.Move("hips", 0, 0.7f * Hop(t, 0.1f, 0.62f));
        p.Squash("hips", -0.1f * Hop(t, 0.1f, 0.62f) + 0.24f * Hold(t, 0.6f, 0.68f, 0.72f, 1));
    }
}
