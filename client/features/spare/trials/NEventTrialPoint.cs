namespace Client.Features;

/// <summary>The way to the trials has no red point: whatever is told hides it.</summary>
public sealed class NEventTrialPoint : NTreeLeaf
{
    [Authored] public Node m_point { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_point.SetActive(false);
}
