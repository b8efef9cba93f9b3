namespace Client.Features;

/// <summary>Shows the land of the chapter that the level whose id the value is belongs to.</summary>
public sealed class NEventLevelGround : NTreeLeaf
{
    [Authored] public Picture ground { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.MapInfoList[data.AsInt() ?? 0] is { } level)
            ground.Texture = Texture.Load($"UITexture/MapTexture/map{level.chapter:00}");
    }
}
