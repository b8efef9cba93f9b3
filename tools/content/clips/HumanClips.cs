/*
 * Gives two-legged figures their clips, handed out by Clips.Of for the kind "human". Each clip
 * method turns a time from 0 to 1 into offsets on a Pose, which add up when a bone is named more
 * than once. Lifting or shrinking the hips carries along the bones that hang on them, since
 * Figure.In multiplies each bone's place with its parent's. Sitting is the beaten stance shared by
 * Lose and DeadHit, and Trailing passes the motion on to whatever the figure carries.
 */
using static Content.Curve;

namespace Content;

/// <summary>Travellers on two legs. Seen from above, hips, arms and turns tell more than steps.</summary>
public static class HumanClips
{
    /// <summary>
    /// The seconds set the speed alone, because methods see a fraction of the clip. Run, for one,
    /// fits a full pair of steps into half a second.
    /// </summary>
    public static readonly Clip[] All =
    [
        new("Idle", 1.8f, Idle), new("Aim", 0.9f, Aim), new("Run", 0.5f, Run), new("Skill01", 0.9f, Skill), new("Hit", 0.4f, Hit),
        new("Spawn", 0.7f, Spawn), new("Escape", 0.7f, Escape), new("Win", 1.1f, Win), new("Lose", 0.9f, Lose), new("DeadHit", 0.4f, DeadHit), new("Pose1", 1.6f, Show),
    ];

    /// <summary>
    /// Whole waves with different shifts: the ends of the loop meet, while chest, head and arms
    /// drift apart in time.
    /// </summary>
    private static void Idle(Pose p, float t)
    {
        p.Squash("hips", 0.018f * Wave(t));
        p.Turn("torso", 2 + 1.5f * Wave(t), 2 * Wave(t, 0.25f));
        p.Turn("head", -2 * Wave(t, 0.1f), 5 * Wave(t, 0.2f), 2 * Wave(t, 0.3f));
        p.TurnBoth("arm", 4 * Wave(t, 0.2f), 0, -3 * Wave(t, 0.1f));
        Trailing(p, 5 * Wave(t, 0.35f), 4 * Wave(t, 0.15f));
    }

    private static void Aim(Pose p, float t)
    {
        // Three small waves in one loop; a whole number is needed for the ends to meet.
        p.Squash("hips", 0.07f + 0.012f * Wave(t * 3));
        p.Turn("hips", 9, 0);
        p.Turn("torso", 8, 14 + 1.5f * Wave(t));
        // Works against the hips and torso. Where the bones hang on one another, 9 + 8 - 14 leaves
        // about 3 degrees of bow and 14 - 12 about 2 degrees of turn, so the face stays on its
        // aim.
        p.Turn("head", -14, -12);
        p.Turn("arm_r", 46, 0, -16);
        p.Turn("arm_l", -46 + 3 * Wave(t), 0, 8);
        p.Turn("leg_r", 24);
        p.Turn("leg_l", -22);
        Trailing(p, -8 + 3 * Wave(t), 0);
    }

    private static void Run(Pose p, float t)
    {
        // The absolute value makes two bounces out of one wave, one for each step, with the hips
        // lowest at 0, 0.5 and 1.
        p.Move("hips", 0, 0.07f * MathF.Abs(Wave(t)));
        p.Turn("hips", 19, 0, 3 * Wave(t));
        p.Turn("torso", 5, 12 * Wave(t));
        p.Turn("head", -18, -9 * Wave(t));
        p.Turn("leg_r", -52 * Wave(t));
        p.Turn("leg_l", 52 * Wave(t));
        p.Turn("arm_r", 38 + 16 * Wave(t), 0, -26);
        p.Turn("arm_l", 34 - 22 * Wave(t), 0, 22);
        // The doubled wave follows the two bounces, while the sideways part follows the single
        // swing of the stride.
        Trailing(p, 44 + 10 * Wave(t * 2), 8 * Wave(t));
    }

