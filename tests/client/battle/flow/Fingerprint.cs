/*
 * Folds the state of the running battle into 64 bits with the FNV-1a hash. OfBattle reads the
 * static battle state and passes each value to an Add, which changes the hash in place. The order
 * of the calls is part of the result, so two numbers can be compared only if the same code made
 * them.
 */
namespace Client.Tests;

/// <summary>A number for everything that decides how the running battle goes on. Looks and run-wide numbers are left out.</summary>
internal static class Fingerprint
{
    public static ulong OfBattle()
    {
        var phase = NGlobal.MPhase;
        var turns = NGlobal.BFTurnState;
        ulong hash = 14695981039346656037;
        Add(ref hash, NGlobal.MBattleField.ActivePhaseIndex, phase.TurnCount, turns.ActiveAttackIndex, turns.ActiveDefenceIndex,
            phase.CurAttackHP.Raw, phase.CurDefenceHP.Raw);
        foreach (var actor in phase.ActorGroup.ActorList)
            Add(ref hash, actor);
        // Two battles that look alike now will part later if their random streams differ.
        for (int stream = 0; stream < NCustomRandom.StreamCount; stream++)
            Add(ref hash, NGlobal.CustomRandom.Mark(stream));
        return hash;
    }

    private static void Add(ref ulong hash, NActor actor)
    {
        foreach (char letter in actor.InstanceID)
            Add(ref hash, letter);
        // Raw values go in unrounded, so a difference in the last bit shows.
        Add(ref hash, (int)actor.Type, (int)actor.ActorSide, (int)actor.CurState, actor.HP.Raw, actor.OrigHP.Raw,
            actor.Place.x.Raw, actor.Place.z.Raw, actor.Dir.x.Raw, actor.Dir.y.Raw,
            actor.Stun ? 1 : 0, actor.Frozen ? 1 : 0, actor.Silence ? 1 : 0, actor.Grounded ? 1 : 0, actor.Charm ? 1 : 0);
        for (var attribute = BattleAttribute.PAttack; attribute < BattleAttribute.Count; attribute++)
            Add(ref hash, actor[attribute].Raw);
        foreach (int wait in actor.CurCDs)
            Add(ref hash, wait);
        foreach (var buff in actor.BuffQueue.BuffObjList)
            Add(ref hash, buff.BuffID, buff.TurnCount, buff.DelayTurnCount, buff.V3.Raw);
    }

    private static void Add(ref ulong hash, params ReadOnlySpan<long> values)
    {
        foreach (long value in values)
        {
            // Takes the lowest byte first: 258 gives 2, 1 and six zeros. The product relies on
            // wrapping at 64 bits.
            for (int shift = 0; shift < 64; shift += 8)
                hash = (hash ^ (byte)(value >> shift)) * 1099511628211;
        }
    }
}
