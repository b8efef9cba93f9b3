/*
 * Switches between two nodes with curIndex, 0 for the sale and 1 for the privileges; data from the
 * tree sets it back to 0.
 */
namespace Client.Features;

/// <summary>Changes between what is for sale and what VIPs may do.</summary>
public sealed class NEventRefreshVipPanel : NTreeLeaf
{
    private const int Privileges = 2006, GetMore = 2004;

    private int curIndex;

    [Authored] public Node[] m_obj { get; set; } = [];
    [Authored] public Label m_btnLabel { get; set; } = null!;

    public void OnClickChangeBtn()
    {
        curIndex = 1 - curIndex;
        if (curIndex == 1)
            Push("_vipTableData", NGlobal.MGame.Vip.VipLevel);
        SetChangeObj();
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        curIndex = 0;
        Push("_myVipLevel");
        Push("_init");
        SetChangeObj();
    }

    private void SetChangeObj()
    {
        // The button names the other side: at 0 it offers the privileges, at 1 the way to get
        // more.
        m_btnLabel.Text = NManagerLanguage.TextByKeyAndValue(curIndex == 0 ? Privileges : GetMore);
        m_obj.ShowOnly(curIndex);
    }
}
