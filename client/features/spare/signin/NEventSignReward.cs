namespace Client.Features;

/// <summary>The gift of a day, whose row the value names.</summary>
public sealed class NEventSignReward : NTreeLeaf
{
    [Authored] public NCommonObject m_reward { get; set; } = null!;
    [Authored] public Label m_count { get; set; } = null!;

    public void Event(int id)
    {
        if (NGlobal.SysMonthRgister[id] is not { } gift)
            return;

        // The label beside it has the number.
        m_reward.ShowReward(gift.AwardType, gift.AwardId, 0);
        m_count.Text = $"x{gift.AwardCount}";
    }

    protected override void TreeData(string? eventKey, object? data) => Event(data.AsInt() ?? 0);
}
