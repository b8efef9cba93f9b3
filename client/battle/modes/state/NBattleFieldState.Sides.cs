namespace Client.Battle;

/// <summary>Who fights on either side.</summary>
public abstract partial class NBattleFieldState
{
    public IReadOnlyList<OwnedCardInfo> CurAttackInfoList => CardsOf(EActorSide.EAS_Attack);
    public IReadOnlyList<OwnedCardInfo> CurDefenceInfoList => CardsOf(EActorSide.EAS_Defence);
    public int[] CurAttackIDs => [.. CurAttackInfoList.Select(static card => card.ActorId)];
    public int[] CurDefenceIDs => [.. CurDefenceInfoList.Select(static card => card.ActorId)];
    public IReadOnlyList<int> CurAttackStanceIndexs => StancesOf(EActorSide.EAS_Attack);
    public IReadOnlyList<int> CurDefenceStanceIndexs => StancesOf(EActorSide.EAS_Defence);

    /// <summary>The guardian beasts, 0 for none.</summary>
    public int ShenShouID => BeastOf(EActorSide.EAS_Attack)?.ShenshouId ?? 0;
    public int EnemyShenShouID => BeastOf(EActorSide.EAS_Defence)?.ShenshouId ?? 0;

    public virtual IReadOnlyList<OwnedCardInfo> CardsOf(EActorSide side) =>
        (side == EActorSide.EAS_Attack ? Record.playerCardInfo : Record.enemyPlayerCardInfo) ?? [];

    /// <summary>Where each hero stands in its side's grid; none leaves all at their usual places.</summary>
    public virtual IReadOnlyList<int> StancesOf(EActorSide side) =>
        (side == EActorSide.EAS_Attack ? Record.playerCardStanceIndex : Record.enemyCardStanceIndex) ?? [];

    public virtual OwnedShenShouInfo? BeastOf(EActorSide side) =>
        (side == EActorSide.EAS_Attack ? Record.shenShouInfo : Record.enemyShenShouInfo)?.FirstOrDefault();

    /// <summary>The name under which a battle knows a hero.</summary>
    public virtual string InstanceID(OwnedCardInfo pInfo) => $"{pInfo.UserId}${pInfo.Id}";

    /// <summary>Between players, the odds of a buff follow the teams' strength, by a curve that the scripts know.</summary>
    public FP BuffRate(EActorSide from, EActorSide to)
    {
        bool counts = Parameters.PVPSkillRate != 0 && IsPVP && Kind.WeighsTeams;
        float other = counts ? GetTeamFightNum(to) : 0;
        return other > 0 && LuaScriptMgr.Instance is { } scripts
            ? FP.FromDouble(scripts.CallLuaFunction<double>("GetBuffRateFunction", GetTeamFightNum(from) / other))
            : 1;
    }

    private float GetTeamFightNum(EActorSide side)
    {
        var heroes = CardsOf(side).Where(static card => card.ActorId != NConstValue.EmptyActorID).ToList();
        return heroes.Sum(static card => card.FightNum) + NGlobal.MGame.ShenShouPackage.GetShenShouFightAddition(BeastOf(side)) * heroes.Count;
    }
}
