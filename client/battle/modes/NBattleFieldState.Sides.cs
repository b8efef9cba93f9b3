
/*
 * Reads both teams out of the start record: cards, stances and beasts, with empty lists or 0 where
 * the record holds none. BuffRate builds on them: it sums each team's strength through CardsOf and
 * BeastOf and hands the ratio to a Lua function.
 */
namespace Client.Battle;

/// <summary>Who fights on either side.</summary>
public abstract partial class NBattleFieldState
{
    private int[]? _attackIDs;
    private int[]? _defenceIDs;

    public IReadOnlyList<OwnedCardInfo> CurAttackInfoList => Record.playerCardInfo ?? [];
    public IReadOnlyList<OwnedCardInfo> CurDefenceInfoList => Record.enemyPlayerCardInfo ?? [];
    /// <summary>
    /// Worked out at first use and then kept, while CurAttackInfoList reads the record each time.
    /// Cards with EmptyActorID stay in, so an index here fits the card list too.
    /// </summary>
    public int[] CurAttackIDs => _attackIDs ??= [.. CurAttackInfoList.Select(static card => card.ActorId)];
    public int[] CurDefenceIDs => _defenceIDs ??= [.. CurDefenceInfoList.Select(static card => card.ActorId)];
    public IReadOnlyList<int> CurAttackStanceIndexs => Record.playerCardStanceIndex ?? [];
    public IReadOnlyList<int> CurDefenceStanceIndexs => Record.enemyCardStanceIndex ?? [];

    /// <summary>The guardian beasts, 0 for none.</summary>
    public virtual int ShenShouID => BeastOf(EActorSide.EAS_Attack)?.ShenshouId ?? 0;
    public virtual int EnemyShenShouID => BeastOf(EActorSide.EAS_Defence)?.ShenshouId ?? 0;

    public IReadOnlyList<OwnedCardInfo> CardsOf(EActorSide side) =>
        side == EActorSide.EAS_Attack ? CurAttackInfoList : CurDefenceInfoList;

    public virtual OwnedShenShouInfo? BeastOf(EActorSide side) =>
        (side == EActorSide.EAS_Attack ? Record.shenShouInfo : Record.enemyShenShouInfo)?.FirstOrDefault();

    /// <summary>The name under which a battle knows a hero.</summary>
    public virtual string InstanceID(OwnedCardInfo pInfo) => $"{pInfo.UserId}${pInfo.Id}";

    /// <summary>Between players, the odds of a buff follow the teams' strength, by a curve that the scripts know.</summary>
    public FP BuffRate(EActorSide from, EActorSide to)
    {
        bool counts = Parameters.PVPSkillRate != 0 && IsPVP && GameType is not (EGameType.EGT_CSMPVP or EGameType.EGT_PVPNumModel);
        // Zero stands both for a battle where strength doesn't count and for a target team without
        // any; either gives a rate of 1 and avoids dividing by zero.
        float other = counts ? GetTeamFightNum(to) : 0;
        return other > 0 && LuaScriptMgr.Instance is { } scripts
            ? FP.FromDouble(scripts.CallLuaFunction<double>("GetBuffRateFunction", GetTeamFightNum(from) / other))
            : 1;
    }

    private float GetTeamFightNum(EActorSide side)
    {
        var heroes = CardsOf(side).Where(static card => card.ActorId != NConstValue.EmptyActorID).ToList();
        // The beast counts once for each hero: three heroes of 100 with a beast of 20 make 300 +
        // 20 * 3 = 360.
        return heroes.Sum(static card => card.FightNum) + (BeastOf(side)?.FightNum ?? 0) * heroes.Count;
    }
}
