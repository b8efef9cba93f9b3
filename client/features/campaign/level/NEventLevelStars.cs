namespace Client.Features;

/// <summary>Shows as many stars as the value says.</summary>
public sealed class NEventLevelStars : NTreeLeaf
{
    [Authored] public Node[] stars { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(i < data.AsInt());
    }
}
