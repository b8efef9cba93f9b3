namespace Engine;

public sealed partial class Node
{
    /// <summary>
    /// Copies this node with all below it. References within the copy point to copies, run-time state starts afresh.
    /// The copy gets the same parent unless told otherwise, and keeps its place there.
    /// </summary>
    public Node Clone(Node? parent = null)
    {
        var copy = new NodeCopy(this);
        copy.Continue();
        copy.Top.SetParent(parent ?? _parent, keepWorld: false);
        return copy.Top;
    }
}
