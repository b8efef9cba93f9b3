namespace Client.Ui;

/// <summary>Makes calls whenever its node is shown, and others whenever it is hidden.</summary>
public sealed class NEventScriptState : Component
{
    private bool m_isStart;

    [Authored] public CallbackList m_onVisible { get; set; } = new();
    [Authored] public CallbackList m_onInvisible { get; set; } = new();

    protected override void Start()
    {
        m_isStart = true;
        OnEnable();
    }

    protected override void OnEnable()
    {
        // The first time the other widgets of the panel aren't ready yet; the start makes up for it.
        if (!m_isStart)
            return;

        Log.Info("onEnable ...");
        m_onVisible.Run();
    }

    protected override void OnDisable()
    {
        if (!m_isStart)
            return;

        Log.Info("onDisable ...");
        m_onInvisible.Run();
    }
}
