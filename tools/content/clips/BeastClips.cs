/*
 * Poses four-legged figures for the named clips in All, each of which ties a name and a length to
 * a method. A method gets the pose and the time t, works out a few strengths with the functions of
 * Curve and hands them, multiplied by angles or distances, to bones by name. Nothing is kept
 * between calls, so a pose depends on t alone. Lose and DeadHit share Lying, so that the second
 * begins where the first ends.
 */
using static Content.Curve;

namespace Content;

/// <summary>Animals on four legs, the guardian beasts among them.</summary>
public static class BeastClips
{
    /// <summary>
    /// Times within the methods are shares of the clip that end at 1, not seconds. That lets one
    /// method serve several entries: Spawn runs in 0.7 and in 1, and Win is also Pose1. Changing
    /// such a method changes each clip that uses it.
    /// </summary>
    public static readonly Clip[] All =
    [
        new("Idle", 2f, Idle), new("Aim", 0.8f, Aim), new("Run", 0.5f, Run), new("Skill01", 0.9f, Skill), new("Hit", 0.4f, Hit),
        new("Spawn", 0.7f, Spawn), new("Escape", 0.7f, Escape), new("Win", 1f, Win), new("Lose", 0.9f, Lose), new("DeadHit", 0.4f, DeadHit), new("Pose1", 1.4f, Win),
        new("Skill07", 1.2f, Roar), new("Skill08", 0.9f, Skill), new("Spawn01", 1f, Spawn), new("Escape01", 1f, Escape),
    ];

    private static void Idle(Pose p, float t)
    {
        p.Squash("hips", 0.02f * Wave(t));
        p.Turn("head", 3 * Wave(t, 0.1f), 8 * Wave(t, 0.3f));
        p.Turn("tail", 6 * Wave(t * 2), 18 * Wave(t * 2, 0.2f));
        // One whole turn from t = 0 to t = 1, so the key ends as it began and no jump shows when
        // the clip starts again.
        p.Turn("key", 0, 360 * t);
        p.TurnBoth("arm", 0, 0, -4 * Wave(t));
        p.Squash("cloud", 0.05f * Wave(t, 0.4f));
        p.Turn("bell", 2 * Wave(t, 0.2f));
    }

    private static void Aim(Pose p, float t)
    {
        p.Squash("hips", 0.08f);
        p.Move("hips", 0, -0.03f, -0.08f);
        p.Turn("hips", 6);
        p.Turn("head", 12 + 3 * Wave(t));
        // Max cuts off the lower half of the wave: the paw rests at -14 during that half and
        // swings towards 2 in the other.
        p.Turn("fore_r", -14 + 16 * MathF.Max(0, Wave(t)));
        p.Turn("tail", -14, 10 * Wave(t));
    }

    private static void Run(Pose p, float t)
    {
        // Fore and back legs get the same stride with opposite signs, so the pairs swing against
        // each other.
        var stride = 46 * Wave(t);
        p.Move("hips", 0, 0.13f * MathF.Max(0, Wave(t, 0.1f)));
        p.Turn("hips", 9 * Wave(t, 0.3f));
        p.Turn("head", -8 * Wave(t, 0.3f));
        p.TurnBoth("fore", -stride);
        p.TurnBoth("back", stride);
        p.Turn("tail", 20 + 10 * Wave(t));
        p.TurnBoth("arm", 0, 0, -30 - 20 * Wave(t));
        p.Turn("bell", 8 * Wave(t, 0.4f));
    }

    private static void Skill(Pose p, float t)
    {
        // The last two times of back are the first two of ram, 0.34 and 0.46, so the ram grows
        // while the drawing back fades. Move one pair and the other has to follow, or the beast
        // stops or jumps in between.
        var back = Hold(t, 0, 0.3f, 0.34f, 0.46f);
        var ram = Hold(t, 0.34f, 0.46f, 0.6f, 1);
        p.Squash("hips", 0.12f * back - 0.08f * ram);
        p.Move("hips", 0, 0.2f * Hop(t, 0.3f, 0.5f), -0.24f * back + 0.42f * ram);
        p.Turn("hips", -14 * back + 12 * ram);
        p.Turn("head", -16 * back + 26 * ram);
        p.TurnBoth("fore", -28 * back + 18 * ram);
        p.TurnBoth("back", 14 * back - 22 * ram);
        p.TurnBoth("arm", 0, 0, -64 * back);
        p.Turn("tail", -26 * back + 16 * ram);
        p.Turn("bell", -12 * back + 22 * ram * Wave(t * 3));
    }

    private static void Roar(Pose p, float t)
    {
        var up = Hold(t, 0, 0.26f, 0.66f, 0.86f);
        // Multiplied by up, the trembling comes and goes with the raised pose and can't show
        // without it.
        var shake = up * Wave(t * 8);
        p.Squash("hips", -0.1f * up + 0.16f * Hold(t, 0.8f, 0.87f, 0.88f, 1));
        p.Move("hips", 0, 0.3f * up);
        p.Turn("hips", -24 * up, 3 * shake);
        p.Turn("head", -24 * up, 5 * shake, 3 * shake);
        p.TurnBoth("fore", -52 * up + 8 * shake);
        p.TurnBoth("back", 22 * up);
        p.TurnBoth("arm", 0, 0, -80 * up + 14 * shake);
        p.Turn("tail", 24 * up, 16 * shake);
        p.Turn("spout", 0, 0, -12 * up + 3 * shake);
        p.Turn("bell", 16 * shake);
    }

