namespace Engine;

/// <summary>A character at one size, in interface units from the pen on the baseline, y up.</summary>
/// <param name="Vertices">The rectangle to draw.</param>
/// <param name="Uv">Its place in <see cref="GlyphAtlas.Texture"/>, turned over: Y is the top edge.</param>
public readonly record struct CharacterInfo(Rect Vertices, Rect Uv, float Advance);
