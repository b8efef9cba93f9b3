namespace Client.Features;

/// <summary>Shows as many stars as the value says. Trials and surprises have no value: of them is only known whether all stars were won.</summary>
public sealed class NEventLevelStars : NTreeLeaf
{
    [Authored] public Node[] stars { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        bool all = NGlobal.MGame.LevelInfoPackage.IsLevel3Star(Value("_levelId").AsInt() ?? 0);
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(all || i < data.AsInt());
    }
}
