namespace Client.Scene;

/// <summary>A button among others that is only there while its feature is open. The others close up, which a script sees to.</summary>
public sealed class NEventFunctionOpenIcon : NEventFunctionOpen
{
    [Authored] public NLuaWidgetBase m_lobbyIconGrid { get; set; } = null!;

    public override void Event()
    {
        Node.SetActive(FunctionIsOpen());
        m_lobbyIconGrid.Event();
    }
}
