namespace Client.Ui;

/// <summary>Opens a card that tells of something, and closes it at another key.</summary>
public sealed class NEventActorTip : NTreeLeaf
{
    [Authored] public NEventHeroInfo m_heroInfo { get; set; } = null!;
    [Authored] public string m_closeEventKey { get; set; } = "";

    protected override void OnStart() => TreeRoot?.AddListener(m_closeEventKey, Close);

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent thing)
            return;

        m_heroInfo.Node.SetActive(true);
        m_heroInfo.Data(thing);
    }

    private void Close(string eventKey, object? data) => m_heroInfo.Node.SetActive(false);
}
