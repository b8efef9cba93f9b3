namespace Client.Features;

/// <summary>All heroes of the player, two in a row, to give potions to.</summary>
public sealed class NHeroTableData : NTableData
{
    public const int Columns = 2;

    private List<OwnedCardInfo> m_datas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        m_datas = NGlobal.MGame.CardInfoPackage.GetOwnedCards();
        m_tableView.TableChange();
    }

    public override int CellCount() => (m_datas.Count + 1) / Columns;

    public override object? CellData(int index)
    {
        var row = NIntent.With(("_heroData1", m_datas[2 * index].ActorId));
        if (2 * index + 1 < m_datas.Count)
            row.Push("_heroData2", m_datas[2 * index + 1].ActorId);
        return row;
    }

    /// <summary>The place of the team's first hero, counted from one of its members on, who can still learn; -1 if none can.</summary>
    public int HeroIndexByPlayerIndex(int configIndex)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        var learner = NGlobal.MGame.GetPlayerTeamCards((int)PlayerTeamIndex.PlayerTeam_Pve).Select(heroes.GetOwnedCardInfoByPlayerCardId)
            .OfType<OwnedCardInfo>().Skip(configIndex).FirstOrDefault(hero => !heroes.CardIsMaxExp(hero));
        return m_datas.FindIndex(hero => hero.Id == learner?.Id);
    }

    /// <summary>The place of the first hero who can still learn; -1 if none can.</summary>
    public int FirstHeroIndex() => m_datas.FindIndex(static hero => !NGlobal.MGame.CardInfoPackage.CardIsMaxExp(hero));

    public Node? FirstHeroObject() => HeroObjectByIndex(FirstHeroIndex());

    /// <summary>A hero's half of its row, if that is in sight.</summary>
    public Node? HeroObjectByIndex(int index) => index >= 0 && index < m_datas.Count
        ? (m_tableView.UseCellByIndex(index / Columns) as NHeroTableCell)?.m_heros[index % Columns].Node
        : null;
}
