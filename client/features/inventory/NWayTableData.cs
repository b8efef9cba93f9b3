/*
 * Feeds a table with the places where one item drops: InitData keeps their ids, and CellCount and
 * CellData answer from that array.
 */
namespace Client.Features;

/// <summary>Lists where an item can be had. The value is the item's id.</summary>
public sealed class NWayTableData : NTableData
{
    private int[] m_dropLevels = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        int itemId = data.AsInt() ?? 0;
        Push("_itemCount", $"x{NGlobal.MGame.StuffInfoPackage.ItemCount(itemId)}");
        // NWayTableCell reads this back when the player sets off for a level.
        Push("_saveItemId", itemId);
        m_dropLevels = NGlobal.SysItemInfoList[itemId]?.DropIdList ?? [];
        m_tableView.ScrollResetPosition();
        m_tableView.TableChange();
    }

    public override int CellCount() => m_dropLevels.Length;

    public override object? CellData(int index) => m_dropLevels.ElementAtOrDefault(index);
}
