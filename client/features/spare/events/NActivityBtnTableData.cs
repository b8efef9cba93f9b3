/*
 * InitData rebuilds the list of types, stores in TabIndex the place of the wanted type, or 0 if it
 * is absent, and only then refreshes the table and scrolls there.
 */
namespace Client.Features;

/// <summary>A tab for each type of the player's events. The value is the type to begin with.</summary>
public sealed class NActivityBtnTableData : NTableData
{
    private readonly List<int> m_datas = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        var package = NGlobal.MGame.ActivityPackage;
        m_datas.Clear();
        foreach (var playerEvent in package.GetData() as List<PlayerEvent> ?? [])
        {
            // Only neighbours are compared: types 3, 3, 5 give two tabs, but 3, 5, 3 would give
            // three.
            if (m_datas.Count == 0 || m_datas[^1] != playerEvent.Type)
                m_datas.Add(playerEvent.Type);
        }

        package.TabIndex = Math.Max(0, m_datas.LastIndexOf(data.AsInt() ?? 0));
        m_tableView.TableChange();
        m_tableView.ScrollViewToIndex(package.TabIndex);
    }

    public override int CellCount() => m_datas.Count;

    public override object? CellData(int index) => m_datas.ElementAtOrDefault(index);
}
