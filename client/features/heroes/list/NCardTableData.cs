namespace Client.Features;

/// <summary>All heroes of the player in one line. The value is the hero who must be in sight.</summary>
public sealed class NCardTableData : NTableData
{
    private List<int> m_datas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        m_datas = NGlobal.MGame.CardInfoPackage.GetOwnedCards().ConvertAll(static hero => hero.ActorId);
        m_tableView.TableChange();
        m_tableView.ScrollViewToIndex(Math.Max(0, m_datas.IndexOf(data.AsInt() ?? 0)));
    }

    public override int CellCount() => m_datas.Count;

    public override object? CellData(int index) => m_datas.ElementAtOrDefault(index);
}
