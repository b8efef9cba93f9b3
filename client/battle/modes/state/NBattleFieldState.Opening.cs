using System.Collections;

namespace Client.Battle;

/// <summary>How a level opens: the camera comes near, and everybody arrives.</summary>
public abstract partial class NBattleFieldState
{
    /// <summary>The camera's flight round the field between two teams.</summary>
    private static readonly FP RotateTime = 3;

    public IEnumerator BeginLevelAnim()
    {
        yield return BattleFieldStateConfig.BeginLevelAnim();
        AfterBeginLevelAnim();
    }

    /// <summary>Comes nearer in a straight line; tells how long that takes.</summary>
    public FP EnterLinear()
    {
        View.FieldAdvances(Parameters.EnterDistance, Parameters.LevelEnterTime);
        return Parameters.LevelEnterTime;
    }

    /// <summary>Flies round the field to the player's own side.</summary>
    public FP EnterRotate()
    {
        View.CameraRotates(ThisActorSide == EActorSide.EAS_Attack, RotateTime);
        return RotateTime;
    }

    public void RunIntoLevel()
    {
        foreach (var actor in Phase.ActorGroup.AttackList)
        {
            Clock.StartFlow(actor.Appear());
            if (actor.Type == EActorType.EAT_Empty)
                continue;

            actor.ChangeDir(new(0, 1));
            actor.Looks.Animate(EAnimState.EAS_Run);
        }
    }

    /// <summary>Lets a side drop onto the field one after another.</summary>
    /// <param name="bSimple">Without the effect and the sound of an arrival.</param>
    public void AppearActors(List<NActor> actors, bool bSimple, FP interval)
    {
        var wait = Parameters.AppearDelayTime;
        foreach (var actor in actors)
        {
            Clock.StartFlow(AppearOneByOne(actor, bSimple, wait));
            wait += interval;
        }
    }

    protected virtual void AfterBeginLevelAnim() => BattleFieldStateConfig.AfterBeginLevelAnim();

    private static IEnumerator AppearOneByOne(NActor actor, bool bSimple, FP wait)
    {
        yield return wait;
        if (!bSimple && actor.Type != EActorType.EAT_Empty)
            View.Arrives(actor);
        yield return actor.Appear();
    }
}
