namespace Client.Features;

/// <summary>Lets the guide point at the first row of a list.</summary>
public sealed class NEventIntroBecome : NEventIntroCustomHand
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_tableView.UseCellByIndex(0)?.Node ?? Nothing($"IntroId : {step.ID}, EventIntroBecome not find!");
}
