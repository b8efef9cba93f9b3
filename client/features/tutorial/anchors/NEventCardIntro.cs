namespace Client.Features;

/// <summary>Lets the guide point at a hero in the list of heroes.</summary>
public sealed class NEventCardIntro : NEventIntroCustomHand
{
    [Authored] public NCardPackageTableData m_cardTableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_cardTableData.GetWidgetByActorId(step.IntroPointParam) ?? Nothing($"IntroId : {step.ID}, actorId : {step.IntroPointParam} not exit!");
}
