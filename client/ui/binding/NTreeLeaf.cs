namespace Client.Ui;

/// <summary>
/// Base of the widgets that follow a key of their panel. It goes on listening while it is hidden. Further keys are added
/// in <see cref="OnStart"/>, through <see cref="TreeRoot"/>.
/// </summary>
public abstract class NTreeLeaf : Component
{
    /// <summary>The main key; an empty one binds nothing.</summary>
    [Authored] public string treeEventKey { get; set; } = "";

    [Authored(Optional = true)] public NTreeRoot? treeRoot { get; set; }

    /// <summary>The nearest root on this node or above.</summary>
    public NTreeRoot? TreeRoot
    {
        get
        {
            if (!treeRoot.Alive())
                treeRoot = Node.GetAbove<NTreeRoot>();
            return treeRoot;
        }
    }

    /// <summary>Changes the main key; its current value arrives at once.</summary>
    public string EventKey
    {
        get => treeEventKey;
        set
        {
            if (treeEventKey.Length > 0)
                TreeRoot?.RemoveListener(treeEventKey, TreeData);
            treeEventKey = value ?? "";
            if (treeEventKey.Length > 0)
                TreeRoot?.AddListener(treeEventKey, TreeData);
        }
    }

    public void Push(string eventKey, object? data = null) => TreeRoot?.Push(eventKey, data);

    public object? Value(string eventKey) => TreeRoot?.Value(eventKey);

    public T? Value<T>(string eventKey) => TreeRoot is { } root ? root.Value<T>(eventKey) : default;

    public bool HaveEventKey(string eventKey) => TreeRoot?.HaveEventKey(eventKey) ?? false;

    /// <summary>Changes what the panel was opened with; nobody is told.</summary>
    public void PushOfPanelData(string eventKey, object? data)
    {
        Log.Info($"push panel data {eventKey}, ");
        TreeRoot?.PanelData?.Push(eventKey, data);
    }

    public T? ValueOfPanelData<T>(string eventKey) => TreeRoot?.PanelData is { } data ? data.Value<T>(eventKey) : default;

    /// <summary>Asks for a redraw without a new value. Buttons may call it.</summary>
    public virtual void Event() => TreeData(null, null);

    /// <summary>Runs once, before the leaf gets its first value.</summary>
    protected virtual void OnStart() { }

    protected virtual void TreeData(string? eventKey, object? data) { }

    protected sealed override void Start()
    {
        OnStart();
        if (treeEventKey.Length == 0)
            return;

        if (TreeRoot is { } root)
            root.AddListener(treeEventKey, TreeData);
        else
            Log.Error($"treeRoot == null,gameObjectName : {Node.Name}");
    }

    protected override void OnDestroy()
    {
        if (treeEventKey.Length > 0)
            TreeRoot?.RemoveListener(treeEventKey, TreeData);
    }
}
