namespace Client.Features;

/// <summary>The levels that several players can fight together. Those have a price for whoever joins.</summary>
public sealed class RoomLevelTable : NTableData
{
    private List<NMapInfo> _levels = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public override void InitData(object? data)
    {
        _levels = [.. (NGlobal.MapInfoList.GetMapListByType((int)LevelType.ELTypeBecome) ?? []).Where(static level => level.OtherHeartReq > 0)];
        m_tableView.TableChange();
    }

    public override int CellCount() => _levels.Count;

    public override object? CellData(int index) => _levels[index];
}
