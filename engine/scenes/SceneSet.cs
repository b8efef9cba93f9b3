namespace Engine;

/// <summary>The tops of the trees: the current scene's, and one for what stays when the scene changes.</summary>
internal sealed class SceneSet
{
    public Node Kept { get; } = Node.MakeSceneRoot("Kept");

    public Node Current { get; private set; } = Node.MakeSceneRoot("");

    public IEnumerable<Node> Roots => [Current, Kept];

    /// <summary>The old scene's components hear of their end before the new scene's awake.</summary>
    public void Replace(string name, Node content)
    {
        var old = Current;
        Current = Node.MakeSceneRoot(name);
        old.Destroy();
        old.Bury(Loop.Current);
        content.SetParent(Current, keepWorld: false);
    }

    public void ForEachComponent(Action<Component> run)
    {
        foreach (var root in Roots)
        {
            foreach (var component in root.GetAllBelow<Component>())
                Loop.Current.Guard(run, component);
        }
    }
}
