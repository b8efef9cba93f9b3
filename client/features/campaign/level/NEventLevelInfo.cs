namespace Client.Features;

/// <summary>Fills the level's panel anew when the level's record has changed.</summary>
public sealed class NEventLevelInfo : NForestLeaf
{
    [Authored] public UILevelInfo levelInfo { get; set; } = null!;

    protected override void ForestData(string eventKey, object? data) => levelInfo.UpdateLevelInfo(data as NIntent);
}
