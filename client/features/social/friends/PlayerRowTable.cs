namespace Client.Features;

/// <summary>A list of players; its value is a list of <see cref="PlayerRow"/>.</summary>
public sealed class PlayerRowTable : NTableData
{
    private List<PlayerRow> _players = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        _players = data as List<PlayerRow> ?? [];
        m_tableView.TableChange();
    }

    public override int CellCount() => _players.Count;

    public override object? CellData(int index) => _players[index];
}
