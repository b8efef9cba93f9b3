namespace Client.BattleView;

/// <summary>Lights as many stars as the value says.</summary>
public sealed class NResultStars : NTreeLeaf
{
    [Authored] public Node[] star { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        for (int i = 0; i < star.Length; i++)
            star[i].SetActive(i < (data as int? ?? 0));
    }
}
