using System.Numerics;

namespace Engine;

/// <summary>How the device is held.</summary>
public static class Gyroscope
{
    /// <summary>Degrees about each axis; nothing on a device that doesn't feel it.</summary>
    public static Vector3? Attitude { get; set; }
}
