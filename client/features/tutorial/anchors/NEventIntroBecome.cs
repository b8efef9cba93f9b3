namespace Client.Features;

/// <summary>Lets the guide point at the surprise that the panel has chosen: any other may be over, and a touch would choose it.</summary>
public sealed class NEventIntroBecome : NEventIntroCustomHand
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step) =>
        m_tableView.GetAllUseCell().Values.OfType<SurpriseCell>().FirstOrDefault(static row => row.IsChosen)?.Node;
}
