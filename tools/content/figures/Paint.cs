using System.Numerics;

namespace Content;

/// <summary>How a face looks. Line 0 is without an outline, glow 1 is without shade.</summary>
public readonly record struct Paint(Vector3 Colour, float Alpha = 1, float Line = 1, float Glow = 0);
