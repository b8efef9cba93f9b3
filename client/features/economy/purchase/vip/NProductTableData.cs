/*
 * Turns the flat list of product ids into rows of two, counted by CellCount and cut out by
 * CellData.
 */
namespace Client.Features;

/// <summary>What is for sale, two to a row.</summary>
public sealed class NProductTableData : NTableData
{
    private List<string> m_productList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        m_productList = NGlobal.MGame.ProductPackage.ProductIdList();
        m_tableView.TableChange();
        m_tableView.UpdateDrawCell();
        m_tableView.m_scrollView.ResetPosition();
    }

    /// <summary>
    /// Rounds up: 5 products give 3 rows, and the last holds only the fifth.
    /// </summary>
    public override int CellCount() => (m_productList.Count + 1) / 2;

    public override object? CellData(int index) => m_productList.Skip(2 * index).Take(2).ToList();
}
