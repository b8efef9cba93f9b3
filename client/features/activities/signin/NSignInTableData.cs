/*
 * Cuts the month's gift ids into rows for the table view and finds the row of today's gift, by its
 * number among the sign-ins and not by the date.
 */
namespace Client.Features;

/// <summary>The gifts of the month, five to a row.</summary>
public sealed class NSignInTableData : NTableData
{
    private const int Columns = 5;

    private List<int> m_signInDatas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>
    /// -1 if no gift has today's number, so callers check for &gt;= 0.
    /// </summary>
    private int Today => m_signInDatas.FindIndex(static id => NGlobal.SysMonthRgister[id]?.AwardDay == NGlobal.MGame.SignInPackage.TodayDay);

    /// <summary>Today's gift is in sight.</summary>
    public override void InitData(object? data)
    {
        m_signInDatas = NGlobal.MGame.SignInPackage.MonthRegisterData();
        m_tableView.TableChange();
        if (Today is >= 0 and var today)
            m_tableView.ScrollViewToIndex(today / Columns);
    }

    /// <summary>
    /// Rounds up, so a partly filled row counts: 31 gifts give 35 / 5 = 7 rows.
    /// </summary>
    public override int CellCount() => (m_signInDatas.Count + Columns - 1) / Columns;

    /// <summary>
    /// Row 6 of 31 gifts skips 30 and holds just one.
    /// </summary>
    public override object? CellData(int index) => m_signInDatas.Skip(index * Columns).Take(Columns).ToList();

    /// <summary>Today's gift, if it is in sight.</summary>
    public Node? CellByToday() => Today is >= 0 and var today && m_tableView.UseCellByIndex(today / Columns) is NSignInTableCell row ? row.m_signCells[today % Columns].Node : null;
}
