namespace Client.Features;

/// <summary>The gifts of the month, five to a row.</summary>
public sealed class NSignInTableData : NTableData
{
    private const int Columns = 5;

    private List<int> m_signInDatas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Today's gift is in sight.</summary>
    public override void InitData(object? data)
    {
        var package = NGlobal.MGame.SignInPackage;
        m_signInDatas = package.MonthRegisterData();
        m_tableView.TableChange();
        int today = m_signInDatas.FindIndex(id => NGlobal.SysMonthRgister[id]?.AwardDay == package.TodayDay);
        if (today >= 0)
            m_tableView.ScrollViewToIndex(today / Columns);
    }

    public override int CellCount() => (m_signInDatas.Count + Columns - 1) / Columns;

    public override object? CellData(int index) => m_signInDatas.Skip(index * Columns).Take(Columns).ToList();
}
