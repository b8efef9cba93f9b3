namespace Client.Ui;

/// <summary>A row of rewards, with the experience apart from them.</summary>
public class NEventContainerReward : NTreeLeaf
{
    [Authored] public NEventReward[] m_rewardList { get; set; } = [];
    [Authored] public NEventReward m_rewardExp { get; set; } = null!;
    [Authored] public Layout m_grid { get; set; } = null!;

    public void SetPosition(NEventReward sourcePosition, NEventReward destionPosition) =>
        destionPosition.Node.LocalPosition = sourcePosition.Node.LocalPosition;
}
