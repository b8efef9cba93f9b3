namespace Client.Ui;

/// <summary>Hides what several containers will show later.</summary>
public sealed class NEventInit : NTreeLeaf
{
    [Authored] public NEventContainerActivity[] m_eventActivity { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        foreach (var container in m_eventActivity)
            container.Init();
    }
}
