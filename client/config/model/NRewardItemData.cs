namespace Client.Config;

/// <summary>One reward: what kind it is, which item or hero, and how many.</summary>
public sealed class NRewardItemData
{
    public int AwardType { get; set; }
    public int AwardId { get; set; }
    public int AwardCount { get; set; }

    /// <summary>1 for a reward that only a paying player gets.</summary>
    public int RewardVip { get; set; }

    public static NRewardItemData Of(CommonReward reward) => new() { AwardType = reward.Type, AwardId = reward.Id, AwardCount = reward.Count };

    public static NRewardItemData Of(CommonItem item) => new() { AwardType = (int)item.AwardType, AwardId = item.StuffItemId, AwardCount = item.StuffItemCount };

    public static NRewardItemData CloneRewardData(NRewardItemData data) => (NRewardItemData)data.MemberwiseClone();
}
