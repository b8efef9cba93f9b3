namespace Client.Features;

/// <summary>Tells of the item that the value names, until another key closes it.</summary>
public sealed class NEventItemTip : NTreeLeafData
{
    [Authored] public NEventItemInfo m_itemInfo { get; set; } = null!;
    [Authored] public string m_closeEventKey { get; set; } = "";

    protected override void OnStart() => TreeRoot?.AddListener(m_closeEventKey, (_, _) => m_itemInfo.Node.SetActive(false));

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        m_itemInfo.Node.SetActive(true);
        if (data != null)
            m_itemInfo.Data(data);
    }
}
