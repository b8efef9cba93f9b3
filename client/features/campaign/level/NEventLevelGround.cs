namespace Client.Features;

/// <summary>Shows the land that the level whose id the value is lies in.</summary>
public sealed class NEventLevelGround : NTreeLeaf
{
    [Authored] public Picture ground { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.MapInfoList[data.AsInt() ?? 0] is { } level)
            ground.Texture = Texture.Load($"UITexture/MapTexture/map{level.LevelSceneID:00}");
    }
}
