/*
 * Looks up the level that the pushed bag names and spreads its monsters over the authored slots,
 * with the boss in a widget of its own. Slots without a monster are switched off.
 */
namespace Client.Ui;

/// <summary>Shows who waits in a level, whose id its bag holds as "LevelInfoId".</summary>
public sealed class NEventActorContainer : NTreeLeafData
{
    [Authored] public NEventActor[] actors { get; set; } = [];
    [Authored] public NEventActor actorBoss { get; set; } = null!;

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        // A missing id is looked up as 0; when no level is found, the widgets stay as they were.
        if (NGlobal.MapInfoList[data?.Value("LevelInfoId").AsInt() ?? 0] is not { } level)
            return;

        // The last one is the boss's.
        var attributes = level.MonsterAndBossAttribute ?? [];
        for (int i = 0; i < actors.Length; i++)
        {
            // With attributes 2, 5, 3 the first two slots get 2 and 5, a third gets 0, and the
            // boss gets 3.
            int attribute = i < attributes.Length - 1 ? attributes[i] : 0;
            if (Monster(level.monsterList, i) is { } monster)
                actors[i].InitActor(level, monster, attribute);
            else
                actors[i].NoActor();
        }

        if (Monster(level.monsterBoss, 0) is { } boss)
            actorBoss.InitBossActor(level, boss, attributes.LastOrDefault());
        else
            actorBoss.NoActor();
        Push("_autoPosition");
    }

    private static NMonsterInfo? Monster(int[] ids, int place) => place < ids.Length ? NGlobal.MActor.GetMonsterInfo(ids[place]) : null;
}
