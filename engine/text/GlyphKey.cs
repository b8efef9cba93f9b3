namespace Engine;

/// <param name="Size">In pixels.</param>
/// <param name="Spread">How far the outline is pushed out, in quarters of a pixel.</param>
internal readonly record struct GlyphKey(Typeface Face, ushort Glyph, int Size, FontStyle Style, int Spread);
