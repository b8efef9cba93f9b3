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
    public NStatisticData Of(NActor actor, EActorSide side)
    {
        var book = side == EActorSide.EAS_Attack ? AttackStatisticDataDict : DefenceStatisticDataDict;
        if (!book.TryGetValue(actor.Node.Id, out var record))
            book[actor.Node.Id] = record = new(actor);
        return record;
    }

    /// <summary>Notes the launches, and what every hero and beast has borne so far.</summary>
    public void StatisticData()
    {
        if (TurnCounts.Count <= NGlobal.MBattleField.ActivePhaseIndex && TurnCounts.Count < NGlobal.MBattleField.PhaseCount)
            TurnCounts.Add(0);
        TurnCounts[^1] = NGlobal.MPhase.TurnCount;
        var group = NGlobal.MPhase.ActorGroup;
        bool versus = NGlobal.MBattleField.BattleFieldState.IsPVP;
        foreach (var actor in group.ActorList)
        {
            if (actor.Type == EActorType.EAT_Hero && (!versus || actor.ActorSide is EActorSide.EAS_Attack or EActorSide.EAS_Defence))
                Of(actor, versus ? actor.ActorSide : EActorSide.EAS_Attack).BearDamage = actor.BearDamage;
        }

        if (group.ShenShou is { } own)
            Of(own, EActorSide.EAS_Attack).BearDamage = own.BearDamage;
        if (versus && group.EnemyShenShou is { } other)
            Of(other, EActorSide.EAS_Defence).BearDamage = other.BearDamage;
    }

    /// <summary>Notes what a monster has borne, and adds up those of a kind: for the end of a battle, once for each monster.</summary>
    public static void MonsterData(NActor pActor, ref Dictionary<int, NStatisticData> pDataDict)
    {
        if (!pDataDict.TryGetValue(pActor.Node.Id, out var record))
            pDataDict[pActor.Node.Id] = record = new(pActor);
        record.BearDamage = pActor.BearDamage;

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

    private static List<NStatisticData> Sorted(Dictionary<int, NStatisticData> book) =>
        [.. book.Values.OrderByDescending(static record => record.DamageData)];
}
