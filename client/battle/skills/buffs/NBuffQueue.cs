using System.Globalization;
using static Client.Config.EBuffType;

namespace Client.Battle;

/// <summary>
/// The buffs of one unit. It decides whether a new one takes hold, runs them together once a turn, tells the unit
/// what they add up to, and undoes what ends.
/// </summary>
public sealed class NBuffQueue(NActor owner)
{
    private const int FirstBeast = 180000, LastBeast = 189999;

    /// <summary>Counted on top of both levels, so that those of beginners don't decide everything.</summary>
    private const int LevelsForAll = 15;

    private bool _bound = true;

    public List<NBuffObj> BuffObjList { get; private set; } = [];

    /// <summary>The unit is gone and hears nothing more.</summary>
    public void Unbind() => _bound = false;

    public NBuffObj? GetExistBuff(EBuffType kind)
    {
        foreach (var buff in BuffObjList)
        {
            if (buff.BuffType == kind)
                return buff;
        }

        return null;
    }

    public List<NBuffObj> GetExistBuffs(EBuffType kind) => BuffObjList.FindAll(buff => buff.BuffType == kind);

    /// <summary>Takes a buff in, or refuses it. The caller then runs the buffs.</summary>
    public NBuffObj? Add(NActor pFrom, NBuffInfo row, int iFSkillID, TSVector vPos)
    {
        if (row.Type.HasOdds() && !IsAddByOdd(pFrom, row, iFSkillID))
            return null;
        if (row.Param7.Length > 0 && !CarriesGroup(row.Param7) || row.Param8.Length > 0 && CarriesGroup(row.Param8) || IsExceedMAX(row))
            return null;

        var leaving = new List<NBuffObj>();
        foreach (var buff in BuffObjList)
        {
            if (Blocks(buff, row))
            {
                if (buff.BuffType.IsImmunity())
                    buff.Buff?.Cue("OnImmune");
                return null;
            }

            if (Shields(buff, row))
                return null;
            if (Cleanses(row, buff))
                leaving.Add(buff);
        }

        foreach (var buff in BuffObjList)
        {
            if (row.Type.IsReplacing() && buff.BuffType == row.Type && buff.From == pFrom && !leaving.Contains(buff))
                leaving.Add(buff);
        }

        for (int i = leaving.Count - 1; i >= 0; i--)
            RevertBuff(leaving[i]);

        var added = new NBuffObj(pFrom, owner, row, iFSkillID, vPos);
        BuffObjList = [.. BuffObjList, added];
        return added;
    }

    /// <summary>Whether nothing here keeps a buff away that lies on the field.</summary>
    public bool IsRingByImmune(NBuffInfo row)
    {
        // Every aim asks this, so there is no lambda here.
        foreach (var buff in BuffObjList)
        {
            if (Blocks(buff, row))
                return false;
        }

        return true;
    }

    /// <summary>Runs every buff that hasn't run in this turn, and lets go of those that have ended.</summary>
    /// <param name="weak">A soft side of a boss was struck.</param>
    public void DoBuff(bool weak)
    {
        if (BuffObjList.Count == 0)
            return;

        var totals = new BuffTotals();
        // A buff may bring others, which have their turn in the same pass.
        for (int i = 0; i < BuffObjList.Count; i++)
        {
            var buff = BuffObjList[i];
            if (!buff.Spell && buff.DelayTurnCount < 1)
                buff.CalculateBuff(ref totals, weak);
        }

        totals.Cure = TSMath.Max(totals.Cure, FP.Zero);
        Tell(totals, weak);
        var ended = BuffObjList.FindAll(static b => b.End);
        for (int i = ended.Count - 1; i >= 0; i--)
            Take(ended[i]);
    }

    /// <summary>A turn has passed for the buffs of a side, or for all.</summary>
    public void SubTurnCount(EActorSide eActorSide, bool bIgnoreActorSide)
    {
        foreach (var buff in BuffObjList)
        {
            if (Concerns(buff, eActorSide, bIgnoreActorSide))
                buff.SubTurnCount();
        }
    }

    public void TurnBuff(EActorSide eActorSide, bool bIgnoreActorSide)
    {
        if (!BuffObjList.Exists(buff => Concerns(buff, eActorSide, bIgnoreActorSide)))
            return;

        foreach (var buff in BuffObjList)
            buff.TurnReset();
        DoBuff(weak: false);
    }

    /// <summary>Ends the buffs of a row before their time.</summary>
    public void End(NBuffInfo row)
    {
        foreach (var buff in BuffObjList.FindAll(buff => buff.Row == row))
            RevertBuff(buff);
    }

