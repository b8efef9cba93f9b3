namespace Engine;

/// <summary>Finds what a clip's track moves.</summary>
public static class Channels
{
    /// <summary>Asked in turn for properties of a node; component fields join in here.</summary>
    public static List<Func<Node, string, Channel?>> Finders { get; } = [NodeChannel.Find];

    public static Channel? Find(Node root, string path, string property)
    {
        if ((path.Length == 0 ? root : root.Child(path)) is not { } node)
            return null;

        foreach (var finder in Finders)
        {
            if (finder(node, property) is { } channel)
                return channel;
        }

        return null;
    }
}
