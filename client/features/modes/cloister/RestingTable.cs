/*
 * Feeds a table view with one cell for each resting hero. Count and card ids are read from the
 * package's live list at each call, so InitData has to run again after that list changes.
 */
namespace Client.Features;

/// <summary>The heroes who have fought in the cloister today.</summary>
public sealed class RestingTable : NTableData
{
    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data) => m_tableView.TableChange();

    public override int CellCount() => NGlobal.MGame.CloisterPackage.GetFreezeIdList().Count;

    public override object? CellData(int index) => NGlobal.MGame.CloisterPackage.GetFreezeIdList()[index];
}
