/*
 * Runs a boss through its setup, its turns and its health. InitInfo enters it in Phase.ActiveBoss,
 * where partners find each other. RefreshHP judges each new health value and picks false death, if
 * the map allows revival and a partner stands, or death. On a later turn a partner's CanSkill
 * raises the fallen one instead of using its own skills. Damage strengthens hits on weak points,
 * which ResetTurn places anew.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>The monster that a phase is about: soft sides, several bars of health, and partners that raise it again.</summary>
public sealed partial class NActorBoss : NActorMonster
{
    /// <summary>
    /// Damage of these kinds gets no weak-point bonus, even if the change is marked as weak.
    /// </summary>
    private static readonly EBuffType[] NoSoftSide = [EBuffType.EBT_MLDamage, EBuffType.EBT_NLDamage, EBuffType.EBT_LLDamage];
    private static readonly FP AliveSkillDelay = FP.Half;

    /// <summary>
    /// Both lists stay empty unless InitSkill finds entries, so they can be run or counted without
    /// a null check.
    /// </summary>
    private IReadOnlyList<NFSkill?> _rebornSkills = [];
    private IReadOnlyList<NFSkill?> _aliveSkills = [];

    /// <summary>Its fall is still being watched; the next report of a finished action waits for it.</summary>
    public bool FalseDeadNeedWait { get; set; }

    public NBossWeakPoint WeakPoint { get; } = new();

    public IReadOnlyList<int> SkillsCD => CurCDs;

    private bool Revives => Map?.Boss_Revive_Skill == 1;
    /// <summary>
    /// Evaluated anew at each use, so it follows deaths and revivals. Fallen partners can be among
    /// them; PartnerStands leaves those out.
    /// </summary>
    private IEnumerable<NActorBoss> Partners => Phase.ActiveBoss.Where(other => other != this && other.Alive());
    private bool PartnerStands => Partners.Any(static other => !other.IsDead);

    public override void ResetTurn()
    {
        base.ResetTurn();
        // The turn count and the place go into the weak points, so they are worked out and drawn
        // again each turn.
        WeakPoint.TurnReset(Phase.TurnCount, FieldPlace, Radius);
        Looks.WeakPoints(WeakPoint, true);
    }

    /// <summary>Shows where it is soft. One that has fallen shows nothing.</summary>
    public void ShowWeakCircle(bool bShow)
    {
        if (this.Alive() && !IsDead)
            Looks.WeakPoints(WeakPoint, bShow);
    }

    /// <summary>
    /// More than a question: it redraws the skills and may raise a partner, so an extra call can
    /// have effects.
    /// </summary>
    public override bool CanSkill()
    {
        bool ready = base.CanSkill();
        View.BossSkills(this);
        if (!ready)
            return false;

        // Looks for a fallen partner only when a skill of its own is ready, so raising costs that
        // chance.
        if (Partners.FirstOrDefault(static other => other.CurState == EActorState.EAS_FalseDead) is not { } fallen)
            return true;

        // Raising a partner takes the place of its own skills.
        fallen.BossReborn();
        if (_aliveSkills.Count > 0)
            ActionFSkillNow(_aliveSkills, needEnd: true);
        return false;
    }

    public override void RefreshHP()
    {
        View.BossHealth();
        // Less than 1 counts as nothing left: 0.6 shows an empty bar and goes on to the fall
        // below.
        Looks.Health(HP < 1 ? FP.Zero : HP / OrigHP);
        if (HP >= 1 || CurState == EActorState.EAS_Dead)
            return;

        if (!Revives)
        {
            SetState(EActorState.EAS_Dead);
            return;
        }

        // Another refresh during the false death must not start a second timer.
        if (CurState == EActorState.EAS_FalseDead)
            return;

        if (PartnerStands)
        {
            SetState(EActorState.EAS_FalseDead);
            // The flag holds back the next report until the timer clears it; only then does
            // CalculateTurn go on.
            FalseDeadNeedWait = true;
            Clock.StartCoroutine(Parameters.WaitBossDeadTime, () =>
            {
                FalseDeadNeedWait = false;
                CalculateTurn();
            });
        }
        else
        {
            SetState(EActorState.EAS_Dead);
        }
    }

    public void SyncGuildBossHp(double hp)
    {
        // Measured before HP is overwritten. A gap under 1, such as 250.4 against 250, is rounding
        // and shows no hit.
        bool small = Math.Abs(HP.AsDouble() - hp) < 1;
        HP = FP.FromDouble(hp);
        // HP was set directly, so this call has to update the bars and decide whether the boss
        // falls.
        RefreshHP();
        if (IsDead)
        {
            Looks.Animate(EAnimState.EAS_DeadHit, force: true);
            View.ChangeStageState(EStageState.ESS_None);
            Clock.StartCoroutine(3, static () => NGlobal.MBattleField.QuitLevelNow(EBattleRes.EBR_Win));
        }
        else if (!small)
        {
            Looks.Animate(EAnimState.EAS_Hit, force: true);
        }
    }

    protected override void InitInfo()
    {
        base.InitInfo();
        // From here on the other bosses see it as a partner.
        Phase.ActiveBoss.Add(this);
        WeakPoint.Init(Map?.BossWeak);
        if (Map?.BossWeak is null)
            Log.Warning($"{ActorInfo.ElementName} has no boss weak!");
    }

    protected override void InitMonsterInfo()
    {
        // The rank comes from the map, which must exist, and is set before the base reads the
        // monster's data.
        Level = Map!.bossRank;
        base.InitMonsterInfo();
    }

    protected override void InitSkill()
    {
        // A wait too long to run out in practice: these skills are started directly through
        // ActionFSkillNow.
        const int never = 999999;
        base.InitSkill();
        int rank = Map?.monsterRank ?? 0;
        if (Row.RebornSkillIDs is { } reborn)
            _rebornSkills = new NSkillAssemble(this, reborn, never, rank).FSkills;
        // A first entry of 0 means that the map gives no alive skills.
        if (Map?.Boss_Alive_Buff is { Length: > 0 } alive && alive[0] != 0)
            _aliveSkills = new NSkillAssemble(this, alive, never, rank).FSkills;
    }

    protected override IEnumerator WaitAppear()
    {
        yield return base.WaitAppear();
        Looks.PlayEffect("OnBoss");
        Looks.EnhanceUIForever();
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        // The alive skills start shortly after birth and don't end a turn, hence needEnd: false.
        if (_aliveSkills.Count > 0)
            Clock.StartCoroutine(AliveSkillDelay, () => ActionFSkillNow(_aliveSkills, needEnd: false));
        View.ChangeStageState(EStageState.ESS_BossUI);
    }

    protected override void Damage(HPChange change)
    {
        if (change.Weak && !NoSoftSide.Contains(change.BuffType))
        {
            foreach (var point in WeakPoint.Struck)
                Looks.PlayEffectAt("OnWeak", point.ToVector());
            // Works on a copy of the change: with a factor of 1.5, -200 becomes -300, shown as a
            // weakness hit.
            change = change with { Amount = change.Amount * Parameters.BossWeakDamage, NumType = ENumType.ENT_Weakness };
        }

        base.Damage(change);
        // Reported after the base has applied the damage, so the mode sees the new health.
        Mode.BossHurt(this);
    }

    protected override void WaitFSkillEnd()
    {
        base.WaitFSkillEnd();
        View.StopSkill();
    }

    protected override void MovePosSetVisible(bool flag)
    {
        base.MovePosSetVisible(flag);
        // The weak points vanish and return together with the boss.
        ShowWeakCircle(flag);
    }

    protected override void DropTreasure()
    {
        // Treasure falls only in the final phase, as a boss beaten in the warm-up merely escapes.
        if (Phase.CurPhaseType == EPhaseType.EPT_BossFinal)
            base.DropTreasure();
    }
}
