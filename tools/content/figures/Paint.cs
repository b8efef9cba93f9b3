using System.Numerics;

namespace Content;

/// <summary>How a face looks. Line 0 is without an outline, glow 1 is without shade; baked takes the light of a table.</summary>
public readonly record struct Paint(Vector3 Colour, float Alpha = 1, float Line = 1, float Glow = 0, bool Baked = false);
