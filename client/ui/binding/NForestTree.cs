namespace Client.Ui;

/// <summary>A panel's ear for the scene's notices; it hears them from the panel's opening to its closing.</summary>
[FoundAbove]
public sealed class NForestTree : NForestEvent
{
    private NForestRoot? m_forestRoot;

    /// <summary>Goes on hearing after its panel has closed.</summary>
    [Authored] public bool m_closeExit { get; set; }

    public NForestRoot? ForestRoot
    {
        get
        {
            if (!m_forestRoot.Alive())
                m_forestRoot = Node.GetAbove<NForestRoot>();
            return m_forestRoot;
        }
    }

    public void Open()
    {
        if (ForestRoot is { } root)
            root.AddEventListener(this);
        else
            Log.Warning("ForestTree open failed!");
    }

    public void Close()
    {
        if (!m_closeExit)
            ForestRoot?.RemoveEventListener(this);
    }
}
