using System.Numerics;

namespace Engine;

/// <summary>A node while its template is read.</summary>
internal sealed class Draft(Node node, Kind kind, Scope scope)
{
    public Node Node => node;
    public Kind Kind => kind;

    /// <summary>Where its name counts.</summary>
    public Scope Scope => scope;

    public List<Part> Parts { get; } = [];

    /// <summary>Plain words that the kind has used up.</summary>
    public int UsedWords { get; set; }

    public Vector2? Size { get; set; }

    /// <summary>Written with an @, for the nearest component above that gathers nodes.</summary>
    public bool Marked { get; init; }
}
