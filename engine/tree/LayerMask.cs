using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>A choice of <see cref="Layers"/>, written as their names with commas between them.</summary>
public readonly record struct LayerMask(int Bits) : IParsable<LayerMask>
{
    public static implicit operator int(LayerMask mask) => mask.Bits;
    public static implicit operator LayerMask(int bits) => new(bits);

    public static LayerMask Parse(string s, IFormatProvider? provider = null) => Layers.Mask(s.Split(','));

    public static bool TryParse([NotNullWhen(true)] string? s, IFormatProvider? provider, out LayerMask result)
    {
        result = s is null ? default : Parse(s);
        return s != null;
    }
}
