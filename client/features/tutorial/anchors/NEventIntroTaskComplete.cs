namespace Client.Features;

/// <summary>Lets the guide point at a task in the list of tasks.</summary>
public sealed class NEventIntroTaskComplete : NEventIntroCustomHand
{
    [Authored] public NMessionTableData m_tableData { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_tableData.CellByActivityId(step.IntroPointParam) ?? Nothing($"IntroTaskComplete : {step.ID} not find object!");
}
