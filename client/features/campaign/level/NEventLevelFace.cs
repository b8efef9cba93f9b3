namespace Client.Features;

/// <summary>Shows who waits at the end of the level whose id the value is.</summary>
public sealed class NEventLevelFace : NTreeLeaf
{
    [Authored] public Picture face { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.MapInfoList[data.AsInt() ?? 0]?.LevelRes is { Length: > 0 } name)
            NManagerGame.LoadLevelIcon(name, picture => face.Texture = picture);
    }
}
