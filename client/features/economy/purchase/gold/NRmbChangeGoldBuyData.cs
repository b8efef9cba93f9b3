/*
 * Feeds the table with the list of exchanges and then scrolls through the newest ones. InitData
 * takes the list first, since the cell methods and the scrolling read it.
 */
using System.Collections;

namespace Client.Features;

/// <summary>All exchanges since the login, the latest of which scroll in one after the other.</summary>
public sealed class NRmbChangeGoldBuyData : NTableData
{
    private List<NBuyGoldData> m_mDatas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    private static NDataRmbChangeGoldPackage Package => NGlobal.MGame.rmbChangeGoldPackage;

    public override void InitData(object? data)
    {
        // The package's Add builds a new list instead of extending this one, so new exchanges
        // appear only after the next InitData.
        m_mDatas = Package.List_buyGoldData;
        m_tableView.TableChange();
        m_tableView.UpdateDrawCell();
        if (m_mDatas.Count > 1)
            StartRoutine(ScrollOn(Package.Add_buyGoldData.Count));
    }

    public override int CellCount() => m_mDatas.Count;

    public override object? CellData(int index) => m_mDatas.ElementAtOrDefault(index);

    private IEnumerator ScrollOn(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // The new ones stand at the end: with 10 in the list and 3 new, this goes to 7, 8 and
            // 9.
            m_tableView.ScrollViewToIndex(m_mDatas.Count - count + i);
            yield return 0.4f;
        }
    }
}
