/*
 * Gives blob figures their clips as functions of time, handed out by Clips.Of for the kind "blob".
 * Each clip method gets a Pose and a time from 0 to 1 and writes offsets for named bones into that
 * pose; nothing is kept from one moment to the next. Moves and turns on one bone add up and
 * squashes multiply, so a clip can lay several motions over one another. Flat holds the beaten
 * stance that Lose and DeadHit share, and Loose lets hanging parts answer the body.
 */
using static Content.Curve;

namespace Content;

/// <summary>Round bodies on small feet, from the burr to the hill of stones: they live by being squashed.</summary>
public static class BlobClips
{
    /// <summary>
    /// The moments inside a method are fractions of the clip, so one method can serve several names
    /// at different speeds. Spawn lands at 0.42, which is about 0.29 seconds into "Spawn" but 0.42
    /// seconds into "Spawn01".
    /// </summary>
    public static readonly Clip[] All =
    [
        new("Idle", 1.7f, Idle), new("Aim", 0.8f, Aim), new("Run", 0.5f, Run), new("Skill01", 0.9f, Skill), new("Hit", 0.4f, Hit),
        new("Spawn", 0.7f, Spawn), new("Escape", 0.7f, Escape), new("Win", 1f, Win), new("Lose", 0.8f, Lose), new("DeadHit", 0.4f, DeadHit), new("Pose1", 1.4f, Win),
        new("Skill07", 1.1f, Slam), new("Skill08", 0.9f, Skill), new("Spawn01", 1f, Spawn), new("Escape01", 1f, Escape),
    ];

    /// <summary>
    /// Time goes into whole waves here, so the pose at 1 equals the pose at 0 and the clip loops
    /// without a jump. The shifts keep the parts from moving in step.
    /// </summary>
    private static void Idle(Pose p, float t)
    {
        p.Squash("hips", 0.035f * Wave(t));
        p.Turn("hips", 0, 0, 2 * Wave(t, 0.25f));
        p.Turn("head", 2 * Wave(t, 0.1f), 7 * Wave(t, 0.2f));
        p.TurnBoth("arm", 5 * Wave(t, 0.2f), 0, -4 * Wave(t, 0.1f));
        Loose(p, 5 * Wave(t, 0.35f), 0.05f * Wave(t * 2));
        p.TurnBoth("eye", 4 * Wave(t, 0.4f));
    }

    private static void Aim(Pose p, float t)
    {
        p.Squash("hips", 0.1f + 0.02f * Wave(t * 2));
        p.Turn("hips", 7, 3 * Wave(t));
        p.TurnBoth("arm", 24, 0, -18);
        Loose(p, -8, 0.06f);
    }

    private static void Run(Pose p, float t)
    {
        // Half a wave over the clip: 0 at both ends and 1 in the middle, which makes one hop for
        // each loop.
        var hop = MathF.Abs(Wave(t / 2));
        p.Move("hips", 0, 0.24f * hop);
        // Goes from 0.14 (flat) on the ground to -0.08 (stretched) at the top of the hop.
        p.Squash("hips", 0.14f - 0.22f * hop);
        p.Turn("hips", 12, 0, 5 * Wave(t));
        p.Turn("foot_r", -30 * Wave(t));
        p.Turn("foot_l", 30 * Wave(t));
        p.Move("foot_r", 0, 0.16f * hop, 0.12f * Wave(t));
        p.Move("foot_l", 0, 0.16f * hop, -0.12f * Wave(t));
        p.Turn("arm_r", 34 * Wave(t));
        p.Turn("arm_l", -34 * Wave(t));
        Loose(p, 14 - 22 * hop, 0.08f * hop);
    }

    private static void Skill(Pose p, float t)
    {
        // back fades over 0.34 to 0.44, just while blow grows, so the two add up to 1 there and
        // the body swings through without stopping at rest. Halfway, at 0.39, the hips' turn is -7
        // + 11 = 4 degrees.
        var back = Hold(t, 0, 0.3f, 0.34f, 0.44f);
        var blow = Hold(t, 0.34f, 0.44f, 0.6f, 1);
        // Crouch while drawing back, stretch in the leap, then a small squash that starts at 0.54,
        // when the hop ends.
        p.Squash("hips", 0.24f * back - 0.2f * Hold(t, 0.34f, 0.42f, 0.46f, 0.6f) + 0.1f * Hold(t, 0.54f, 0.62f, 0.66f, 0.9f));
        p.Move("hips", 0, 0.12f * Hop(t, 0.32f, 0.54f), -0.14f * back + 0.3f * blow);
        p.Turn("hips", -14 * back + 22 * blow);
        p.Turn("arm_r", -96 * back - 40 * blow, 30 * blow);
        p.Turn("arm_l", -60 * back - 40 * blow, -30 * blow);
        p.Turn("head", -10 * back + 12 * blow);
        Loose(p, -14 * back + 24 * blow, 0.2f * blow);
    }

    private static void Slam(Pose p, float t)
    {
        var up = Hop(t, 0.2f, 0.56f);
        p.Move("hips", 0, 0.8f * up);
        // The feet get the same lift as the hips, so body and feet leave the ground together.
        p.Move("foot_r", 0, 0.8f * up);
        p.Move("foot_l", 0, 0.8f * up);
        // The landing squash starts at 0.54, a touch before the hop ends at 0.56, so that the body
        // is already giving way when it touches down.
        p.Squash("hips", 0.2f * Hold(t, 0, 0.16f, 0.18f, 0.26f) - 0.12f * up + 0.3f * Hold(t, 0.54f, 0.6f, 0.64f, 0.9f));
        p.TurnBoth("arm", -130 * Hold(t, 0.1f, 0.3f, 0.44f, 0.56f), 0, -20 * up);
        Loose(p, -20 * up, 0.1f * up);
    }

