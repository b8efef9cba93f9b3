using System.Numerics;

namespace Engine;

/// <summary>Values at even steps of time, the last of them at the clip's end.</summary>
public sealed class SampledTrack(string path, string property, float length, Vector4[] values) : Track(path, property)
{
    private readonly float _perSecond = length > 0 ? (values.Length - 1) / length : 0;

    public override Vector4 At(float time)
    {
        float place = Math.Clamp(time * _perSecond, 0, values.Length - 1);
        int before = (int)place;
        return before + 1 < values.Length
            ? Vector4.Lerp(values[before], values[before + 1], place - before)
            : values[before];
    }
}
