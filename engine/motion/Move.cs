using System.Numerics;

namespace Engine;

/// <summary>Moves nodes over time. What a call starts begins in this frame's animation and can be adjusted until then.</summary>
public static class Move
{
    private static Motions All => Loop.Current.Part<Motions>();

    /// <param name="local">The place is in the parent's space, not in the world.</param>
    public static Motion To(
        Node node, Double3 place, float seconds, Ease ease = Ease.Linear, bool local = false, float delay = 0, Action? done = null) =>
        Start(new PlaceMotion(node, place, seconds, local), ease, delay, done);

    /// <summary>Changes the node's own scale.</summary>
    public static Motion Scale(
        Node node, Vector3 scale, float seconds, Ease ease = Ease.Linear, float delay = 0, Action? done = null) =>
        Start(new ScaleMotion(node, scale, seconds), ease, delay, done);

    /// <summary>Turns the shorter way to angles in degrees.</summary>
    public static Motion Rotate(
        Node node, Vector3 angles, float seconds, Ease ease = Ease.Linear, bool local = false, float delay = 0, Action? done = null) =>
        Start(new TurnMotion(node, Angles.Rotation(angles), seconds, local), ease, delay, done);

    /// <summary>Jolts the node about its place, less and less, by at most an amount along each axis.</summary>
    public static Motion Shake(Node node, Vector3 amount, float seconds, float delay = 0, Action? done = null) =>
        Start(new ShakeMotion(node, amount, seconds, All.Random), Ease.Linear, delay, done);

    /// <summary>Ends all movements of a node where it is now, without their last notice.</summary>
    public static void Stop(Node node) => All.Stop(node);

    private static Motion Start(Motion motion, Ease ease, float delay, Action? done)
    {
        (motion.Ease, motion.Delay, motion.Done) = (ease, delay, done);
        All.Add(motion);
        return motion;
    }
}
