namespace Client.Features;

/// <summary>Lets the guide point at the first of the day's surprises.</summary>
public sealed class NEventIntroBecome : NEventIntroCustomHand
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) => m_tableView.UseCellByIndex(0)?.Node;
}
