namespace Client.Features;

/// <summary>Turns the map's page after a drag on one of its levels.</summary>
public sealed class NEventMapMove : NTreeLeaf
{
    [Authored] public UILevelMap m_levelMap { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_levelMap.Swipe((float)(data.AsNumber() ?? 0));
}
