namespace Client.Ui;

/// <summary>For several copies of one widget in a panel: with an index, each listens to a key of its own.</summary>
public abstract class NTreeLeaf2 : NTreeLeaf
{
    [Authored] public int m_eventKeyIndex { get; set; } = -1;

    protected override void OnStart()
    {
        if (m_eventKeyIndex != -1)
            treeEventKey = $"{treeEventKey}_{m_eventKeyIndex}";
    }
}
