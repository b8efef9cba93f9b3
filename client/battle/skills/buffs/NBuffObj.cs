/*
 * Holds the life of a buff, from its turns to the run that takes it back. SubTurnCount counts the
 * turns down and TurnReset clears Spell for the next one. CalculateBuff does the work: Apply picks
 * the effect by kind and leaves attributes to Modify and the rest to Act, and the credits and
 * counter-effects follow. The totals are shared by the buffs of a pass, so each buff measures its
 * own part as a difference. When no turns are left, a reverting kind runs once more with Revert
 * set.
 */
using static Client.Config.EBuffType;

namespace Client.Battle;

/// <summary>One buff on one unit, with its numbers, its turns and what it has changed so far.</summary>
public sealed partial class NBuffObj
{
    private readonly NSkillAssemble? _skill;
    /// <summary>
    /// Runs left until FireWhen may fire again.
    /// </summary>
    private int _interval;

    /// <summary>What it has applied, to be taken back when it ends.</summary>
    private FP _applied;
    /// <summary>
    /// Unlike Spell, this is not cleared by TurnReset. Once and ChangeFactor rely on it to apply a
    /// change a single time, however many turns the buff lasts.
    /// </summary>
    private bool _hasRun;

    public NBuffObj(NActor pFrom, NActor pTo, NBuffInfo row, int iFSkillID, TSVector vPos)
    {
        From = pFrom;
        To = pTo;
        Row = row;
        Pos = vPos;
        // Fixed at creation, so a later change of the source's level doesn't reach a buff that is
        // already running.
        V3 = row.Param3For(pFrom.GetAvatarLevel());
        _skill = iFSkillID == 0 ? null : pFrom.SkillAssemble(iFSkillID);
        SkillLevel = _skill?.Level ?? 0;

        // The side of the source decides, not that of the bearer.
        TurnCount = pFrom.ActorSide == EActorSide.EAS_Defence ? row.DefendTurnCount : row.AttackTurnCount;
        // Whole-number division: 5 turns become 2, and 1 becomes 0, which makes the first run the
        // last one too.
        if (row.BIgnoreActorSide && Mode.IsPVE)
            TurnCount /= 2;
        DelayTurnCount = row.DelayTurnCount;
    }

    public NActor From { get; }
    public NActor To { get; }
    public NBuffInfo Row { get; }
    public TSVector Pos { get; }

    /// <summary>What shows it on its bearer.</summary>
    public NBuff? Buff { get; set; }

    public int BuffID => Row.ID;
    public EBuffType BuffType => Row.Type;
    public bool BIgnoreActorSide => Row.BIgnoreActorSide;
    public int SkillLevel { get; }
    public int TurnCount { get; private set; }
    public int DelayTurnCount { get; private set; }

    /// <summary>Whether it has done its work in this turn.</summary>
    public bool Spell { get; private set; }
    public bool End { get; private set; }

    /// <summary>The present run undoes it.</summary>
    private bool Revert { get; set; }

    public FP V1 => Row.Param1;
    public FP V2 => Row.Param2;
    public FP V3 { get; }

    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;
    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    public void SubTurnCount()
    {
        // The delay is used up first: with a delay of 2 and 3 turns, the third call is the first
        // to lower TurnCount. The count stops at -1.
        if (DelayTurnCount > 0)
            DelayTurnCount--;
        else if (TurnCount >= 0)
            TurnCount--;
    }

    public void TurnReset() => Spell = false;

    /// <summary>Takes back what it has done, before its time.</summary>
    public void Undo(ref BuffTotals totals)
    {
        // End is set beforehand so that CalculateBuff doesn't revert a second time. Call this only
        // on a buff that hasn't ended: _applied is not cleared, and another revert would take it
        // off again. Damage and healing don't look at Revert and would simply be done once more.
        Revert = End = true;
        CalculateBuff(ref totals, weak: false);
    }

