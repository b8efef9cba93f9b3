namespace Client.Features;

/// <summary>One of the battles of a level, with who leads the enemy.</summary>
public sealed class AncientBattle : Component
{
    [Authored] public Picture face { get; set; } = null!;

    /// <summary>In place of a face where the own heroes are the enemy.</summary>
    [Authored] public Node friends { get; set; } = null!;

    public void Show(NMapInfo? battle)
    {
        Node.SetActive(battle != null);
        if (battle is null)
            return;

        bool isFoe = battle.monsterList.Length > 0 || battle.monsterBoss.Length > 0;
        face.Node.SetActive(isFoe);
        friends.SetActive(!isFoe);
        if (isFoe && battle.LevelRes.Length > 0)
            NManagerGame.LoadLevelIcon(battle.LevelRes, picture => face.Texture = picture);
    }
}
