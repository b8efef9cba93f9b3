/*
 * Runs a summoned creature from its call to its fall. After it is baked and named, InitSummon
 * gives it its caller's rank, scaled strength, skills and a number of turns. CanSkill collects the
 * skills that are ready, and StateFSkill then casts that same list. Lost health and spent turns
 * both lead to the state EAS_Dead, where StateDead clears what is left.
 */
namespace Client.Battle;

/// <summary>A creature that a ring calls onto the field. It fights for some turns, with or without who called it.</summary>
public sealed class NActorSummon : NActor
{
    /// <summary>
    /// CanSkill hands this list to CountDown; FSkillSumTime and StateFSkill only read it, so both
    /// speak of the last time CanSkill was asked.
    /// </summary>
    private readonly List<NFSkill?> _readySkills = [];
    private NSummonInfo _row = null!;
    private int _turnsLeft;

    /// <summary>Summons of this battle so far; their names count them.</summary>
    public static int SummonCount { get; set; }

    public override EActorType Type => EActorType.EAT_Summon;

    /// <summary>Who called it, until it falls.</summary>
    public NActor? From { get; private set; }

    /// <summary>The monster whose strength it took, which it hands on to its own summons.</summary>
    public NSysMonster? FromMonsterActor { get; private set; }

    public override int[] CurCDs
    {
        get => SADict.Waits;
        set => SADict.Waits = value;
    }

    public void InitSummon(NActor pFrom, NRingInfo pRingInfo)
    {
        // ResetTurn counts this down and ends the summon at zero or below. A TurnCount of 3 gives
        // 2 in PVE, so it falls at the second reset; elsewhere it gives 4 and falls at the fourth.
        _turnsLeft = Mode.IsPVE ? pRingInfo.TurnCount - 1 : 2 * pRingInfo.TurnCount - 2;
        // The node must have its final name by now, as BakeSummon sees to. The running number
        // tells apart two summons with the same name.
        InstanceID = $"{Node.Name}${SummonCount++}";
        Level = pFrom.Level;
        Star = pFrom.Star;
        Quality = pFrom.Quality;
        From = pFrom;

        OrigQuat = ActorSide == EActorSide.EAS_Attack ? NConstValue.AttackQuat : NConstValue.DefenceQuat;
        Looks.Face(RestDir);
        Looks.Scale(_row.Scale);

        SecondaryAttr(ScaledBy(pFrom, Growths.Of(_row)), _row.GoldProb);
        OrigHP = HP;
        SetState(EActorState.EAS_Born);
        if (_row.Talents != null)
            NBattleFieldState.ActionTalent(_row.Talents, this);
        // A group without an entry in FSkillCDs starts with a wait of 0: with three groups and two
        // entries, that is the third.
        InitSkill((_row.FSkillIDs ?? []).Select((ids, i) => (i, ids, i < _row.FSkillCDs?.Length ? _row.FSkillCDs[i] : 0, Level)));
        foreach (var (_, slot) in SADict)
            slot.SubWaitCount(_row.SubWaitCount);
        Looks.Health(1);

        // It was called by a blow that fell before the boss did.
        if (ActorSide == EActorSide.EAS_Defence && Phase.BossesFallen)
            SetState(EActorState.EAS_Dead);
    }

    /// <summary>How long the skills take that it is about to use.</summary>
    public FP FSkillSumTime()
    {
        var sum = FP.Zero;
        foreach (var skill in _readySkills)
        {
            if (skill != null)
                sum += skill.DelayTime + skill.Duration;
        }

        return sum;
    }

    /// <summary>
    /// Asking isn't free of effects, since it runs the countdown. A helpless summon skips it, and
    /// its waits stay where they are.
    /// </summary>
    public override bool CanSkill() => !Helpless && SADict.CountDown(_readySkills) != null;

    public override void ResetTurn()
    {
        base.ResetTurn();
        if (--_turnsLeft <= 0)
            SetState(EActorState.EAS_Dead);
    }

    public override void Dead()
    {
        base.Dead();
        Leave();
    }

