/*
 * Splits a page of heroes into rows of columnNumber cards and finds the icon that shows a given
 * hero. InitData has to set the page first, because the cell count, the cell data and the searches
 * by place all read it.
 */
namespace Client.Features;

/// <summary>The rows of heroes in the team picker.</summary>
public sealed class NSelectActorTableData : NTableData
{
    private SelectActorTableInfo _page = new();

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        _page = data as SelectActorTableInfo ?? new();
        m_height = _page.heigh;
        m_tableView.TableHeightChange();
        m_tableView.m_scrollView.ResetPosition();
    }

    /// <summary>
    /// Rounds up, so that a last row that isn't full counts too: 7 cards in rows of 3 give (7 + 2)
    /// / 3 = 3.
    /// </summary>
    public override int CellCount() => (_page.cardList.Count + _page.columnNumber - 1) / _page.columnNumber;

    public override object? CellData(int index) => _page.cardList.Skip(index * _page.columnNumber).Take(_page.columnNumber).ToList();

    public NActorIconSelect? GetIconByActorId(int actorId) => IconAt(_page.cardList.FindIndex(hero => hero.ActorId == actorId));

    /// <summary>The first hero who isn't in the team yet.</summary>
    public NActorIconSelect? GetIconByDefaultActorId() => _page.cardList.Index().Where(static hero => hero.Item.Level > 0)
        .Select(hero => IconAt(hero.Index)).FirstOrDefault(static icon => icon != null && !icon.IsSelect() && !icon.IsForbidden() && !icon.IsDead());

    /// <summary>The icon of a hero, if its row is in sight.</summary>
    public NActorIconSelect? Find(OwnedCardInfo card) => m_tableView.GetAllUseCell().Values
        .OfType<NSelectActorTableCell>().Select(cell => cell.Find(card)).FirstOrDefault(icon => icon != null);

    /// <summary>
    /// Index 7 in rows of 3 is icon 1 of row 2. A hero who wasn't found arrives as -1 and gives
    /// null.
    /// </summary>
    private NActorIconSelect? IconAt(int place) => place < 0 ? null
        : (m_tableView.UseCellByIndex(place / _page.columnNumber) as NSelectActorTableCell)?.GetIconByIndex(place % _page.columnNumber);
}
