namespace Client.Features;

/// <summary>Lets the guide point at a hero in the team picker: the one that its step asks for, or the next who is free.</summary>
public sealed class NEventIntroActor : NEventIntroCustomHand
{
    [Authored] public NSelectActorTableData m_actorTableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step)
    {
        var wanted = step.CondtionData.Find(condition => condition.CondtionType == NIntroCondition.HeroChosen);
        return (wanted.CondtionType != 0 ? m_actorTableData.GetIconByActorId(wanted.Param2) : m_actorTableData.GetIconByDefaultActorId())?.Node;
    }
}
