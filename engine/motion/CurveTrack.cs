using System.Numerics;

namespace Engine;

/// <summary>A track with a curve for each number, as templates write them.</summary>
public sealed class CurveTrack(string path, string property, params Curve[] parts) : Track(path, property)
{
    public override Vector4 At(float time)
    {
        var value = Vector4.Zero;
        for (int i = 0; i < parts.Length; i++)
            value[i] = parts[i].At(time);
        return value;
    }
}
