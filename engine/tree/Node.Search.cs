namespace Engine;

public sealed partial class Node
{
    /// <summary>The first active node of a name, or at the end of a path "A/B", in all scenes.</summary>
    public static Node? Find(string path)
    {
        foreach (var root in Loop.Current.Scenes.Roots)
        {
            if (root.FindActive(path) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>The node at a path "A/B" below this one, inactive ones included.</summary>
    public Node? Child(string path)
    {
        var node = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan()[part];
            Node? next = null;
            foreach (var child in node._children)
            {
                if (name.SequenceEqual(child.Name))
                {
                    next = child;
                    break;
                }
            }

            if (next is null)
                return null;
            node = next;
        }

        return node;
    }

    /// <summary>The first node of this name below this one, depth first, inactive ones included.</summary>
    public Node? Descendant(string name, bool exact = true)
    {
        foreach (var child in _children)
        {
            if (exact ? child.Name == name : child.Name.Contains(name))
                return child;
            if (child.Descendant(name, exact) is { } found)
                return found;
        }

        return null;
    }

    public List<Node> Descendants(string name, bool exact = true)
    {
        var found = new List<Node>();
        Collect(this);
        return found;

        void Collect(Node node)
        {
            foreach (var child in node._children)
            {
                if (exact ? child.Name == name : child.Name.Contains(name))
                    found.Add(child);
                Collect(child);
            }
        }
    }

    /// <summary>Stands later in the tree: below the other one, or below a later sibling.</summary>
    internal bool ComesAfter(Node other)
    {
        if (IsBelow(other))
            return true;

        for (var mine = this; mine._parent != null; mine = mine._parent)
        {
            for (var its = other; its._parent != null; its = its._parent)
            {
                if (mine._parent == its._parent)
                    return mine != its && mine.Index > its.Index;
            }
        }

        return false;
    }

    private Node? FindActive(string path)
    {
        foreach (var child in _children)
        {
            if (!child._activeInHierarchy)
                continue;
            if (child.Name == path)
                return child;
            if (path.Length > child.Name.Length && path[child.Name.Length] == '/' && path.StartsWith(child.Name, StringComparison.Ordinal)
                && child.Child(path[(child.Name.Length + 1)..]) is { ActiveInHierarchy: true } end)
            {
                return end;
            }

            if (child.FindActive(path) is { } found)
                return found;
        }

        return null;
    }
}
