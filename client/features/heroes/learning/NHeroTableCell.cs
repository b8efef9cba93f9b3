/*
 * Fills its halves from the row that NHeroTableData builds; with an odd number of heroes the last
 * row has no second id, and that half is hidden.
 */
namespace Client.Features;

/// <summary>Two heroes side by side.</summary>
public sealed class NHeroTableCell : NTableCell
{
    [Authored] public NEventHeroAddExp[] m_heros { get; set; } = [];

    public override void DrawCell(int index, object? data)
    {
        if (data is not NIntent row)
            return;

        m_heros[0].InitData(row.Value<int>("_heroData1"));
        if (row.HaveKey("_heroData2"))
            m_heros[1].InitData(row.Value<int>("_heroData2"));
        else
            m_heros[1].NoData();
    }
}