    public override void RefreshHP()
    {
        // The bar takes a share, so 30 of 120 shows 0.25, and health below zero shows as empty.
        // The check of the state keeps a dead summon from dying again.
        Looks.Health(HP <= 0 ? FP.Zero : HP / OrigHP);
        if (HP <= 0 && CurState != EActorState.EAS_Dead)
            SetState(EActorState.EAS_Dead);
    }

    protected override void InitInfo()
    {
        base.InitInfo();
        _row = (NSummonInfo)ActorInfo;
    }

    protected override void InitMoveInfo()
    {
        base.InitMoveInfo();
        BodyRadius = MoveInfo?.Radius ?? FP.Zero;
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        SetState(EActorState.EAS_Sleep);
    }

    protected override void StateFSkill(NIntent? nParams)
    {
        if (HP > 0)
        {
            ActionFSkillNow(_readySkills, needEnd: true);
            return;
        }

        if (CurState != EActorState.EAS_Dead)
            SetState(EActorState.EAS_Dead);
        // A summon that fell before its turn casts nothing, so it must pass the turn on here or
        // nobody would.
        NGlobal.BFTurnState.CalculateTurn(this);
    }

    protected override void StateDead(NIntent? nParams)
    {
        base.StateDead(nParams);
        // Death by running out of turns can come with health left, so it is cleared here.
        HP = FP.Zero;
        Looks.Health(FP.Zero);
        Looks.Animate(EAnimState.EAS_Lose);
        From = null;
    }

    protected override void WaitFSkillEnd()
    {
        // Against monsters, a summon of theirs has its turn among them and must end it.
        if (ActorSide == EActorSide.EAS_Defence && Mode.IsPVE)
            CalculateTurn();
        else if (!IsDead)
            SetState(EActorState.EAS_Sleep);
    }

    protected override void Heal(HPChange change)
    {
        base.Heal(change);
        RefreshHP();
    }

    protected override void Damage(HPChange change)
    {
        base.Damage(change);
        Looks.Damage(change);
        if (NGlobal.BFTurnState.BFTState == EBFTState.EBFTS_Attack)
            View.AddCombo(change.Amount);
        // This may set the state to dead, so it comes before the choice between the two hit
        // animations.
        RefreshHP();
        Looks.Animate(IsDead ? EAnimState.EAS_DeadHit : EAnimState.EAS_Hit);
    }

    private Growths ScaledBy(NActor from, Growths own)
    {
        if (from is NActorHero { OwnedCardInfo: { } card })
        {
            // Only the Default of each figure is scaled: with a card value of 1.2 and an offset of
            // 0.3, a default of 100 becomes 150.
            return own with
            {
                HP = own.HP with { Default = own.HP.Default * Whole(card.Blood, card.BloodOffset) },
                PAttack = own.PAttack with { Default = own.PAttack.Default * Whole(card.PhysicalAttack, card.PhysicalAttackOffset) },
                MAttack = own.MAttack with { Default = own.MAttack.Default * Whole(card.MagicAttack, card.MagicAttackOffset) },
                PDefence = own.PDefence with { Default = own.PDefence.Default * Whole(card.PhysicalDefence, card.PhysicalDefenceOffset) },
                MDefence = own.MDefence with { Default = own.MDefence.Default * Whole(card.MagicDefence, card.MagicDefenceOffset) },
            };
        }

        // A summon called by a summon takes the monster at the start of the chain. Where no
        // monster stands there, as with a hero's summons, the row's own figures hold unchanged.
        FromMonsterActor = from switch
        {
            NActorMonster monster => monster.MonsterInfo,
            NActorSummon summon => summon.FromMonsterActor,
            _ => null,
        };
        if (FromMonsterActor is null)
            return own;

        var theirs = Growths.Of(FromMonsterActor);
        return own with
        {
            HP = own.HP * theirs.HP,
            PAttack = own.PAttack * theirs.PAttack,
            MAttack = own.MAttack * theirs.MAttack,
            PDefence = own.PDefence * theirs.PDefence,
            MDefence = own.MDefence * theirs.MDefence,
        };
    }

    private static FP Whole(float own, float bonus) => FP.FromFloat(own) + FP.FromFloat(bonus);
}
