using System.Numerics;

namespace Engine;

/// <summary>A glyph placed relative to the pen. The first corner of the quad goes with the first of the texture.</summary>
public sealed class GlyphInfo
{
    public Vector2 v0;
    public Vector2 v1;
    public Vector2 u0;
    public Vector2 u1;
    public float advance;

    /// <summary>The colour channel that holds the glyph in a packed font texture: 1 blue, 2 green, 4 red, 8 alpha; 0 or 15 for all.</summary>
    public int channel;
    public bool rotatedUVs;
}
