namespace Client.Features;

/// <summary>Tells about a hero of the battle while a finger rests on its portrait. The value is its place in the team.</summary>
public sealed class NEventSkillTip2 : NTreeLeaf
{
    [Authored] public Node m_eventObject { get; set; } = null!;
    [Authored] public NEventHeroInfo2 m_heroInfo { get; set; } = null!;
    [Authored] public NEventSkillContainer2 m_skillContainer { get; set; } = null!;

    /// <summary>Closes it again.</summary>
    [Authored] public string closeKey { get; set; } = "";

    protected override void OnStart() => TreeRoot?.AddListener(closeKey, (_, _) => m_eventObject.SetActive(false));

    protected override void TreeData(string? eventKey, object? data)
    {
        // The guest of a room defends.
        var mode = NGlobal.MBattleField.BattleFieldState;
        var team = mode.ThisActorSide == EActorSide.EAS_Defence ? mode.CurDefenceIDs : mode.CurAttackIDs;
        if (data is int place && place >= 0 && place < team.Length && NManagerGame.BaseActorId(team[place]) is var hero && NGlobal.MGame.CardInfoPackage.IsOwnedCard(hero))
            Event(hero);
    }

    public void Event(int heroId)
    {
        m_heroInfo.Event(heroId);
        m_skillContainer.Event(heroId);
        m_eventObject.SetActive(true);
        Push("_autoPosition");
        Push("_autoPosition2");
    }
}