    /// <summary>Ends all buffs without undoing them.</summary>
    /// <param name="bNewAction">Their ends may set off further skills.</param>
    public void Clear(bool bNewAction = true)
    {
        var buffs = BuffObjList;
        BuffObjList = [];
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].Buff?.BuffEnd(bNewAction);
    }

    private static bool Concerns(NBuffObj buff, EActorSide side, bool all) =>
        all || buff.BIgnoreActorSide || buff.From.ActorSide == side;

    private void Take(NBuffObj buff)
    {
        buff.Buff?.BuffEnd();
        BuffObjList = BuffObjList.FindAll(b => b != buff);
    }

    private void RevertBuff(NBuffObj buff)
    {
        Take(buff);
        var totals = new BuffTotals();
        buff.Undo(ref totals);
        Tell(totals, weak: false);
    }

    /// <summary>Hands the unit what its buffs add up to; what is next to nothing is dropped, factors never are.</summary>
    private void Tell(in BuffTotals totals, bool weak)
    {
        if (!_bound)
            return;

        if (Counts(totals.Damage))
        {
            owner.ChangeHP(new(-totals.Damage, totals.NumType, totals.BuffType)
            {
                POffDamage = totals.POffDamage, MOffDamage = totals.MOffDamage, Weak = weak,
            });
        }

        if (Counts(totals.Cure))
            owner.ChangeHP(new(totals.Cure, totals.NumType, totals.BuffType));
        if (Counts(totals.SkillCD))
            owner.ChangeCD(totals.SkillCD, 1);
        for (var attribute = BattleAttribute.PAttack; attribute < BattleAttribute.Count; attribute++)
        {
            if (Counts(totals.Attributes[attribute]))
                owner.ChangeAttribute(attribute, totals.Attributes[attribute]);
        }

        owner.ChangePOff(totals.POff, totals.PShields);
        owner.ChangeMOff(totals.MOff, totals.MShields);
    }

    private static bool Counts(FP change) => TSMath.Abs(change) > NConstValue.MinE;

    private bool IsAddByOdd(NActor from, NBuffInfo row, int skill)
    {
        // The roll is made first, whatever comes of it: both ends of a match must draw alike.
        var roll = NGlobal.CustomRandom.BuffOddRnd;
        int level = from.ActorInfo.ID is >= FirstBeast and <= LastBeast ? from.Level : from.SkillLevel(skill);
        var ratio = (1 + from.StatusHit) / (1 + owner.StatusResistance);
        var odds = (FP)(level + LevelsForAll) / (owner.Level + LevelsForAll) * row.Param4;
        odds *= NGlobal.MBattleField.BattleFieldState.BuffRate(from.ActorSide, owner.ActorSide);
        return TSMath.Min(odds * ratio, 1) >= roll;
    }

    /// <summary>Whether the unit carries all buffs of one group: "id,id;id".</summary>
    private bool CarriesGroup(string groups)
    {
        foreach (var group in groups.Split(';'))
        {
            if (group.Split(',').All(id => BuffObjList.Exists(b => b.BuffID.ToString(CultureInfo.InvariantCulture) == id)))
                return true;
        }

        return false;
    }

    private bool IsExceedMAX(NBuffInfo row) => row.Param10.Length > 0 && row.Type.IsReverting()
        && BuffObjList.Count(b => b.BuffID == row.ID) >= int.Parse(row.Param10, CultureInfo.InvariantCulture);

    private static bool Blocks(NBuffObj buff, NBuffInfo arriving) => buff.BuffType switch
    {
        EBT_Invincible => true,
        EBT_ImmuneTag => arriving.TypeTag != 0 && buff.Row.ImmuneTypes?.Contains(arriving.TypeTag) == true,
        EBT_Immune or EBT_Immune2 or EBT_Immune3 => Lists(buff.Row.Param5, arriving.Type),
        _ => false,
    };

    /// <summary>A debuff keeps the kinds away that it cleanses.</summary>
    private static bool Shields(NBuffObj buff, NBuffInfo arriving) => buff.BuffType == EBT_Debuff
        && arriving.Type != EBT_Debuff && buff.Row.Param6 == arriving.Param6 && Lists(buff.Row.Param5, arriving.Type);

    private static bool Cleanses(NBuffInfo arriving, NBuffObj buff) => arriving.Type == EBT_Debuff
        && buff.BuffType != EBT_Debuff && arriving.Param6 == buff.Row.Param6 && Lists(arriving.Param5, buff.BuffType);

    /// <summary>Whether a list "kind,kind" of names or numbers holds a kind.</summary>
    private static bool Lists(string kinds, EBuffType kind)
    {
        foreach (var range in kinds.AsSpan().Split(','))
        {
            if (Enum.TryParse<EBuffType>(kinds.AsSpan()[range], out var listed) && listed == kind)
                return true;
        }

        return false;
    }
}
