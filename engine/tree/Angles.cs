/*
 * Converts between quaternions and degrees in one fixed order, z first, then x, then y, with
 * angles read back folded into the range from 0 to below 360.
 */
using System.Numerics;

namespace Engine;

/// <summary>Turns between degrees about the three axes and quaternions.</summary>
public static class Angles
{
    public static Quaternion Rotation(Vector3 degrees) => Quaternion.CreateFromYawPitchRoll(
        float.DegreesToRadians(degrees.Y), float.DegreesToRadians(degrees.X), float.DegreesToRadians(degrees.Z));

    /// <summary>
    /// Pitch is read within 90 degrees of level, so an equal turn may return as other numbers:
    /// (100, 0, 0) comes back as (80, 180, 180).
    /// </summary>
    public static Vector3 Of(Quaternion q)
    {
        float sinPitch = Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1);
        // Near straight up or down, y and z turn about the same axis, so z becomes 0 and y takes
        // the whole turn.
        var radians = MathF.Abs(sinPitch) > 0.99999f
            ? new Vector3(MathF.CopySign(MathF.PI / 2, sinPitch), 2 * MathF.Atan2(q.Y, q.W), 0)
            : new Vector3(
                MathF.Asin(sinPitch),
                MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
                MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)));
        return new(Positive(radians.X), Positive(radians.Y), Positive(radians.Z));
    }

    /// <summary>The turn that lets z point along a direction with y as far up as it can.</summary>
    public static Quaternion Towards(Vector3 direction)
    {
        var d = Vector3.Normalize(direction);
        float yaw = MathF.Atan2(d.X, d.Z);
        float pitch = -MathF.Asin(Math.Clamp(d.Y, -1, 1));
        return Quaternion.CreateFromYawPitchRoll(yaw, pitch, 0);
    }

    private static float Positive(float radians)
    {
        float degrees = float.RadiansToDegrees(radians);
        // -90 becomes 270, while rounding noise such as -0.00005 becomes 0 instead of almost 360.
        return degrees < -1e-4f ? degrees + 360 : MathF.Max(0, degrees);
    }
}
