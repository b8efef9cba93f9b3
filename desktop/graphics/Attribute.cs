namespace Desktop;

/// <summary>Where the library puts a corner's values when it links a shader.</summary>
internal enum Attribute
{
    Position = 0,
    Uv = 1,
    Normal = 2,
    Color = 3,
    Outward = 4,
    Uv2 = 5,
    Bone = 7,
}
