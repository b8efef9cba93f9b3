namespace Client.Battle;

/// <summary>The figures of the battle that the result shows.</summary>
public sealed class NManagerData
{
    /// <summary>Records by the number of the unit's node.</summary>
    public Dictionary<int, NStatisticData> AttackStatisticDataDict { get; } = [];
    public Dictionary<int, NStatisticData> DefenceStatisticDataDict { get; } = [];

    /// <summary>Launches in each phase so far.</summary>
    public List<int> TurnCounts { get; } = [];

    /// <summary>Somebody has dealt, healed or borne anything.</summary>
    public bool HasFigures => AttackStatisticDataDict.Values.Concat(DefenceStatisticDataDict.Values)
        .Any(static record => record.DamageData != 0 || record.CureData != 0 || record.BearDamage != 0);

    public void Init()
    {
        TurnCounts.Clear();
        AttackStatisticDataDict.Clear();
        DefenceStatisticDataDict.Clear();
    }

    /// <summary>The record of a unit, in the book of a side.</summary>
    public NStatisticData Of(NActor actor, EActorSide side) =>
        Of(actor, side == EActorSide.EAS_Attack ? AttackStatisticDataDict : DefenceStatisticDataDict);

    /// <summary>Notes the launches, and what every hero and beast has borne so far.</summary>
    public void StatisticData()
    {
        if (TurnCounts.Count <= NGlobal.MBattleField.ActivePhaseIndex && TurnCounts.Count < NGlobal.MBattleField.PhaseCount)
            TurnCounts.Add(0);
        TurnCounts[^1] = NGlobal.MPhase.TurnCount;
        if (NGlobal.MBattleField.BattleFieldState.IsPVP)
            StatisticDataPVP();
        else
            StatisticDataPVE();
    }

    /// <summary>Against monsters all heroes count for the player.</summary>
    public void StatisticDataPVE()
    {
        foreach (var actor in NGlobal.MPhase.ActorGroup.ActorList)
        {
            if (actor.Type == EActorType.EAT_Hero)
                HeroData(actor, AttackStatisticDataDict);
        }

        if (NGlobal.MPhase.ActorGroup.ShenShou is { } own)
            ShenShouData(own, AttackStatisticDataDict);
    }

    public void StatisticDataPVP()
    {
        foreach (var actor in NGlobal.MPhase.ActorGroup.ActorList)
        {
            if (actor.Type == EActorType.EAT_Hero && actor.ActorSide is EActorSide.EAS_Attack or EActorSide.EAS_Defence)
                Of(actor, actor.ActorSide).BearDamage = actor.BearDamage;
        }

        if (NGlobal.MPhase.ActorGroup.ShenShou is { } own)
            ShenShouData(own, AttackStatisticDataDict);
        if (NGlobal.MPhase.ActorGroup.EnemyShenShou is { } other)
            ShenShouData(other, DefenceStatisticDataDict);
    }

    public static void HeroData(NActor pActor, Dictionary<int, NStatisticData> dict) => Of(pActor, dict).BearDamage = pActor.BearDamage;

    public static void ShenShouData(NActor pActor, Dictionary<int, NStatisticData> dict) => HeroData(pActor, dict);

    /// <summary>Notes what a monster has borne, and adds up those of a kind: for the end of a battle, once for each monster.</summary>
    public static void MonsterData(NActor pActor, ref Dictionary<int, NStatisticData> pDataDict)
    {
        HeroData(pActor, pDataDict);
        var kinds = new Dictionary<int, NStatisticData>();
        foreach (var one in pDataDict.Values)
        {
            if (!kinds.TryAdd(one.ActorID, one))
                kinds[one.ActorID].Add(one);
        }

        pDataDict = kinds;
    }

    public List<NStatisticData> GetAttackStatisticData() => Sorted(AttackStatisticDataDict);

    public List<NStatisticData> GetDefenceStatisticData() => Sorted(DefenceStatisticDataDict);

    /// <summary>The one with more damage comes first.</summary>
    public static int Compare(NStatisticData x, NStatisticData y) => y.DamageData.CompareTo(x.DamageData);

    private static NStatisticData Of(NActor actor, Dictionary<int, NStatisticData> book)
    {
        if (!book.TryGetValue(actor.Node.Id, out var record))
            book[actor.Node.Id] = record = new(actor);
        return record;
    }

    private static List<NStatisticData> Sorted(Dictionary<int, NStatisticData> book) => [.. book.Values.Order(Comparer<NStatisticData>.Create(Compare))];
}
