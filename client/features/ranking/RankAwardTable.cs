namespace Client.Features;

/// <summary>The rewards of a ranking. Those that wait come first, then those still to reach, the nearest first.</summary>
public sealed class RankAwardTable : NTableData
{
    private List<NSysRankingAward> _awards = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <param name="data">The ranking.</param>
    public override void InitData(object? data)
    {
        _awards = [.. (NGlobal.SysRankingAwardList.GetRankingAwardByType(data.AsInt() ?? 0) ?? []).OrderBy(Place).ThenBy(Distance)];
        m_tableView.TableChange();
    }

    public override int CellCount() => _awards.Count;

    public override object? CellData(int index) => _awards.ElementAtOrDefault(index);

    /// <summary>Ranks are climbed towards the first, storeys towards the highest.</summary>
    private static int Distance(NSysRankingAward award) => award.ranking_type == (int)RankingType.ALL_DEMON_TOWER ? award.rank_down : -award.rank_down;

    private static int Place(NSysRankingAward award) => RankAwardCell.StateOf(award) switch
    {
        EAwardStatus.CanGet => 0,
        EAwardStatus.NoComplete => 1,
        _ => 2,
    };
}
