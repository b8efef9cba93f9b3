namespace Client.Features;

/// <summary>Lets the guide point at the first of the trials.</summary>
public sealed class NEventIntroTrail : NEventIntroCustomHand
{
    [Authored] public UITrialPanel m_trail { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_trail.GetTrialItemObject() ?? Nothing($"IntroId : {step.ID}, IntroTrail.object not find!");
}
