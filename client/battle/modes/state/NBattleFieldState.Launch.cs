using System.Collections;

namespace Client.Battle;

/// <summary>Turns that the computer plays.</summary>
public abstract partial class NBattleFieldState
{
    /// <summary>Chooses a launch and carries it out; tells its direction.</summary>
    public virtual TSVector2 AutoBattle(NActor pActor) =>
        pActor is NActorHero hero ? AutoBattle(Video.AsRead(NGlobal.MAI.DoAI(hero))) : TSVector2.zero;

    /// <summary>Carries out a launch that the player at this device doesn't aim, and takes no touch meanwhile.</summary>
    public TSVector2 AutoBattle(TSVector2 vDir)
    {
        Field.SetControlState(EControlState.ECS_GAME);
        Clock.StartFlow(AttackNow(vDir));
        return vDir;
    }

    /// <summary>Lets the aim grow to its full length for everybody to see, and launches.</summary>
    private static IEnumerator AttackNow(TSVector2 vDir)
    {
        var full = vDir.Normalized * Parameters.ShowArrowStrength;
        var grown = FP.Zero;
        while (grown < Parameters.AimWaitForTarget)
        {
            grown += FP.DeltaTime;
            Phase.Dir(full * TSMath.Min(1, grown / Parameters.AimWaitForTarget));
            yield return null;
        }

        yield return Parameters.ArrowWaitForTarget;
        Phase.Run(full, bImmediate: true);
    }
}