    private static void Skill(Pose p, float t)
    {
        // back gives way to blow over the same stretch, 0.32 to 0.44, so their sum is 1 there and
        // the wind-up flows straight into the strike. Move one window and the other has to follow.
        var back = Hold(t, 0, 0.28f, 0.32f, 0.44f);
        var blow = Hold(t, 0.32f, 0.44f, 0.66f, 1);
        var hop = Hop(t, 0.2f, 0.46f);
        p.Move("hips", 0, 0.3f * hop, 0.16f * blow);
        p.Squash("hips", 0.12f * back - 0.08f * hop + 0.12f * Hold(t, 0.42f, 0.48f, 0.5f, 0.7f));
        p.Turn("hips", -8 * back + 14 * blow, -34 * back + 26 * blow);
        p.Turn("torso", -8 * back + 14 * blow, -16 * back + 22 * blow);
        // The sideways turn is the exact opposite of the hips' turn above, 34 against -34 and -26
        // against 26, so the head does not swing round with them.
        p.Turn("head", 4 * back - 10 * blow, 34 * back - 26 * blow);
        p.Turn("arm_r", -88 * back + 16 * blow, 44 * blow, -18 * back);
        p.Turn("arm_l", -34 * back + 46 * blow, 0, 24 * back + 20 * blow);
        p.Turn("leg_r", 24 * blow - 12 * back);
        p.Turn("leg_l", -30 * blow + 10 * back);
        Trailing(p, -18 * back + 40 * blow, 0);
    }

    private static void Hit(Pose p, float t)
    {
        // Quick in and slow out: full at 0.14, held until 0.34, and back at 0 when the clip ends.
        var hurt = Hold(t, 0, 0.14f, 0.34f, 1);
        p.Squash("hips", 0.16f * Hold(t, 0, 0.1f, 0.16f, 0.5f) - 0.05f * Hold(t, 0.3f, 0.5f, 0.6f, 1));
        p.Move("hips", 0, 0.05f * hurt, -0.08f * hurt);
        p.Turn("hips", -16 * hurt, 10 * hurt);
        // The shake makes two waves and shrinks with 1 - t, so it is gone at the end.
        p.Turn("head", -16 * hurt, 12 * hurt, 8 * Wave(t * 2) * (1 - t));
        p.TurnBoth("arm", -40 * hurt, 0, -30 * hurt);
        Trailing(p, 24 * hurt, 0);
    }

    private static void Spawn(Pose p, float t)
    {
        // 1 at the start and 0 on landing at 0.42. The height and the quarter turn both hang on
        // it, so the figure faces front as it touches the ground.
        var high = 1 - Fall(t, 0, 0.42f);
        p.Move("hips", 0, 3.2f * high);
        p.Squash("hips", -0.1f * Hold(t, 0, 0.1f, 0.36f, 0.42f) + 0.24f * Hold(t, 0.4f, 0.48f, 0.52f, 0.74f) - 0.05f * Hold(t, 0.66f, 0.8f, 0.84f, 1));
        p.Turn("hips", 0, 90 * high);
        // The spread arms wait for the landing and are down by 0.7. The legs are done by 0.6 and
        // the trailing things by 0.8, so the figure settles from the feet outwards.
        p.TurnBoth("arm", -30 * high, 0, -70 * (1 - Rise(t, 0.4f, 0.7f)));
        p.TurnBoth("leg", 12 * high, 0, -14 * (1 - Rise(t, 0.4f, 0.6f)));
        Trailing(p, -40 * (1 - Rise(t, 0.4f, 0.8f)), 0);
    }

    private static void Escape(Pose p, float t)
    {
        var away = Fall(t, 0.34f, 1);
        p.Squash("hips", 0.2f * Hold(t, 0, 0.24f, 0.3f, 0.42f) - 0.14f * Rise(t, 0.4f, 0.6f));
        p.Move("hips", 0, 3.6f * away);
        p.Turn("hips", 0, 220 * away);
        p.TurnBoth("arm", 30 * Hold(t, 0, 0.24f, 0.3f, 0.4f), 0, -80 * Rise(t, 0.34f, 0.5f));
        // Stops at 0.01, since a size of 0 would leave Face.Placed with directions of no length to
        // normalize.
        p.Size("hips", 1 - 0.99f * away);
        Trailing(p, 40 * away, 0);
    }

