namespace Client.Features;

/// <summary>A list of players; its value is a list of <see cref="PlayerRow"/>.</summary>
public sealed class PlayerRowTable : NTableData
{
    private List<PlayerRow> _players = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        var before = _players;
        _players = data as List<PlayerRow> ?? [];
        // Where one has gone, the next is under the finger, with a button that says the same.
        if (!before.Select(static player => player.Key).SequenceEqual(_players.Select(static player => player.Key)))
            Pointer.IgnoreHurriedTaps();
        m_tableView.TableChange();
    }

    public override int CellCount() => _players.Count;

    public override object? CellData(int index) => _players[index];
}
