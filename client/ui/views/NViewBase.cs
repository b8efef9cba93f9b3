namespace Client.Ui;

/// <summary>
/// Base of every panel. It opens with a bag of values, which its widgets find under <see cref="NTreeRoot.IntentData"/>.
/// The scene's view container opens, closes and stacks panels; closing hides them.
/// </summary>
[FoundAbove]
[Requires(typeof(Panel), typeof(NTreeRoot), typeof(NForestTree))]
public class NViewBase : Component
{
    /// <summary>What the depths of stacked panels start from; fixed panels are given theirs.</summary>
    private const int StackedDepth = 3000;

    private readonly List<(Panel Panel, int Depth)> _others = [];

    [Authored(Optional = true)] public NTreeRoot? treeRoot { get; set; }
    [Authored(Optional = true)] public NForestTree? forestTree { get; set; }

    /// <summary>Opening it makes a sound.</summary>
    [Authored] public bool _OpenSoundEffect { get; set; } = true;

    /// <summary>Opening it may start a step of the tutorial.</summary>
    [Authored] public bool m_triggerIntro { get; set; } = true;

    public NTreeRoot? TreeRoot
    {
        get
        {
            if (!treeRoot.Alive())
                treeRoot = Get<NTreeRoot>();
            return treeRoot;
        }
    }

    /// <summary>The fixed depth; 0 for panels that are stacked.</summary>
    public int defaultDepth { get; set; }

    /// <summary>Says nothing about whether the panel shows.</summary>
    public bool Active { get; private set; }

    public float Alpha
    {
        get => ViewPanel?.Alpha ?? 0;
        set => ViewPanel?.Alpha = value;
    }

    public int Depth => ViewPanel?.Depth ?? 0;

    /// <summary>It shows something step by step, which another page in its place ends, and begins anew when it comes back.</summary>
    protected virtual bool IsShow => false;

    private Panel? ViewPanel => field ??= Get<Panel>();

    public virtual void SetActive(bool bActive) => Active = bActive;

    public virtual void OpenPanel(NIntent? data)
    {
        PushOpening(data);
        Node.SetActive(true);
        Screen.ShowWhole();
        if (_OpenSoundEffect)
            NManagerSoundEffect.Instance?.PlayUsuallySound(UsuallySound.OpenPanel);
        if (m_triggerIntro)
            NGlobal.MIntro?.TriggerIntro();
        OnActivePanel();
    }

    /// <summary>Another panel was laid over this one.</summary>
    public virtual void OnDisActivePanel() => treeRoot?.Push("3DControl", false);

    public virtual void OnActivePanel() => treeRoot?.Push("3DControl", true);

    /// <summary>Answers the device's back key as the panel's own button would, which may do more than put the panel away.</summary>
    public virtual void KeyBack() => Views.Back();

    /// <summary>Draws the content anew.</summary>
    public virtual void RefreshPanel() { }

    public virtual void ClosePanel()
    {
        OnDisActivePanel();
        forestTree?.Close();
        Node.SetActive(false);
        NGlobal.MIntro?.TriggerIntro();
    }

    /// <summary>Called when the bag that the panel was opened with is old. Who was opened with an answer of the server asks for a new one.</summary>
    protected internal virtual void AskAgain() { }

    /// <summary>Brings back a panel that lay under others, with the bag that it was opened with.</summary>
    public void ReopenPanel(NIntent data)
    {
        OnActivePanel();
        forestTree?.Open();
        // It has shown other data since, or what it shows has ended with its node.
        if (data.HaveKey(NViewContainerBase.DoubleKey) || IsShow && !Node.ActiveSelf)
        {
            OpenPanel(data);
            AskAgain();
            return;
        }

        Node.SetActive(true);
        RefreshPanel();
        NGlobal.MIntro?.TriggerIntro();
    }

    /// <summary>Lays the panel on a depth; the panels within keep their distance to it.</summary>
    public void StartingRQueue(int num)
    {
        if (ViewPanel is not { } panel)
        {
            Log.Error($"panel is null:{Node.Name}");
            return;
        }

        if (defaultDepth == 0)
            num += StackedDepth;
        Lay(panel, num);
        foreach (var (other, depth) in _others)
            Lay(other, num + depth);
    }

    /// <summary>Takes in a panel that was put below this one after its creation.</summary>
    public void AddPanelCache(Panel panel)
    {
        _others.Add((panel, panel.Depth));
        Lay(panel, Depth + panel.Depth);
    }

    public bool InPanelCache(Panel panel) => panel == ViewPanel || _others.Exists(o => o.Panel == panel);

    public void Push(string eventKey, object? data = null) => TreeRoot?.Push(eventKey, data);

    /// <summary>Changes what the panel was opened with; nobody is told.</summary>
    public void PushOfPanelData(string eventKey, object? data) => TreeRoot?.PanelData?.Push(eventKey, data);

    public T? ValueOfPanelData<T>(string eventKey) => TreeRoot?.PanelData is { } data ? data.Value<T>(eventKey) : default;

    public object? ValueOfPanelDataObject(string eventKey) => ValueOfPanelData<object>(eventKey);

    protected override void Awake()
    {
        if (ViewPanel is null)
        {
            Log.Error($"{Node.Name} is not a panel, please check it");
            return;
        }

        foreach (var panel in Node.GetAllBelow<Panel>(alsoInactive: true))
        {
            if (panel != ViewPanel)
                _others.Add((panel, panel.Depth));
        }
    }

    protected void PushOpening(NIntent? data)
    {
        treeRoot?.Push(NTreeRoot.IntentData, data);
        treeRoot?.Push("_openPanelAnimation");
        forestTree?.Open();
    }

    private static void Lay(Panel panel, int depth) => (panel.Depth, panel.StartingRenderQueue) = (depth, depth);
}
