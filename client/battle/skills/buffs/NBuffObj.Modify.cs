using static Client.Config.EBuffType;

namespace Client.Battle;

public sealed partial class NBuffObj
{
    /// <summary>The attribute that a kind of buff adds to, if it is one that does.</summary>
    private static BattleAttribute? Modified(EBuffType kind) => kind switch
    {
        EBT_ModifyPAttackAdd or EBT_ModifyPAttackAdd2 or EBT_ModifyPAttack => BattleAttribute.PAttack,
        EBT_ModifyMAttackAdd or EBT_ModifyMAttackAdd2 or EBT_ModifyMAttack => BattleAttribute.MAttack,
        EBT_ModifyPDefenceAdd or EBT_ModifyPDefenceAdd2 or EBT_ModifyPDefence => BattleAttribute.PDefence,
        EBT_ModifyMDefenceAdd or EBT_ModifyMDefenceAdd2 or EBT_ModifyMDefence => BattleAttribute.MDefence,
        EBT_ModifyPCrit => BattleAttribute.PCrit,
        EBT_ModifyMCrit => BattleAttribute.MCrit,
        EBT_ModifyPPenetration => BattleAttribute.PPenetration,
        EBT_ModifyMPenetration => BattleAttribute.MPenetration,
        EBT_ModifyPLeech => BattleAttribute.PLeech,
        EBT_ModifyMLeech => BattleAttribute.MLeech,
        EBT_ModifyStatusHit => BattleAttribute.StatusHit,
        EBT_ModifyStatusResistance => BattleAttribute.StatusResistance,
        _ => null,
    };

    /// <summary>What such a buff takes a share of: its caster's own strength.</summary>
    private static FP Bias(NActor from, BattleAttribute what) => what switch
    {
        BattleAttribute.PDefence => from.OrigPDefence,
        BattleAttribute.MDefence => from.OrigMDefence,
        BattleAttribute.StatusHit => from.StatusHit,
        BattleAttribute.StatusResistance => from.StatusResistance,
        BattleAttribute.MAttack or BattleAttribute.MCrit or BattleAttribute.MPenetration or BattleAttribute.MLeech => from.MAttack,
        _ => from.PAttack,
    };

    /// <summary>Changes an attribute if this is a kind that does.</summary>
    private bool Modify(ref BuffTotals totals)
    {
        if (BuffType is >= EBT_ELBModifyPAttack and <= EBT_ELBModifyMAttackAdd)
        {
            ModifyByLoss(ref totals);
            return true;
        }

        if (BuffType is EBT_ModifySpeedAdd or EBT_ModifySpeed or EBT_ModifySpeed2 or EBT_AncientModifySpeed1)
        {
            totals.Attributes[BattleAttribute.Speed] += Once(To.Speed * V1);
            return true;
        }

        if (Modified(BuffType) is not { } what)
            return false;

        totals.Attributes[what] += Once(V1 + V2 * SkillLevel + V3 * Bias(From, what));
        return true;
    }

    /// <summary>A change that its first run makes and its last one takes back.</summary>
    private FP Once(FP change)
    {
        if (Revert)
            return -_applied;
        if (_hasRun)
            return FP.Zero;

        _applied = change;
        return change;
    }

    /// <summary>The same for the share of damage taken, as a factor.</summary>
    private void ChangeFactor(ref FP factor, ref int shields)
    {
        // It was applied already, or ends before it ever was.
        if (Revert != _hasRun)
            return;

        if (!Revert)
            _applied = 1 - V1;
        if (_applied.Raw == 0)
            shields += Revert ? -1 : 1;
        else
            factor = Revert ? factor / _applied : factor * _applied;
    }

    /// <summary>Attack that grows with the health its side has lost, weighed anew in every turn.</summary>
    private void ModifyByLoss(ref BuffTotals totals)
    {
        var what = BuffType is EBT_ELBModifyMAttack or EBT_ELBModifyMAttackAdd ? BattleAttribute.MAttack : BattleAttribute.PAttack;
        if (Revert)
        {
            totals.Attributes[what] -= _applied;
            return;
        }

        if (Spell)
            return;

        // Last turn's bonus comes off at once, or the next such buff of this pass would take its share of it.
        var before = _applied;
        if (before.Raw != 0)
            To.ChangeAttribute(what, -before);
        var attack = To[what];
        _applied = FP.Zero;
        var lost = 1 - HealthLeft(To);
        if (BuffType is EBT_ELBModifyPAttack or EBT_ELBModifyMAttack)
        {
            if (lost > V1)
                _applied = V3 * attack;
        }
        else if (V1 > 0)
        {
            for (; lost - V1 >= -NConstValue.Epsilon; lost -= V1)
                _applied += V3 * attack;
        }

        totals.Attributes[what] += _applied;
        ShowLossBonus(before);
    }

    /// <summary>The live effect lasts as long as the bonus; the cue tells of its beginning, or of each step that it grows by.</summary>
    private void ShowLossBonus(FP before)
    {
        bool live = _applied > NConstValue.Epsilon, begins = live && before <= NConstValue.Epsilon;
        if (begins)
            Buff?.Cue("OnELBLive");
        else if (!live)
            Buff?.EndCue("OnELBLive");
        if (BuffType is EBT_ELBModifyPAttack or EBT_ELBModifyMAttack ? begins : _applied > before + 1)
            Buff?.Cue("OnELBUI");
    }

    private void FeedBeast()
    {
        var group = Phase.ActorGroup;
        var beast = To.ActorSide switch
        {
            EActorSide.EAS_Attack => group.ShenShou,
            EActorSide.EAS_Defence => group.EnemyShenShou,
            _ => null,
        };
        beast?.ChangeAnger(To, Row);
    }
}
