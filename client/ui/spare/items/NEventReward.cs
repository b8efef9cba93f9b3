/*
 * Hides its node for type 0; otherwise the icon gets type and id, and the amount is written here,
 * 5 as "x5".
 */
namespace Client.Ui;

/// <summary>A reward with its amount.</summary>
public sealed class NEventReward : Component
{
    [Authored] public NEventRewardIcon m_icon { get; set; } = null!;
    [Authored] public Label m_count { get; set; } = null!;

    /// <param name="awardType">0 for no reward.</param>
    public void Event(int awardType, int awardId, int awardCount)
    {
        Node.SetActive(awardType != 0);
        if (awardType == 0)
            return;

        m_icon.Event(awardType, awardId);
        m_count.Text = $"x{awardCount}";
    }
}
