namespace Client.Scene;

/// <summary>Shows on a place of the lobby's map whether its feature is open, only to be seen, or not there yet.</summary>
public sealed class NEventFunctionOpenMap : NEventFunctionOpen
{
    private const float Closed = 0.5f;

    private bool m_isOpen;
    private bool m_isDisplay;
    private NLobbyMapIcon? m_lobbyMap;

    /// <summary>The place's picture, and what its name stands on.</summary>
    [Authored] public Widget m_widget { get; set; } = null!;
    [Authored] public Widget m_bg { get; set; } = null!;

    /// <summary>What only shows with the place.</summary>
    [Authored(Optional = true)] public Node[] m_vfx { get; set; } = [];

    /// <summary>What only shows on a closed place.</summary>
    [Authored(Optional = true)] public Node? padlock { get; set; }

    /// <summary>The place's name.</summary>
    [Authored(Optional = true)] public Widget? word { get; set; }

    public override void Event()
    {
        if (FunctionIsDisplay() != m_isDisplay)
            HideFunction(!m_isDisplay);
        if (FunctionIsOpen() != m_isOpen)
            HandleFunction(!m_isOpen);
    }

    public void HideFunction(bool display)
    {
        if (m_tipTextIndex == 0)
            return;

        m_isDisplay = display;
        m_lobbyMap?.Islock = true;
        m_widget.Alpha = display ? Closed : 0;
        m_bg.Alpha = display ? 1 : 0;
        foreach (var effect in m_vfx)
            effect.SetActive(display);
        ShowLock(display);
    }

    public void HandleFunction(bool open)
    {
        if (m_tipTextIndex == 0)
            return;

        m_isOpen = open;
        m_lobbyMap?.Islock = !open;
        m_widget.Alpha = open ? 1 : Closed;
        ShowLock(!open);
    }

    protected override void OnStart()
    {
        m_lobbyMap = Get<NLobbyMapIcon>();
        HideFunction(FunctionIsDisplay());
        if (FunctionIsDisplay())
            HandleFunction(FunctionIsOpen());
        Event();
    }

    private void ShowLock(bool locked)
    {
        padlock?.SetActive(locked);
        word?.Alpha = locked ? 0.7f : 1;
    }
}
