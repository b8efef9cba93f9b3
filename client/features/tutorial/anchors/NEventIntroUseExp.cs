/*
 * Gets a potion's item id, then its row, scrolls there and last asks for the icon; a lookup that
 * fails logs its own reason and gives null.
 */
namespace Client.Features;

/// <summary>Lets the guide point at a potion among what can be used up.</summary>
public sealed class NEventIntroUseExp : NEventIntroCustomHand
{
    [Authored] public NConsumeTableData m_tableData { get; set; } = null!;
    [Authored] public NTableView m_tableView { get; set; } = null!;

    protected override Node? Find(NIntroInfo step)
    {
        int item = NGlobal.MGame.StuffInfoPackage.ExpStuffId();
        if (item == 0)
            return Nothing($"IntroId : {step.ID}, not find can add exp stuff!");
        // Row 0 counts as found. Only a row of 0 or more passes, so the scroll below never gets a
        // negative index.
        if (m_tableData.IndexCellByItemId(item) is not (>= 0 and var row))
            return Nothing($"introId : {step.ID}, not find can add exp stuff cell!");

        m_tableView.ScrollViewToIndex(row);
        return m_tableData.IconByItemId(item) ?? Nothing($"IntroId : {step.ID}, use exp Failed!");
    }
}
