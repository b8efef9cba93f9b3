namespace Engine;

/// <summary>Finds what a clip's track moves.</summary>
public static class Channels
{
    /// <summary>A property of the node itself, else of the first of its components that has it.</summary>
    public static Channel? Find(Node root, string path, string property) =>
        (path.Length == 0 ? root : root.Child(path)) is { } node
            ? NodeChannel.Find(node, property) ?? MemberChannel.Find(node, property)
            : null;
}
