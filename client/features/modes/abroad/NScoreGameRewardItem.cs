namespace Client.Features;

/// <summary>A chest that a score opens, or a count of fights.</summary>
public sealed class NScoreGameRewardItem : NTreeLeaf
{
    private const int Taken = 2;

    private WeekScoreRewards m_reward = new();

    /// <summary>Its place among the chests, from 0.</summary>
    [Authored] public int id { get; set; }
    [Authored] public Sprite block { get; set; } = null!;
    [Authored] public Node state { get; set; } = null!;
    [Authored] public Label score { get; set; } = null!;

    /// <summary>Says that it can be opened.</summary>
    [Authored] public Node dot { get; set; } = null!;

    public void SetRewardData(int curScore, WeekScoreRewards reward)
    {
        m_reward = reward;
        bool taken = reward.GetRewardsStatus == Taken, reached = curScore >= reward.TargetScore;
        state.SetActive(taken);
        dot.SetActive(reached && !taken);
        block.SpriteName = reached ? "c2bg101" : "c2bg100";
        score.Text = reward.TargetScore.AsText();
    }

    public void SetRewardData(int curScore, int GetRewardsStatus, int TargetScore) =>
        SetRewardData(curScore, new() { RewardId = id + 1, GetRewardsStatus = GetRewardsStatus, TargetScore = TargetScore });

    public void ClickGetWeekReward() => Push("_get_week_reward", m_reward);
}
