namespace Client.Presentation;

/// <summary>Keeps particles and trails in a panel above its widgets and below the next panel.</summary>
public sealed class NParticleDepth : Component
{
    private const int Unknown = -1;

    private int panelRq = Unknown;
    private List<Renderer> _renderers = [];

    /// <summary>How far above the panel.</summary>
    [Authored] public int depth { get; set; } = 1;

    [Authored(Optional = true)] public Panel? parentPanel { get; set; }

    /// <summary>Takes up at once where the panel lies.</summary>
    public void HandUpdate()
    {
        if (parentPanel is null || depth + parentPanel.StartingRenderQueue is var queue && queue == panelRq)
            return;

        panelRq = queue;
        foreach (var material in _renderers.SelectMany(static renderer => renderer.Materials))
            material.RenderQueue = queue;
    }

    public void Play()
    {
        if (parentPanel is null)
            return;

        foreach (var renderer in _renderers)
            (renderer as ParticleSystem)?.Play();
    }

    protected override void Awake()
    {
        _renderers = Node.GetAllBelow<Renderer>(alsoInactive: true);
        parentPanel ??= Node.GetAbove<Panel>();
    }

    protected override void OnEnable() => panelRq = Unknown;

    protected override void LateUpdate() => HandUpdate();
}
