/*
 * Sets up a level's phases before its monsters are made. InitPhase reads the level named by
 * Record, stores its phase infos, and from them works out the gold per weight and the drops. The
 * phases have to be stored first, because both the weights and DealDrops walk through
 * SysPhaseInfos. A level or phase missing from its table throws, while a malformed drop entry is
 * only logged and counts as nothing.
 */
namespace Client.Battle;

/// <summary>The phases of the level, and what its monsters leave.</summary>
public abstract partial class NBattleFieldState
{
    public NSysPhaseInfo[] SysPhaseInfos { get; protected set; } = [];

    /// <summary>Gold for each unit of a monster's gold weight.</summary>
    public FP PerGoldCount { get; private set; }

    /// <summary>What each monster drops, by phase and place.</summary>
    public SDefenceDrop[][] DefenceDrops { get; private set; } = [];

    public virtual void InitPhase()
    {
        var level = Level();
        Field.RoundLimit = level.fastClean;
        SysPhaseInfos = PhasesOf(level);
        // A monster counts once for each place it fills; empty places and unknown ids add nothing.
        // With 300 gold and weights 1, 1 and 4, a unit is worth 50.
        int weights = SysPhaseInfos.SelectMany(static phase => phase.MonsterIDs ?? [])
            .Where(static id => id != NConstValue.EmptyActorID)
            .Sum(static id => NGlobal.SysMonsterList[id]?.GoldProb ?? 0);
        PerGoldCount = (FP)level.Gold / weights;
        DealDrops();
    }

    protected NMapInfo Level() => NGlobal.MapInfoList[Record.levelid]
        ?? throw new InvalidDataException($"Can not find id {Record.levelid} in NGlobal.MapInfoList!");

    protected static NSysPhaseInfo[] PhasesOf(NMapInfo level) =>
    [
        .. level.phaseList.Select(static id => NGlobal.SysPhaseInfoList[id]
            ?? throw new InvalidDataException($"Can not find id {id} in SysPhaseInfoList")),
    ];

    /// <summary>Common monsters take the drops one by one in order; all bosses share theirs.</summary>
    private void DealDrops()
    {
        var drops = (Record.monsterDropList ?? []).ConvertAll(Drop);
        var boss = new Dictionary<int, int>();
        // An item listed twice adds up: "7,1" and "7,2" leave three of item 7.
        foreach (var (item, count) in (Record.bossDropList ?? []).ConvertAll(Drop))
        {
            if (item != 0 && count != 0)
                boss[item] = boss.GetValueOrDefault(item) + count;
        }

        // Runs on across the phases, so a later phase continues where the one before stopped.
        int next = 0;
        DefenceDrops = new SDefenceDrop[SysPhaseInfos.Length][];
        for (int p = 0; p < SysPhaseInfos.Length; p++)
        {
            var phase = SysPhaseInfos[p];
            DefenceDrops[p] = new SDefenceDrop[phase.MonsterIDs?.Length ?? 0];
            for (int i = 0; i < DefenceDrops[p].Length; i++)
            {
                // A place beyond the end of MonsterTypes counts as a common monster.
                bool isBoss = i < phase.MonsterTypes?.Length && phase.MonsterTypes[i] == EMonsterType.EMT_Boss;
                // Bosses hold the very same dictionary, so a change through one shows in all.
                DefenceDrops[p][i] = new(phase.MonsterIDs![i], isBoss ? boss : Next());
            }
        }

        Dictionary<int, int> Next()
        {
            if (next >= drops.Count)
                Log.Info($"Index {next} is bigger than pMonsterDropIDs,pMonsterDropCounts");
            var (item, count) = next < drops.Count ? drops[next] : default;
            next++;
            // An entry of item 0 or count 0 is still used up, which keeps later entries with their
            // monsters.
            return item != 0 && count != 0 ? new() { [item] = count } : [];
        }
    }

    private static (int Item, int Count) Drop(string entry)
    {
        if (entry.Split(',') is [var item, var count] && int.TryParse(item, out int id) && int.TryParse(count, out int pieces))
            return (id, pieces);

        Log.Error($"The drop \"{entry}\" is no item with a count.");
        return default;
    }
}