    private static void Hit(Pose p, float t)
    {
        var hurt = Hold(t, 0, 0.12f, 0.3f, 1);
        p.Squash("hips", 0.4f * Hold(t, 0, 0.08f, 0.2f, 0.44f) - 0.2f * Hold(t, 0.36f, 0.54f, 0.6f, 1));
        // The factor 1 - t lets the wobble die away by the end of the clip.
        p.Turn("hips", -14 * hurt, 0, 8 * Wave(t * 2) * (1 - t));
        p.Turn("head", -14 * hurt, 16 * hurt);
        p.TurnBoth("arm", -20 * hurt, 0, -26 * hurt);
        Loose(p, -20 * hurt, 0.12f * hurt);
    }

    private static void Spawn(Pose p, float t)
    {
        // Height left to fall, from 1 down to 0 at 0.42. It shrinks slowly at first: at 0.21 it is
        // still 0.75, so the body hangs at 2.25.
        var high = 1 - Fall(t, 0, 0.42f);
        p.Move("hips", 0, 3 * high);
        p.Move("foot_r", 0, 3 * high);
        p.Move("foot_l", 0, 3 * high);
        p.Squash("hips", -0.12f * Hold(t, 0, 0.1f, 0.36f, 0.42f) + 0.34f * Hold(t, 0.4f, 0.48f, 0.5f, 0.7f) - 0.1f * Hold(t, 0.64f, 0.78f, 0.82f, 1));
        p.TurnBoth("arm", 0, 0, -60 * (1 - Rise(t, 0.4f, 0.6f)));
        Loose(p, -24 * Hold(t, 0.4f, 0.5f, 0.54f, 0.8f), 0);
    }

    private static void Escape(Pose p, float t)
    {
        var away = Fall(t, 0.34f, 1);
        p.Squash("hips", 0.3f * Hold(t, 0, 0.24f, 0.3f, 0.42f) - 0.16f * Rise(t, 0.4f, 0.6f));
        foreach (var bone in new[] { "hips", "foot_r", "foot_l" })
        {
            p.Move(bone, 0, 3.4f * away);
            // Ends at 0.01 and not at 0, because Face.Placed normalizes directions and a size of 0
            // would make them NaN.
            p.Size(bone, 1 - 0.99f * away);
        }

        p.Turn("hips", 0, 240 * away);
    }

    private static void Win(Pose p, float t)
    {
        var hop = Hop(t, 0.16f, 0.56f);
        p.Move("hips", 0, 0.34f * hop);
        p.Move("foot_r", 0, 0.3f * hop);
        p.Move("foot_l", 0, 0.3f * hop);
        p.Squash("hips", 0.16f * Hold(t, 0, 0.1f, 0.12f, 0.2f) - 0.1f * hop + 0.18f * Hold(t, 0.54f, 0.6f, 0.64f, 0.84f));
        p.Turn("hips", 0, 14 * Wave(t), 6 * Wave(t, 0.2f));
        p.TurnBoth("arm", -60 * hop, 0, -50 * hop);
        Loose(p, -16 * hop, 0.1f * hop);
    }

    private static void Lose(Pose p, float t)
    {
        p.Turn("hips", 0, 10 * Wave(t * 2) * Hold(t, 0, 0.2f, 0.3f, 0.5f));
        // Starts while the sway above is still fading, so the blob topples out of its stagger. The
        // clip ends in Flat at 1, the stance in which DeadHit begins and ends.
        Flat(p, Rise(t, 0.3f, 0.6f));
        p.Squash("hips", 0.12f * Hold(t, 0.54f, 0.62f, 0.64f, 0.86f));
    }

    private static void DeadHit(Pose p, float t)
    {
        Flat(p, 1);
        // Multiplies with the squash from Flat: at the peak the height is 0.7 * 0.84, about 0.59.
        p.Squash("hips", 0.16f * Hold(t, 0, 0.14f, 0.2f, 0.6f) - 0.08f * Hold(t, 0.4f, 0.6f, 0.7f, 1));
    }

    /// <summary>
    /// down runs from 0 (standing) to 1 (lying flat) and scales each offset, so the stance can be
    /// blended in.
    /// </summary>
    private static void Flat(Pose p, float down)
    {
        p.Squash("hips", 0.3f * down);
        p.Turn("hips", 10 * down, 0, 9 * down);
        p.TurnBoth("arm", 20 * down, 0, 20 * down);
        p.Turn("head", 24 * down);
        Loose(p, 24 * down, 0.3f * down);
    }

    /// <summary>Caps, tufts, shells and flames follow the body a little later.</summary>
    private static void Loose(Pose p, float back, float flat)
    {
        // The factors set how far each part swings for the same push. Naming parts that a figure
        // lacks does no harm, as Figure.In asks the pose just for the bones it has.
        p.Turn("cap", back * 0.6f);
        p.Turn("tuft", back);
        p.Turn("flame", back, 0, back * 0.5f);
        p.Squash("flame", flat);
        p.Turn("shell", back * 0.4f);
        // Stalks lean against the other parts, hence the minus.
        p.TurnBoth("stalk", -back, 0, back * 0.6f);
        p.Turn("sign", back * 0.5f, 0, back * 0.4f);
    }
}
