/*
 * Sorts a ranking's reply by rank into one list, from which CellCount and CellData answer the
 * table view.
 */
namespace Client.Features;

/// <summary>The players or guilds of a ranking, the first one on top.</summary>
public sealed class NRankingListTableData : NTableData
{
    private List<object> competitorList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        // Guilds go before competitors if the reply has a guild list; data of another kind empties
        // the table.
        competitorList = data is not RankingResponse ranking ? []
            : ranking.RankingGuildInfoList is { } guilds ? [.. guilds.RankingGuildInfos.OrderBy(static one => one.Ranking)]
            : [.. ranking.Competitors.OrderBy(static one => one.Ranking)];
        // The new list has to be in place before the view is told of the change.
        m_tableView.TableChange();
        m_tableView.UpdateDrawCell();
        m_tableView.m_scrollView.ResetPosition();
    }

    public override int CellCount() => competitorList.Count;

    public override object? CellData(int index) => competitorList.ElementAtOrDefault(index);
}
