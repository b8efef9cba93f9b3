/*
 * Turns a step's target number into a float position: -1 and -2 pick the special cases, and other
 * numbers are passed on as a hero index.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>What steps in a battle are about, by the numbers in the table.</summary>
internal static class IntroTargets
{
    private const int WhomToAttack = -1;
    private const int WhatHasDropped = -2;

    public static Vector3 Find(int target)
    {
        var phase = NGlobal.MPhase;
        return Place(target switch
        {
            WhomToAttack => phase.GetAttackActorPositon(),
            WhatHasDropped => Dropped(phase),
            _ => phase.GetActorHeroByIndex(target),
        });
    }

    public static Vector3 Place(TSVector place) => new(place.x.AsFloat(), place.y.AsFloat(), place.z.AsFloat());

    private static TSVector Dropped(NManagerPhase phase)
    {
        if (!phase.PropAppear)
            Log.Error("Item no drop!");
        // The error above doesn't end the search: with an empty list this gives the default
        // TSVector.
        return phase.PropPositions.FirstOrDefault();
    }
}
