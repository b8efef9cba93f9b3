namespace Client.Scene;

/// <summary>Keeps the typed name clean and tells the panel.</summary>
public sealed class NEventInputName : NTreeLeaf
{
    internal const string LoginName = "_loginName";
    private const int YourName = 434;

    [Authored] public Input m_input { get; set; } = null!;

    /// <summary>Leaves the field empty at first.</summary>
    [Authored] public bool needdefault { get; set; }

    /// <summary>The player has changed the name.</summary>
    public void Input()
    {
        NManagerLanguage.CheckFilterKey(m_input.Value, out string clean);
        m_input.Value = clean;
        Push(LoginName, clean);
    }

    protected override void OnStart()
    {
        m_input.Placeholder = NManagerLanguage.TextByKeyAndValue(YourName);
        if (!needdefault)
            m_input.Value = NGlobal.MLanguage.GetRandomName();
        Input();
        m_input.Offer();
    }
}
