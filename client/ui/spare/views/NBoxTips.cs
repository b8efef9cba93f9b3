namespace Client.Ui;

/// <summary>Shows what a box holds, in a strip as long as it needs.</summary>
public sealed class NBoxTips : Component
{
    private const int Step = 60;

    [Authored] public NSelectStuffItem[] m_selectStuffItems { get; set; } = [];
    [Authored] public Sprite m_boxBg { get; set; } = null!;

    /// <summary>The strip's width for a single reward.</summary>
    [Authored] public int m_bestMiniWight { get; set; } = 1;

    /// <summary>Without a list everything hides.</summary>
    public void ShowRewardsTips(IReadOnlyList<CommonReward>? commonRewards)
    {
        TipsRefresh();
        if (commonRewards is null)
            return;

        foreach (var (slot, reward) in m_selectStuffItems.Zip(commonRewards))
        {
            slot.Node.SetActive(true);
            slot.SetRewardsItem(reward.Type, reward.Id, reward.Count);
        }

        m_boxBg.Node.SetActive(true);
        m_boxBg.Width = m_bestMiniWight + Step * Math.Max(0, commonRewards.Count - 1);
    }

    public void TipsRefresh()
    {
        foreach (var slot in m_selectStuffItems)
            slot.Node.SetActive(false);
        m_boxBg.Node.SetActive(false);
    }
}
