namespace Client.Features;

/// <summary>The guardian beasts in the team picker, the strongest first.</summary>
public sealed class NSelectShenShouTableData : NTableData
{
    private List<OwnedShenShouInfo> _beasts = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    /// <summary>Stands there while the player has none.</summary>
    [Authored] public Node noBeasts { get; set; } = null!;

    public override void InitData(object? data)
    {
        _beasts = NGlobal.MGame.ShenShouPackage.GetOwnedShenShouInfos() ?? [];
        noBeasts.SetActive(_beasts.Count == 0);
        m_tableView.TableChange();
    }

    public override int CellCount() => _beasts.Count;

    public override object? CellData(int index) => _beasts[index];
}
