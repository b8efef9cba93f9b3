namespace Client.Features;

/// <summary>Keeps a thing chosen: the first one when the bag opens, and another one when all of it is gone.</summary>
public sealed class NEventUpdateStuff : NTreeLeaf
{
    [Authored] public NEventDataStuffInfo m_stuffInfo { get; set; } = null!;
    [Authored] public Node m_stuffObject { get; set; } = null!;

    /// <summary>Shows in its place while nothing is chosen.</summary>
    [Authored] public Node m_noStuffObject { get; set; } = null!;

    /// <summary>The key that says that things have changed, and the one that tells the tab's first.</summary>
    [Authored] public string m_updateEventKey { get; set; } = "";
    [Authored] public string m_firstEventKey { get; set; } = "";

    private int Chosen => Value("_dataId").AsInt() ?? 0;

    protected override void OnStart()
    {
        if (m_updateEventKey.Length > 0)
            TreeRoot?.AddListener(m_updateEventKey, (_, _) => ChooseAgain());
        if (m_firstEventKey.Length > 0)
            TreeRoot?.AddListener(m_firstEventKey, ChooseFirst);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        int id = data.AsInt() ?? 0;
        m_noStuffObject.SetActive(!Has(id));
        m_stuffObject.SetActive(Has(id));
        if (Has(id))
            m_stuffInfo.Event(id);
    }

    private static bool Has(int id) => NGlobal.MGame.StuffInfoPackage.GetStuffInfo(id) is { Count: > 0 };

    private void ChooseAgain()
    {
        bool isLeft = Has(Chosen);
        Push("_dataId", isLeft ? Chosen : Value("_tableFirstCell"));
        // "Use" is about another thing now, which a second tap in a hurry would waste.
        if (!isLeft && Node.ActiveInHierarchy)
            Pointer.IgnoreHurriedTaps();
    }

    private void ChooseFirst(string eventKey, object? first)
    {
        if (Value("_dataInit").AsInt() != 0)
            return;

        Push("_dataInit", 1);
        Push("_dataId", first);
    }
}
