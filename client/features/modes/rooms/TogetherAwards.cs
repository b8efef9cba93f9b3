namespace Client.Features;

/// <summary>The day's rewards for battles with others, the fewest battles first.</summary>
public sealed class TogetherAwards : NTableData
{
    /// <summary>The number of these rewards in the table of rewards for ranks.</summary>
    private const int Ranking = 91;

    private List<NSysRankingAward> _awards = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        _awards = [.. NGlobal.SysRankingAwardList.ElementList.Where(static award => award.ranking_type == Ranking).OrderBy(static award => award.rank_down)];
        m_tableView.TableChange();
    }

    public override int CellCount() => _awards.Count;

    public override object? CellData(int index) => _awards[index];
}