    /// <summary>Adds to the totals what the buff does in this turn, or acts on the field directly.</summary>
    public void CalculateBuff(ref BuffTotals totals, bool weak)
    {
        // If the pass stands at 300 before and 420 after, 120 belong to this buff. Credit, Bounce
        // and Recover work with that part alone.
        var damageBefore = totals.Damage;
        var cureBefore = totals.Cure;
        totals.BuffType = BuffType;
        Apply(ref totals);
        if (Mode.Rules.HaveShenShou && BuffType.HasElement())
            CalculateAttributeDamage(ref totals);
        Credit(totals.Damage - damageBefore, totals.Cure - cureBefore);
        // This must come after Apply, because Once would otherwise take the first run for a later
        // one and change nothing.
        Spell = _hasRun = true;

        if (totals.Damage > damageBefore)
        {
            Bounce(totals.Damage - damageBefore);
            Recover(totals.Damage - damageBefore, weak);
        }

        if (totals.Cure > cureBefore)
            ModifyHeal(ref totals, cureBefore);

        // End also stops the recursion below, whose inner call finds TurnCount at 0 or less again.
        // It must therefore be set before that call.
        if (TurnCount > 0 || End)
            return;

        End = true;
        Revert = BuffType.IsReverting();
        if (Revert)
            CalculateBuff(ref totals, weak: false);
    }

    private void Apply(ref BuffTotals totals)
    {
        switch (BuffType)
        {
            // The variants are reported as their base kind, so whoever reads BuffType from the
            // totals sees a single physical kind.
            case EBT_PDamage or EBT_PDamage1 or EBT_PDamage2 or EBT_PDamage3:
                totals.Damage += CalcPDamage(ref totals) * TalentRatio();
                totals.BuffType = EBT_PDamage;
                break;
            case EBT_MDamage or EBT_MDamage1 or EBT_MDamage2 or EBT_MDamage3:
                totals.Damage += CalcMDamage(ref totals) * TalentRatio();
                totals.BuffType = EBT_MDamage;
                break;
            case EBT_IDamage:
                totals.Damage += CalcIDamage(ref totals) * TalentRatio();
                break;
            case EBT_NPDamage or EBT_NPDamageAdd:
                totals.Damage += CalcNDamage(From.PAttack) * TalentRatio();
                break;
            case EBT_NMDamage or EBT_NMDamageAdd:
                totals.Damage += CalcNDamage(From.MAttack) * TalentRatio();
                break;
            // The next three take V3 of the full, the present and the lost health. With 1000 in
            // full, 400 left and V3 at 0.1, they do 100, 40 and 60.
            case EBT_MLDamage:
                totals.Damage += V3 * HealthOf(To).Most;
                break;
            case EBT_NLDamage:
                totals.Damage += V3 * HealthOf(To).Now;
                break;
            case EBT_LLDamage:
                totals.Damage += V3 * (HealthOf(To).Most - HealthOf(To).Now);
                break;
            case EBT_AncientMDamage1 or EBT_AncientFireNMDamage1 or EBT_AncientPoisonNMDamage1:
                CalcTerrainDamage(ref totals, To.MDefence);
                break;
            case EBT_AncientPDamage1 or EBT_AncientBloodNPDamage1:
                CalcTerrainDamage(ref totals, To.PDefence);
                break;
            case EBT_Heal:
                totals.Cure += V1 + V2 * SkillLevel + V3 * From.MAttack;
                break;
            // The amount comes from the whole side of the bearer: units with 1000 and 500 and V1
            // at 0.1 make 150.
            case EBT_FastHeal:
                foreach (var actor in Phase.ActorGroup.ListOf(To.ActorSide))
                    totals.Cure += actor.OrigHP * V1;
                break;
            case EBT_FastDamage when Phase.ActorGroup.DefenceList.Contains(To):
                totals.Damage += To.OrigHP * V1;
                break;
            case EBT_GlobalHeal:
                // Each unit gets its part of what the attack side has lost. With 600 missing, 3
                // units and V1 at 0.5, that is 100, plus the RecoverHP of From. Math.Max guards
                // against an empty list.
                totals.Cure += (Phase.SumAttackHP - Phase.CurAttackHP) / Math.Max(1, Phase.ActorGroup.AttackList.Count) * V1 + From.RecoverHP;
                break;
            case EBT_CD:
                FeedBeast();
                totals.SkillCD += V1 * From.RecoverCD + V2;
                break;
            case EBT_CD2:
                totals.SkillCD += V1 * From.RecoverCD + V2;
                break;
            case EBT_ModifyPOff:
                ChangeFactor(ref totals.POff, ref totals.PShields);
                break;
            case EBT_ModifyMOff:
                ChangeFactor(ref totals.MOff, ref totals.MShields);
                break;
            // Modify must be asked first, as its answer tells whether the kind was an attribute
            // change; only the others go on to Act.
            default:
                if (!Modify(ref totals))
                    Act();
                break;
        }
    }
}