    private static void Hit(Pose p, float t)
    {
        var hurt = Hold(t, 0, 0.14f, 0.34f, 1);
        p.Squash("hips", 0.28f * Hold(t, 0, 0.08f, 0.2f, 0.5f) - 0.12f * Hold(t, 0.3f, 0.5f, 0.6f, 1));
        p.Move("hips", 0, 0, -0.1f * hurt);
        // The factor 1 - t lets the swaying die away, so that it is 0 at the end of the clip.
        p.Turn("hips", -8 * hurt, 6 * Wave(t * 2) * (1 - t));
        p.Turn("head", -18 * hurt, 14 * hurt);
        p.TurnBoth("arm", 0, 0, -40 * hurt);
        p.Turn("bell", 14 * Wave(t * 2) * (1 - t));
    }

    private static void Spawn(Pose p, float t)
    {
        p.Move("hips", 0, 3.4f * (1 - Fall(t, 0, 0.42f)));
        // The second squash starts at 0.4, just before the drop above ends at 0.42, and so reads
        // as the landing. The times belong together.
        p.Squash("hips", -0.1f * Hold(t, 0, 0.1f, 0.36f, 0.42f) + 0.26f * Hold(t, 0.4f, 0.48f, 0.52f, 0.74f) - 0.05f * Hold(t, 0.66f, 0.8f, 0.84f, 1));
        p.TurnBoth("fore", -30 * (1 - Rise(t, 0.36f, 0.5f)));
        p.TurnBoth("back", 30 * (1 - Rise(t, 0.36f, 0.5f)));
        p.TurnBoth("arm", 0, 0, -80 * (1 - Rise(t, 0.4f, 0.7f)));
        p.Turn("head", 16 * Hold(t, 0.4f, 0.5f, 0.56f, 0.8f));
    }

    private static void Escape(Pose p, float t)
    {
        // Drives height, turn, legs and size at once, and starts at 0.34 while the crouch before
        // it is still fading until 0.42.
        var away = Fall(t, 0.34f, 1);
        p.Squash("hips", 0.2f * Hold(t, 0, 0.24f, 0.3f, 0.42f) - 0.12f * Rise(t, 0.4f, 0.6f));
        p.Move("hips", 0, 3.8f * away);
        p.Turn("hips", -20 * away, 180 * away);
        p.TurnBoth("fore", -40 * away);
        p.TurnBoth("back", 40 * away);
        p.TurnBoth("arm", 0, 0, -90 * Rise(t, 0.34f, 0.5f));
        // Leaves a hundredth of the size at the end rather than zero.
        p.Size("hips", 1 - 0.99f * away);
    }

    private static void Win(Pose p, float t)
    {
        var hop = Hop(t, 0.16f, 0.56f);
        p.Move("hips", 0, 0.3f * hop);
        // The squashes before and after frame the hop from 0.16 to 0.56: one fades by 0.2, the
        // other begins at 0.54.
        p.Squash("hips", 0.1f * Hold(t, 0, 0.1f, 0.12f, 0.2f) - 0.06f * hop + 0.12f * Hold(t, 0.54f, 0.6f, 0.64f, 0.84f));
        p.Turn("hips", -12 * hop, 10 * Wave(t));
        p.Turn("head", -14 * hop, 0, 8 * Wave(t));
        p.TurnBoth("fore", -34 * hop);
        p.TurnBoth("arm", 0, 0, -70 * hop);
        p.Turn("tail", 10, 34 * Wave(t * 3));
    }

    private static void Lose(Pose p, float t)
    {
        p.Turn("hips", 0, 0, 8 * Wave(t * 2) * Hold(t, 0, 0.2f, 0.3f, 0.5f));
        // Lying turns the hips as well, so this counts on turns of one bone adding up: first the
        // staggering until 0.5, then the fall from 0.3 to 0.62.
        Lying(p, Rise(t, 0.3f, 0.62f));
        p.Squash("hips", 0.12f * Hold(t, 0.56f, 0.64f, 0.66f, 0.86f));
    }

    private static void DeadHit(Pose p, float t)
    {
        // Full strength from the first moment, as the beast is down already; the hop and the roll
        // come on top and fade back to this pose.
        Lying(p, 1);
        p.Move("hips", 0, 0.12f * Hop(t, 0, 0.5f));
        p.Turn("hips", 0, 0, 10 * Hold(t, 0, 0.15f, 0.3f, 1));
    }

    /// <summary>
    /// The strength down goes from 0, standing, to 1, flat on the ground, and scales each figure
    /// alike: at 0.5 the hips are 0.12 lower and turned by 7.
    /// </summary>
    private static void Lying(Pose p, float down)
    {
        p.Move("hips", 0, -0.24f * down);
        p.Turn("hips", 0, 0, 14 * down);
        p.TurnBoth("fore", -66 * down, 0, -30 * down);
        p.TurnBoth("back", 66 * down, 0, -30 * down);
        p.Turn("head", 30 * down, 0, 14 * down);
        p.Turn("tail", -30 * down);
    }
}
