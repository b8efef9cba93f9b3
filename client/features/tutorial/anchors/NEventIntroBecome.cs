namespace Client.Features;

/// <summary>
/// Lets the guide point at the first row in sight of a list. Of the day's surprises it is the one that the panel has chosen: any other may be
/// over, and a touch would choose it.
/// </summary>
public sealed class NEventIntroBecome : NEventIntroCustomHand
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step)
    {
        var rows = m_tableView.GetAllUseCell();
        return (rows.Values.FirstOrDefault(static row => row is SurpriseCell { IsChosen: true }) ?? rows.OrderBy(static row => row.Key).FirstOrDefault().Value)?.Node;
    }
}
