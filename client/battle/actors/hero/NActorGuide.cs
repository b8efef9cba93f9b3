namespace Client.Battle;

/// <summary>
/// Lets a lesson hold a launched hero just before it touches something, to explain what will happen. Without a lesson
/// the hold is over as soon as it begins.
/// </summary>
public sealed class NActorGuide(NActorHero hero)
{
    private const int MeaningfulQuality = 10;

    private static readonly Callback Resume = static () => PauseActorMove(false);

    /// <summary>The hero waits where it is, and then goes on as it came.</summary>
    public bool MovePause { get; set; }

    /// <summary>Asked before every step of a run.</summary>
    public bool IsMovePause(NMoveDynamic move)
    {
        if (!MovePause)
            PreCalculate(move);
        return MovePause;
    }

    /// <summary>Tells a lesson that an active skill is about to strike a soft side.</summary>
    public void PrepareAttack(bool bCanASkill, NCrossPoint[] pCPs)
    {
        if (bCanASkill && Array.Exists(pCPs, static point => point.WeakPoint))
            NGlobal.BattleView.UIGuideCollideWeakPoint(static () => { });
    }

    private static void PauseActorMove(bool bPause)
    {
        foreach (var actor in NGlobal.MPhase.ActorGroup.AttackList)
        {
            if (actor is NActorHero own)
                own.ActorGuide.MovePause = bPause;
        }
    }

    private void PreCalculate(NMoveDynamic move)
    {
        if (move.NextPoint is not { Type: ECrossPointType.ECPT_Diff or ECrossPointType.ECPT_Same } point
            || move.Velocity.LengthSquared < NConstValue.MinE
            || !NCrossPoint.BeyondCrossPoint(move.Position, move.Position + move.Velocity * FP.DeltaTime, point))
        {
            return;
        }

        var view = NGlobal.BattleView;
        if (point.Type == ECrossPointType.ECPT_Diff)
        {
            PauseActorMove(true);
            if (point.WeakPoint && NGlobal.MPhase.ActiveBoss.FirstOrDefault().Alive())
                view.UIGuideCollideWeakPoint(Resume);
            else
                view.UIGuideCollideDiff(hero.MoveType, Resume);
        }
        else if (point.Owner?.Quality > MeaningfulQuality)
        {
            PauseActorMove(true);
            view.UIGuideCollideSame(Resume);
        }
    }
}
