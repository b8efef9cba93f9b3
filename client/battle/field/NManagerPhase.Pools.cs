namespace Client.Battle;

/// <summary>
/// Heroes of a side share their health: it stands or falls with the pool. Only between players the defending side has one.
/// </summary>
public sealed partial class NManagerPhase
{
    private const int LastWords = 4;

    private Pool _attack = new();
    private Pool _defence = new();

    public FP SumAttackHP { get => _attack.Sum; set => _attack.Sum = value; }
    public FP SumDefenceHP { get => _defence.Sum; set => _defence.Sum = value; }

    public FP CurAttackHP
    {
        get => _attack.Sum + _attack.Change;
        set => Change(_attack, value - _attack.Sum, attack: true);
    }

    public FP CurDefenceHP
    {
        get => _defence.Sum + _defence.Change;
        set => ChangeDefenceDamage = value - _defence.Sum;
    }

    /// <summary>What a side's pool has lost, as a number below zero.</summary>
    public FP ChangeAttackDamage
    {
        get => _attack.Change;
        set => Change(_attack, value, attack: true);
    }

    public FP ChangeDefenceDamage
    {
        get => _defence.Change;
        set
        {
            if (Mode.IsPVP)
                Change(_defence, value, attack: false);
        }
    }

    public bool AttackLive => _attack.Live;
    public bool DefenceLive => _defence.Live;

    /// <summary>The skills that a side keeps for its end have been fired; a new fight of the same battle brings them back.</summary>
    public bool AttackDeadSkillActive { get => _attack.Spoken; set => _attack.Spoken = value; }
    public bool DefenceDeadSkillActive { get => _defence.Spoken; set => _defence.Spoken = value; }

    public void SetCurAttackHP(FP iCurAttackHP)
    {
        CurAttackHP = iCurAttackHP.AsInt();
        ShowPool(CurAttackHP, SumAttackHP, attack: true);
    }

    public void SetCurDefenceHP(FP iCurDefenceHP)
    {
        CurDefenceHP = iCurDefenceHP.AsInt();
        ShowPool(CurDefenceHP, SumDefenceHP, attack: false);
    }

    private void Change(Pool pool, FP change, bool attack)
    {
        pool.Change = TSMath.Clamp(change, -pool.Sum, FP.Zero);
        var side = attack ? ActorGroup.AttackList : ActorGroup.DefenceList;
        var shown = Shown(pool, side);
        pool.Live = shown >= 1;
        if (!pool.Live)
        {
            if (!pool.Spoken)
            {
                pool.Spoken = true;
                DoDeadSkill(side);

                // One of them may have healed the side.
                shown = Shown(pool, side);
            }

            pool.Live = side.Take(LastWords).Any(static a => a.BuffQueue.GetExistBuff(EBuffType.EBT_Eternal) != null);
            if (!attack && Mode.Kind.HasFinalBlow)
                View.FinalBlow();
        }

        ShowPool(TSMath.Min(shown, pool.Sum), pool.Sum, attack);
    }

    /// <summary>The sum of the heroes' shares, each rounded up.</summary>
    private static FP Shown(Pool pool, List<NActor> side)
    {
        var ratio = pool.Sum.Raw == 0 ? FP.Zero : (pool.Sum + pool.Change) / pool.Sum;
        var shown = FP.Zero;
        foreach (var actor in side)
            shown += TSMath.Ceiling(actor.OrigHP * ratio);
        return shown;
    }

    /// <summary>Skills that a side's first heroes keep for the end, each kind of hero once.</summary>
    private static void DoDeadSkill(List<NActor> side)
    {
        foreach (var hero in side.Take(LastWords).OfType<NActorHero>().DistinctBy(static h => h.ActorInfo.ID))
        {
            if (!hero.ActivePSkill)
                continue;

            foreach (var skill in hero.SADict[NActorHero.PDSkillIndex]?.FSkills ?? [])
                skill?.PDSkillAction(hero.Place);
        }
    }

    private static void ShowPool(FP current, FP sum, bool attack) =>
        View.BloodUpdate(current, sum, own: attack == (Mode.ThisActorSide == EActorSide.EAS_Attack));

    private sealed class Pool
    {
        public FP Sum;
        public FP Change;
        public bool Live = true;
        public bool Spoken;
    }
}
