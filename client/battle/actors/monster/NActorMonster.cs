/*
 * Carries a monster through a fight. InitInfo reads its rows, InitMonster fits it to its place in
 * the phase, and Appear runs WaitAppear, which leads to StateBorn, the battle cries and sleep.
 * Damage caps a loss, RefreshHP decides on death, and a survivor may answer with the skills tied
 * to its health; StateHit counts touches for the skills tied to those. InitMonster multiplies the
 * health it finds, so the attributes must be set before it runs.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>A unit that a phase puts up against the heroes. All it does follows from its tables.</summary>
public abstract partial class NActorMonster : NActor
{
    /// <summary>
    /// Moves completed so far. It picks the next entry of MovePositions and tells CanMovePos when
    /// an ordered list is used up.
    /// </summary>
    private int _moves;

    public override EActorType Type => EActorType.EAT_Monster;

    public NInstanceMonster SysMonsterInfo { get; private set; } = null!;
    public NSysMonster MonsterInfo { get; private set; } = null!;
    protected NMonsterInfo Row => (NMonsterInfo)ActorInfo;
    protected NMapInfo? Map { get; private set; }

    /// <summary>Puts the monster into its place of the phase.</summary>
    public void InitMonster(NInstanceMonster pSysMonsterInfo, string instanceID)
    {
        SysMonsterInfo = pSysMonsterInfo;
        InstanceID = instanceID;
        SizeType = pSysMonsterInfo.SizeType;
        OrigQuat = pSysMonsterInfo.OrigQuat;
        Looks.Face(RestDir);
        foreach (var (_, slot) in SADict)
            slot.SubWaitCount(pSysMonsterInfo.SubWaitCount);

        // OrigHP keeps the scaled health as the full mark, and only HP takes what is carried over.
        // From 1000 with a ratio of 1.5, OrigHP is 1500; a carried 0.4 then gives HP 600, a
        // carried 800 gives HP 800.
        HP = OrigHP = HP * pSysMonsterInfo.HPRatio;

        // A mode that carries health over gives either a share or, above one, the health itself.
        var carried = Mode.GetHPRatio(this);
        HP = carried > 1 ? carried : HP * carried;

        Looks.Scale(pSysMonsterInfo.Scale);
        switch (Physx)
        {
            case NPhysxCircle circle:
                circle.Radius = BodyRadius = pSysMonsterInfo.Radius;
                break;
            case NPhysxRect rect:
                rect.Side = BodySide = pSysMonsterInfo.Side;
                break;
        }

        Physx?.RotateTo(OrigQuat);
        AttributeType = pSysMonsterInfo.MonsterAttribute;
        AttributeDamageOffset = FP.FromFloat(0.2f);
    }

    public override IEnumerator Appear()
    {
        // The phase counts the monster only after WaitAppear has run to its end, so an override
        // must finish.
        yield return WaitAppear();
        Phase.DefenceAppearCount++;
    }

    /// <summary>Takes the place of a monster that turned into this one.</summary>
    public IEnumerator AppearChangeMonster(NActorMonster old)
    {
        Node.PlaceAt(old.Place);
        // The old monster stays until this one has appeared, and the turn is calculated only once
        // it has left.
        yield return WaitAppear();
        old.Leave();
        NGlobal.BFTurnState.CalculateTurn(this);
    }

    public bool CanMovePos()
    {
        int places = Row.MovePositions?.Length ?? 0;
        // With three positions, an ordered list allows moves 0 to 2 and then stops; a loop needs
        // just one position to go on.
        return !Stun && !Frozen && Row.MovePosType switch
        {
            EMovePosType.EMPT_Order => _moves < places,
            EMovePosType.EMPT_Loop => places > 0,
            _ => false,
        };
    }

    /// <summary>Goes under and comes up elsewhere.</summary>
    public IEnumerator MovePos(FP fWaitTime)
    {
        yield return fWaitTime;
        // It may have died during the wait.
        if (IsDead)
            yield break;

        Looks.PlayEffect("OnDie");
        MovePosSetVisible(false);
        // The entry is a step from the present place, not a spot on the field. With three entries
        // the fourth move (_moves is 3) takes index 0 again. An empty list would throw here, so
        // CanMovePos must be asked first.
        var by = Row.MovePositions![_moves % Row.MovePositions.Length];
        NITween.MoveTo(Node, Place + by.ToVector(), FP.Zero);
        yield return Parameters.MovePosTime;
        MovePosSetVisible(true);
        Looks.Animate(EAnimState.EAS_Idle, force: true);
        Looks.PlayEffect("OnBorn");
        _moves++;
    }

    public override void Reset()
    {
        base.Reset();
        SetVisible(true);
        Looks.Health(1);
    }

    public override void Dead()
    {
        base.Dead();
        if (!Mode.Kind.IsAncient)
        {
            Looks.PlayEffect("OnDie");
            Looks.PlayAudio("OnDie");
        }

        // In the final boss phase, a death with no boss left standing drops no anger.
        bool bossStands = Phase.ActiveBoss.Exists(static boss => boss.Alive() && boss.CurState != EActorState.EAS_Dead);
        if (!bossStands && Phase.CurPhaseType == EPhaseType.EPT_BossFinal)
            return;

        var sparks = Parameters.SizeDropAngers;
        // The size picks the entry, held within the list: with two entries, size 1 takes the first
        // and size 3 the last.
        int count = sparks.Length == 0 ? 0 : sparks[Math.Clamp((int)SizeType - 1, 0, sparks.Length - 1)];
        for (int i = 0; i < count; i++)
            DropAnger(AngerType.NoShenShou);
    }

    public override void RefreshHP()
    {
        // Health below 1 counts as none, so a leftover fraction shows an empty bar and leads to
        // death.
        Looks.Health(HP < 1 ? FP.Zero : HP / OrigHP);
        if (HP < 1 && CurState != EActorState.EAS_Dead)
            SetState(EActorState.EAS_Dead);
    }

    protected override void InitInfo()
    {
        base.InitInfo();
        MonsterInfo = NGlobal.SysMonsterList[ActorInfo.ID]
            ?? throw new InvalidDataException($"DataMonster has no row {ActorInfo.ID}.");
        Level = Star = Quality = 0;
        Map = NGlobal.MapInfoList[Mode.Rules.LevelID];
        if (Map is null)
        {
            // Without a map row the monster keeps level, star and quality 0 and skips
            // InitMonsterInfo; the empty _thresholdsPassed then keeps UseHPPercentSkill from
            // firing.
            Log.Error($"Can not find {Mode.Rules.LevelID} in NGlobal.MapInfoList");
            return;
        }

        _thresholdsPassed = new bool[Row.HPPercentSkillIDs?.Length ?? 0];
        Level = Map.monsterRank;
        Star = Map.monsterStar;
        Quality = Map.monsterQuality;
        InitMonsterInfo();
    }

    protected virtual void InitMonsterInfo() => SecondaryAttr(Growths.Of(MonsterInfo), MonsterInfo.GoldProb);

    protected override void InitMoveInfo()
    {
        base.InitMoveInfo();
        MoveType = EMoveType.EMT_Static;
    }

    protected virtual IEnumerator WaitAppear()
    {
        yield return Parameters.BossAppearTime;
        Looks.Animate(EAnimState.EAS_Spawn);
        AppearSoon();
        SetState(EActorState.EAS_Born);
        yield return Parameters.BossDropTime;
        Looks.PlayEffect("OnLand");
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        Looks.Health(HP / OrigHP);
        // The cries go off before the monster falls asleep and don't pass through CanUseSkill.
        foreach (int cry in Row.BattlecrySkillIDs ?? [])
            FireNow(cry);
        SetState(EActorState.EAS_Sleep);
    }

    protected override void StateHit(NIntent? nParams)
    {
        // Counted before UseHitCountSkill reads it, so a HitCount of 3 fires on touches 3, 6 and
        // 9.
        _hits++;
        if (HP <= 0)
        {
            if (CurState == EActorState.EAS_Dead)
                DeadAnim();
            return;
        }

        if (nParams?.Value<bool>("BlowAway") == true && Parameters.BlowAwayDistances is { Length: > 0 } distances)
        {
            // Sizes beyond the list use its last distance: with three entries, size 5 takes index
            // 2.
            var far = distances[Math.Min((int)SizeType, distances.Length - 1)];
            Looks.BlowAway(nParams.Value<TSVector2>("HitDir") * far, Parameters.BlowAwayTime);
        }

        UseHitCountSkill();
        if (!IsDead)
            CurState = EActorState.EAS_Sleep;
    }

    protected override void StateDead(NIntent? nParams)
    {
        base.StateDead(nParams);
        if (!Mode.Kind.IsAncient)
            DropTreasure();
        NGlobal.BFTurnState.CalculateTurn(this);
    }

    protected virtual void DropTreasure()
    {
        // One chest for each item, not for each kind: amounts of 2 and 1 give three chests.
        int chests = SysMonsterInfo.DefenceDrop?.DropDict.Values.Sum() ?? 0;
        View.isdrop = chests > 0;
        for (int i = 0; i < chests; i++)
            View.DropTreasure(this, bRealDrop: true);
    }

    protected override void Heal(HPChange change)
    {
        base.Heal(change);
        Looks.Heal(change.Amount);
        RefreshHP();
    }

    protected override void Damage(HPChange change)
    {
        // Losses are negative, so with a MaxDamage of 500 a change of -800 becomes -500. Zero
        // means no cap.
        if (MonsterInfo.MaxDamage > 0 && change.Amount < -MonsterInfo.MaxDamage)
            change = change with { Amount = -MonsterInfo.MaxDamage };
        base.Damage(change);
        Looks.Damage(change);
        if (NGlobal.BFTurnState.BFTState == EBFTState.EBFTS_Attack)
            View.AddCombo(change.Amount);
        RefreshHP();
        // RefreshHP may just have killed it, so this check must follow. A killing blow adds to the
        // combo but not to BearDamage, and sets off no health skill.
        if (IsDead)
        {
            Looks.Animate(EAnimState.EAS_DeadHit, force: true);
            return;
        }

        BearDamage += TSMath.Abs(change.Amount);
        Looks.Animate(EAnimState.EAS_Hit, force: true);
        UseHPPercentSkill();
    }

    protected virtual void DeadAnim() { }

    protected virtual void MovePosSetVisible(bool flag) => SetVisible(flag);
}
