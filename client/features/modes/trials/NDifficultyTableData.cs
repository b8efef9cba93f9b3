/*
 * Feeds the table with the list that UIDifficultySelect pushes, one cell for each entry.
 */
namespace Client.Features;

/// <summary>Opens at the hardest difficulty that the player may enter.</summary>
public sealed class NDifficultyTableData : NTableData
{
    private List<DifficultyData> mapList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        mapList = Value<List<DifficultyData>>("_DifficultyTableData") ?? [];
        m_tableView.TableChange();
        m_tableView.ScrollResetPosition();
        // Relies on limits that rise along the list: with 10, 20 and 30, a player of level 25
        // lands on index 1. If none is open, the -1 becomes 0.
        m_tableView.ScrollViewToIndex(Math.Max(0, mapList.FindLastIndex(static level => level.RankLimit <= NGlobal.MGame.playerInfo.Level)));
    }

    public override void UpdateData(object? data) => m_tableView.UpdateDrawCell();

    public override int CellCount() => mapList.Count;

    public override object? CellData(int index) => mapList.ElementAtOrDefault(index);
}
