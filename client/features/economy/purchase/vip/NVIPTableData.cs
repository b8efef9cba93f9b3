namespace Client.Features;

/// <summary>Tells what the VIPs of each level may do, level by level.</summary>
public sealed class NVIPTableData : NTreeLeaf
{
    /// <summary>The text of the first level; those of the next ones follow.</summary>
    private const int FirstText = 602;

    private int levelIndex;

    [Authored] public Label m_vipLevel { get; set; } = null!;
    [Authored] public Label m_contentLabel { get; set; } = null!;
    [Authored] public Button m_leftBtn { get; set; } = null!;
    [Authored] public Button m_rightBtn { get; set; } = null!;

    public void OnLeftBtn() => Show(levelIndex - 1);

    public void OnRightBtn() => Show(levelIndex + 1);

    protected override void TreeData(string? eventKey, object? data) => Show(data.AsInt() ?? 1);

    private void Show(int level)
    {
        int highest = NGlobal.VipList.ElementList.Max(vip => vip.VipLevel);
        levelIndex = NGlobal.MGame.TramsVipLevel = Math.Clamp(level, 1, highest);
        m_vipLevel.Text = levelIndex.AsText();
        m_contentLabel.Text = NManagerLanguage.TextByKeyAndValue(FirstText + levelIndex - 1);
        m_leftBtn.Node.SetActive(levelIndex > 1);
        m_rightBtn.Node.SetActive(levelIndex < highest);
        Push("_vipGiftPacks");
    }
}