    private static void Win(Pose p, float t)
    {
        var hop = Hop(t, 0.16f, 0.56f);
        p.Move("hips", 0, 0.34f * hop);
        p.Squash("hips", 0.1f * Hold(t, 0, 0.1f, 0.12f, 0.2f) - 0.06f * hop + 0.12f * Hold(t, 0.54f, 0.6f, 0.64f, 0.84f));
        p.Turn("hips", 0, 12 * Wave(t));
        // The fixed part keeps the arm raised for the whole clip; the hop merely adds to it.
        p.Turn("arm_r", -62 - 14 * hop, 0, -22);
        p.Turn("arm_l", -40, 0, 62 + 20 * hop);
        p.Turn("head", -10, 0, 7 * Wave(t));
        p.TurnBoth("leg", 0, 0, -16 * hop);
        Trailing(p, -20 * hop + 8 * Wave(t), 0);
    }

    private static void Lose(Pose p, float t)
    {
        var stagger = Hold(t, 0, 0.2f, 0.3f, 0.5f);
        p.Turn("hips", -14 * stagger, 16 * Wave(t * 2) * stagger);
        // Begins at 0.3, while the stagger is fading, and is complete at 0.62. The last moment
        // equals Sitting at 1, from which DeadHit goes on.
        Sitting(p, Rise(t, 0.3f, 0.62f));
        p.Squash("hips", 0.12f * Hold(t, 0.56f, 0.64f, 0.66f, 0.86f));
    }

    private static void DeadHit(Pose p, float t)
    {
        var jolt = Hold(t, 0, 0.15f, 0.3f, 1);
        // The jolt is laid over the full stance. Hop and jolt are 0 at both ends, so the figure
        // starts and ends seated; at 0.25 the hips are at -0.27 + 0.1 = -0.17.
        Sitting(p, 1);
        p.Move("hips", 0, 0.1f * Hop(t, 0, 0.5f));
        p.Turn("torso", -22 * jolt, 14 * jolt);
        p.TurnBoth("arm", -20 * jolt, 0, -24 * jolt);
    }

    /// <summary>
    /// Expects down from 0 (standing) to 1 (seated). The drop of the hips and the angle of the legs
    /// belong together: change one alone and the legs sink into the ground or float above it.
    /// </summary>
    private static void Sitting(Pose p, float down)
    {
        p.Move("hips", 0, -0.27f * down, 0.04f * down);
        p.TurnBoth("leg", -82 * down, 12 * down);
        p.Turn("torso", 22 * down);
        p.Turn("head", 22 * down, 0, 10 * down);
        p.TurnBoth("arm", 34 * down, 0, 10 * down);
        Trailing(p, -14 * down, 0);
    }

    private static void Show(Pose p, float t)
    {
        // Back at 0 when the clip ends, so the gesture can be repeated without a jump.
        var up = Hold(t, 0.08f, 0.3f, 0.72f, 1);
        p.Move("hips", 0, 0.12f * Hop(t, 0.1f, 0.34f));
        // Crouch before the hop, then a second squash from 0.33, just as the hop comes down at
        // 0.34.
        p.Squash("hips", 0.08f * Hold(t, 0, 0.08f, 0.1f, 0.2f) + 0.07f * Hold(t, 0.33f, 0.38f, 0.4f, 0.52f));
        p.Turn("hips", 0, 18 * up);
        p.Turn("torso", -5 * up);
        p.Turn("head", -6 * up, -18 * up, -5 * up);
        p.Turn("arm_r", -58 * up, 0, -14 * up);
        p.Turn("arm_l", 20 * up, 0, 34 * up);
        p.Turn("leg_l", -12 * up, 0, 8 * up);
        Trailing(p, 8 * Wave(t), 6 * Wave(t, 0.2f));
    }

    /// <summary>What hangs on a traveller follows a little later.</summary>
    private static void Trailing(Pose p, float back, float side)
    {
        p.Turn("plait", back, 0, side);
        // The tail swings the other way, and takes side as a turn about y where the others tip
        // about z.
        p.Turn("tail", -back, side);
        p.Turn("kite", back * 0.4f, 0, side);
        p.Turn("lantern", back * 0.5f, 0, side);
        p.Turn("pot", back * 0.5f, 0, side);
    }
}
