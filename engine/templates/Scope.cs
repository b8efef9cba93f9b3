namespace Engine;

/// <summary>A template, a used one or an item: the names in it don't count outside.</summary>
internal sealed class Scope(Scope? outer)
{
    public Scope? Outer => outer;

    public Node Top { get; set; } = null!;
}
