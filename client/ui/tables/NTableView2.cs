namespace Client.Ui;

/// <summary>A table whose rows stand between a header and a footer that scroll with them. Hidden ones take no room.</summary>
public sealed class NTableView2 : NTableView
{
    [Authored(Optional = true)] public Node? m_listHeader { get; set; }
    [Authored] public float m_listHeaderHeight { get; set; }
    [Authored(Optional = true)] public Node? m_listFooter { get; set; }
    [Authored] public float m_listFooterHeight { get; set; }

    protected override float Offset => m_listHeader is { ActiveSelf: true } ? m_listHeaderHeight : 0;

    protected override float Rest => m_listFooter is { ActiveSelf: true } ? m_listFooterHeight : 0;

    public override void WrapContent()
    {
        m_listHeader?.LocalPosition = m_topMark.LocalPosition + PlaceOf(m_listHeaderHeight / 2);
        m_listFooter?.LocalPosition = m_downMark.LocalPosition - PlaceOf(m_listFooterHeight / 2);
        base.WrapContent();
    }

    /// <summary>The header may have come or gone.</summary>
    protected override void KeepInPlace(Node cell, int row) => cell.LocalPosition = PlaceOfRow(row);
}
