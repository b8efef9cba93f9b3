using System.Numerics;

namespace Engine;

/// <summary>A picture of the interface and where it lies on its page.</summary>
/// <param name="Material">Shared by all sprites of the page.</param>
/// <param name="Uv">Its part of the page.</param>
/// <param name="Size">Its natural size in interface units.</param>
/// <param name="Border">What stays unstretched when it is sliced: left, top, right, bottom in interface units.</param>
public sealed record SpriteArt(string Name, Material Material, Rect Uv, Vector2 Size, Vector4 Border);
