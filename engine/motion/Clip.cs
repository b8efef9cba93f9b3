namespace Engine;

/// <summary>A named movement of nodes and properties. Players share it.</summary>
public sealed class Clip
{
    public required string Name { get; init; }
    public required float Length { get; init; }
    public required Track[] Tracks { get; init; }
    public Wrap Wrap { get; init; }
    public ClipEvent[] Events { get; init; } = [];
}
