/*
 * Keeps the sorted goods of the page and cuts them into rows for the table. New goods come through
 * InitData; a purchase comes through ModifyShopItems, which changes one entry and goes the same
 * way.
 */
namespace Client.Features;

/// <summary>The goods of a page, three to a row, soul stones first.</summary>
public sealed class NShopTabelData : NTableData
{
    private const int Columns = 3;

    private List<ShopItems> m_mDatas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        // Anything but a list sorts the present goods again. Equal kinds are ordered by SysShopId,
        // so a purchase doesn't shuffle them.
        m_mDatas = [.. (data as List<ShopItems> ?? m_mDatas).OrderBy(Kind).ThenBy(goods => goods.SysShopId)];
        if (Value("isScrollReset").AsFlag() ?? false)
            m_tableView.m_scrollView.ResetPosition();
        m_tableView.TableChange();
    }

    public override void UpdateData(object? data)
    {
        InitData(data);
        m_tableView.UpdateDrawCell();
    }

    /// <summary>
    /// Rounds up: 7 goods give (7 + 2) / 3 = 3 rows, the last with one.
    /// </summary>
    public override int CellCount() => (m_mDatas.Count + Columns - 1) / Columns;

    public override object? CellData(int index) => m_mDatas.Skip(index * Columns).Take(Columns).ToList();

    /// <summary>Something was bought; the player keeps his place in the list.</summary>
    public void ModifyShopItems(ShopItems newItems)
    {
        // Must come before InitData, which reads this flag.
        Push("isScrollReset", false);
        InitData(m_mDatas.ConvertAll(goods => goods.SysShopId == newItems.SysShopId ? goods.With(sold => sold.IsBuy = newItems.IsBuy) : goods));
    }

    private static int Kind(ShopItems goods)
    {
        int kind = NGlobal.SysItemInfoList[NGlobal.SysShopPool[goods.SysShopId]?.shop_Item_ID ?? 0]?.Type ?? 0;
        return kind == (int)EItemType.EST_GhostStone ? -1 : kind;
    }
}
