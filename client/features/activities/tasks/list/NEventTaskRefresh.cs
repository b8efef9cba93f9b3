namespace Client.Features;

/// <summary>Lets a list of tasks read its rows anew.</summary>
public sealed class NEventTaskRefresh : NTreeLeaf
{
    /// <summary>Which tasks the list shows.</summary>
    [Authored] public int m_activityType { get; set; } = (int)ActivitySubType.COMMON_ACTIVITY;

    protected override void TreeData(string? eventKey, object? data) => Push("_tableIndex", m_activityType);
}
