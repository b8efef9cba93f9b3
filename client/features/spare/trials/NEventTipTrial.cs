namespace Client.Features;

/// <summary>Shows the tip of the hero whom a bag names, until another key takes it away.</summary>
public sealed class NEventTipTrial : NTreeLeafData
{
    [Authored] public NEventItemInfoTrial m_itemInfo { get; set; } = null!;
    [Authored] public string m_closeEventKey { get; set; } = "";

    public void TipClose(string eventKey, object? data) => m_itemInfo.Node.SetActive(false);

    protected override void OnStart() => TreeRoot?.AddListener(m_closeEventKey, TipClose);

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data is null)
            return;

        m_itemInfo.Node.SetActive(true);
        m_itemInfo.Data(data);
    }
}
