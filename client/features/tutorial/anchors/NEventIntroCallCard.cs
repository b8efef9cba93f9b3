namespace Client.Features;

/// <summary>Lets the guide point at a hero who can be called.</summary>
public sealed class NEventIntroCallCard : NEventIntroCustomHand
{
    [Authored] public NCardPackageTableData m_cardTableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_cardTableData.GetCallWidget() ?? Nothing($"IntroId : {step.ID}, call Card Failed!");
}
