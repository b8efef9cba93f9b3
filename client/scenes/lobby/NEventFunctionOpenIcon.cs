namespace Client.Scene;

/// <summary>What is only there while its feature is open. If it stands among others, these close up, which a script sees to.</summary>
public sealed class NEventFunctionOpenIcon : NEventFunctionOpen
{
    [Authored(Optional = true)] public NLuaWidgetBase? m_lobbyIconGrid { get; set; }

    public override void Event()
    {
        Node.SetActive(FunctionIsOpen());
        m_lobbyIconGrid?.Event();
    }
}
