namespace Client.Scene;

/// <summary>Lets a button work only once the player may use what it leads to. Those derived from it show that as well.</summary>
public class NEventFunctionOpen : NTreeLeaf
{
    [Authored] public EFunctionType m_functionType { get; set; }
    [Authored] public CallbackList m_onClickEvent { get; set; } = new();

    /// <summary>The text that tells why nothing happens yet; 0 for none.</summary>
    [Authored] public int m_tipTextIndex { get; set; }

    public bool FunctionIsOpen() => NGlobal.FunctionList.IsOpen(m_functionType);

    public bool FunctionIsDisplay() => NGlobal.FunctionList.IsDisplayByFunctionType((int)m_functionType);

    public override void Event() { }

    protected override void OnStart() => Event();

    protected override void TreeData(string? eventKey, object? data) => Event();

    internal void OnClick()
    {
        if (FunctionIsOpen())
            m_onClickEvent.Run();
        else if (m_tipTextIndex != 0)
            Views.Say(NGlobal.FunctionList.WhyClosed(m_functionType, m_tipTextIndex));
    }
}
