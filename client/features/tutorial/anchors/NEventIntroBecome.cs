namespace Client.Features;

/// <summary>Lets the guide point at the first row in sight of a list, such as that of the day's surprises.</summary>
public sealed class NEventIntroBecome : NEventIntroCustomHand
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) => m_tableView.GetAllUseCell().MinBy(static row => row.Key).Value?.Node;
}
