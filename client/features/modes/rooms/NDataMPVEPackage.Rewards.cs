namespace Client.Features;

/// <summary>The day's rewards for battles with others.</summary>
public sealed partial class NDataMPVEPackage
{
    private const int Reached = 1;
    private const int Taken = 2;

    public List<MBecomeReward> MBecomeRewardList { get; } = [];

    /// <summary>Battles of today; -1 before the server has told.</summary>
    public int TodayOnlineCount { get; set; } = -1;

    public int GetRewardStatueById(int id) => MBecomeRewardList.Find(reward => reward.RewardId == id)?.Status ?? 0;

    public int GetFinishedRewardCount() => MBecomeRewardList.Count(static reward => reward.Status == Taken);

    public int GetCanRewardIndex() => Math.Max(0, MBecomeRewardList.FindIndex(static reward => reward.Status == Reached));

    /// <summary>A reward waits.</summary>
    public bool GetIsCanReward() => MBecomeRewardList.Exists(static reward => reward.Status == Reached);

    /// <summary>A reward has been taken.</summary>
    public void SetMBecomeRewardList(int rewardId)
    {
        for (int i = 0; i < MBecomeRewardList.Count; i++)
        {
            if (MBecomeRewardList[i].RewardId == rewardId)
                MBecomeRewardList[i] = new() { RewardId = rewardId, Status = Taken };
        }
    }
}
