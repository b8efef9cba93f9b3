namespace Client.Scene;

/// <summary>What a reward is for, which gives the panel that shows it its words.</summary>
public enum ERewardTip
{
    Task,
    Box,
    Sign,
    RuneCoverReturn,
    CloisterResult,
    VipGiftPacks,
    RankReward,
    JungjingReward,
    GetRewards,
    GetChapterReward,
    Chest_Optional,
    Chest_Random,
    Chest_Total,
    Reborn_stuff,
    TapBirdReward,
    Default = 20,
}
