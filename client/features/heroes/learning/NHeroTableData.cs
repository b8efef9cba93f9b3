namespace Client.Features;

/// <summary>All heroes of the player, two in a row, to give potions to.</summary>
public sealed class NHeroTableData : NTableData
{
    private List<OwnedCardInfo> m_datas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        m_datas = NGlobal.MGame.CardInfoPackage.GetOwnedCards();
        m_tableView.TableChange();
    }

    public override int CellCount() => (m_datas.Count + 1) / 2;

    public override object? CellData(int index)
    {
        var row = NIntent.With(("_heroData1", m_datas[2 * index].ActorId));
        if (2 * index + 1 < m_datas.Count)
            row.Push("_heroData2", m_datas[2 * index + 1].ActorId);
        return row;
    }
}
