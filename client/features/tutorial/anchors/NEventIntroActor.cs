namespace Client.Features;

/// <summary>Lets the guide point at a hero in the team picker: the one that its step asks for, or the next who is free.</summary>
public sealed class NEventIntroActor : NEventIntroCustomHand
{
    [Authored] public NSelectActorTableData m_actorTableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        step.CondtionData.Find(condition => condition.CondtionType == NIntroCondition.HeroChosen) is { CondtionType: not 0 } wanted
            ? m_actorTableData.GetGameObjectByActorId(wanted.Param2)
            : m_actorTableData.GetGameObjectByDefaultActorId();
}
