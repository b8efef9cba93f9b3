namespace Client.Features;

/// <summary>Lets the guide point at a hero in the team picker: the one whom its step wants in the team, or the next who is free.</summary>
public sealed class NEventIntroActor : NEventIntroCustomHand
{
    [Authored] public NSelectActorTableData m_actorTableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step)
    {
        var icon = step.IntroCondDataByType(EIntroConditionType.SelectActorAppoint) is { } wanted ? m_actorTableData.GetIconByActorId(wanted.Param2)
            : step.IntroCondDataByType(EIntroConditionType.SelectActorAuto) != null ? m_actorTableData.GetIconByDefaultActorId()
            : null;
        return icon?.Node ?? Nothing($"IntroId : {step.ID} actorid: no exit!");
    }
}
