namespace Engine;

/// <summary>
/// One object of the scene tree: a place, children and components. A node without a parent that hangs in no scene
/// (<see cref="Detached"/>) is asleep: build it, then give it a place.
/// </summary>
public sealed partial class Node
{
    private readonly List<Node> _children = [];
    private Node? _parent;
    private bool _activeSelf = true;
    private bool _activeInHierarchy;

    /// <summary>A node at the top of the current scene, or below a parent.</summary>
    public Node(string name, Node? parent = null) : this(name, detached: true) =>
        SetParent(parent, keepWorld: false);

    private Node(string name, bool detached)
    {
        Name = name;
        Detached = detached;
    }

    public string Name { get; set; }

    public int Id { get; } = Ids.Next();

    public Node? Parent => _parent is { IsSceneRoot: false } ? _parent : null;

    public IReadOnlyList<Node> Children => _children;

    /// <summary>A number for masks, see <see cref="Layers"/>.</summary>
    public int Layer { get; set; }

    /// <summary>In no scene yet: nothing in it has awoken.</summary>
    public bool Detached { get; private set; }

    public bool ActiveSelf => _activeSelf;

    public bool ActiveInHierarchy => _activeInHierarchy;

    internal bool Destroyed { get; private set; }

    /// <summary>The camera whose stage this is.</summary>
    internal Camera? SeenOnlyBy { get; set; }

    private bool IsSceneRoot { get; init; }

    /// <summary>Changes whenever any node gets another parent or component, so that what was looked up in the tree can be kept until then.</summary>
    internal static int Shape { get; private set; } = 1;

    /// <summary>The names from the top of the scene to here, joined by dots.</summary>
    public string FullPath => Parent is { } parent ? $"{parent.FullPath}.{Name}" : Name;

    /// <summary>The place among the parent's children.</summary>
    public int Index => _parent?._children.IndexOf(this) ?? 0;

    /// <summary>A node to build upon before it enters a scene.</summary>
    public static Node MakeDetached(string name) => new(name, detached: true);

    internal static Node MakeSceneRoot(string name) =>
        new(name, detached: false) { IsSceneRoot = true, _activeInHierarchy = true };

    /// <summary>Moves this node to the end of a parent's children, or with null to the top of the current scene.</summary>
    public void SetParent(Node? parent, bool keepWorld = true)
    {
        parent ??= Loop.Current.Scenes.Current;
        if (parent == _parent)
            return;
        if (parent == this || parent.IsBelow(this))
            throw new InvalidOperationException($"{Name} can't become a child of {parent.Name}, which hangs below it.");

        var place = keepWorld && !Detached ? World : (WorldPlace?)null;
        _parent?._children.Remove(this);
        _parent = parent;
        parent._children.Add(this);
        Shape++;
        SetDetached(parent.Detached);
        if (place is { } world)
            PutAt(world);
        else
            Moved();
        RefreshActive();
    }

    public void SetActive(bool active)
    {
        if (_activeSelf == active)
            return;

        _activeSelf = active;
        RefreshActive();
    }

    public void SetLayer(int layer, bool withChildren = true)
    {
        Layer = layer;
        if (!withChildren)
            return;

        foreach (var child in _children)
            child.SetLayer(layer);
    }

    public bool IsBelow(Node other)
    {
        for (var up = _parent; up != null; up = up._parent)
        {
            if (up == other)
                return true;
        }

        return false;
    }

    /// <summary>
    /// Takes the node and all below it out of the tree at once; their components hear of it at the end of the frame.
    /// </summary>
    public void Destroy()
    {
        if (Destroyed)
            return;

        _parent?._children.Remove(this);
        MarkDestroyed();
        Loop.Current.Doom(this);
    }

    /// <summary>Keeps this node and all below it when the scene changes.</summary>
    public void Keep() => SetParent(Loop.Current.Scenes.Kept);

    internal void Bury(Loop loop)
    {
        for (int i = 0; i < _children.Count; i++)
            _children[i].Bury(loop);
        for (int i = 0; i < _components.Count; i++)
            _components[i].Bury(loop);
    }

    private void MarkDestroyed()
    {
        Destroyed = true;
        _activeInHierarchy = false;
        Loop.Current.Routines.Stop(this);
        foreach (var child in _children)
            child.MarkDestroyed();
    }

    private void SetDetached(bool detached)
    {
        if (Detached == detached)
            return;

        Detached = detached;
        foreach (var child in _children)
            child.SetDetached(detached);
    }

    /// <summary>Parents come before children, so that a child finds its parent awake.</summary>
    private void RefreshActive()
    {
        bool active = !Destroyed && !Detached && _activeSelf && _parent is { _activeInHierarchy: true };
        bool changed = active != _activeInHierarchy;
        if (!changed)
            return;

        _activeInHierarchy = active;
        if (!active)
            Loop.Current.Routines.Stop(this);
        for (int i = 0; i < _components.Count && _activeInHierarchy == active; i++)
            _components[i].Refresh();
        for (int i = 0; i < _children.Count && _activeInHierarchy == active; i++)
            _children[i].RefreshActive();
    }
}
