namespace Client.Features;

/// <summary>Lets the guide point at today's gift in the calendar.</summary>
public sealed class NEventIntroSign : NEventIntroCustomHand
{
    [Authored] public NSignInTableData m_tableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) => m_tableData.CellByToday() ?? Nothing($"IntroSign : {step.ID} not find object!");
}
