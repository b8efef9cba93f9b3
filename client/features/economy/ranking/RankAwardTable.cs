namespace Client.Features;

/// <summary>The rewards of a ranking. Those that wait come first, then those still to reach, the nearest first.</summary>
public sealed class RankAwardTable : NTableData
{
    private List<NSysRankingAward> _awards = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <param name="data">The ranking.</param>
    public override void InitData(object? data)
    {
        _awards = [.. NGlobal.SysRankingAwardList.GetRankingAwardByType(data.AsInt() ?? 0).OrderBy(Place).ThenByDescending(static award => award.rank_down)];
        m_tableView.TableChange();
    }

    public override int CellCount() => _awards.Count;

    public override object? CellData(int index) => _awards.ElementAtOrDefault(index);

    private static int Place(NSysRankingAward award) => RankAwardCell.StateOf(award) switch
    {
        EAwardStatus.CanGet => 0,
        EAwardStatus.NoComplete => 1,
        _ => 2,
    };
}
