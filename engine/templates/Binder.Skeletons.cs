namespace Engine;

/// <summary>Stand-ins for what a template lacks, so that its panel opens and the code behind it runs.</summary>
internal sealed partial class Binder
{
    private const int RowHeight = 32;
    private const int Deepest = 3;

    private int _depth;

    /// <summary>A node of this name, or its component of the type.</summary>
    private object? Skeleton(Part part, Type type, string name)
    {
        var node = new Node(name, part.Node) { LocalPosition = new(0, -RowHeight * part.Node.Children.Count, 0) };
        if (type == typeof(Node))
            return node;
        if (_depth == Deepest || Classes.Usable(type) is not { } usable)
            return null;

        // Its own members are missing too, which goes without saying.
        _depth++;
        var draft = new Draft(node, Kind.Plain, part.Scope);
        _byNode[node] = draft;
        AddComponent(usable, part.Line, draft, part.Scope);
        foreach (var added in draft.Parts)
            Bind(added);
        _depth--;
        return As(node, type);
    }
}
