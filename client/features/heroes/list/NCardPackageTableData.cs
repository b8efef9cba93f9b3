namespace Client.Features;

/// <summary>The rows of the list of heroes.</summary>
public sealed class NCardPackageTableData : NTableData
{
    private List<CardPackageData> cardList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Heroes in a row.</summary>
    [Authored] public int m_showCount { get; set; } = 2;

    public override void InitData(object? data)
    {
        cardList = TreeRoot?.Value<List<CardPackageData>>("_cardPackageInit") ?? [];
        m_tableView.TableHeightChange();
        m_tableView.ScrollResetPosition();
    }

    public override void UpdateData(object? data) => m_tableView.UpdateDrawCell();

    public override int CellCount() => (cardList.Count + m_showCount - 1) / m_showCount;

    public override object? CellData(int index) => cardList.Skip(index * m_showCount).Take(m_showCount).ToList();

    /// <summary>The card of a hero, or of the first one for -1, if its row is in sight.</summary>
    public Node? GetWidgetByActorId(int actorId) =>
        Widget(hero => actorId == -1 || hero.ActorId == actorId);

    /// <summary>The card of the first hero who can be called, if its row is in sight.</summary>
    public Node? GetCallWidget() => Widget(static hero => NGlobal.MGame.CardInfoPackage.CanCallCard(hero.ActorId));

    private Node? Widget(Predicate<CardPackageData> wanted) =>
        cardList.FindIndex(wanted) is >= 0 and var place && m_tableView.UseCellByIndex(place / m_showCount) is NCardPackageTableCell row
            ? row.ownedcards[place % m_showCount].Node
            : null;
}
