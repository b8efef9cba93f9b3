/*
 * Fills a team place with a hero that can't use skills and ends its turn as soon as it starts, so
 * turns and arrivals still count it.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>Holds an empty place in a team and gives its turn away.</summary>
public sealed class NActorEmpty : NActorHero
{
    public override EActorType Type => EActorType.EAT_Empty;

    public override FP AngerValue => FP.Zero;

    public override int[] CurCDs { get; set; } = [];

    public override IEnumerator Appear()
    {
        yield return base.Appear();
        if (ActorSide == EActorSide.EAS_Defence)
            Phase.DefenceAppearCount++;
    }

    public override void StartTurn() => CalculateTurn();

    public override void ResetTurn() { }

    public override bool CanSkill() => false;

    protected override void Init(NActorInfo info)
    {
        // Leaves out the base steps, so no body, movement or skills are set up.
        ActorInfo = info;
        SetState(EActorState.EAS_Sleep);
    }
}
