using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>An older way to count, which scripts know: it doesn't matter what something was done with.</summary>
public sealed partial class ActivityItemInfo
{
    private static readonly Protocol.ActivityType[] Amounts = [BUY_GOLD_COUNT, BUY_RMB, CONSUME_RMB];
    private static readonly Protocol.ActivityType[] Times =
    [
        ANY_SUPER_LEVEL_COUNT, SKILL_CONSUME_COUNT, BUY_HEART, HERO_TRIAL_COUNT, SELF_COMPETITION_COUNT, LOTTO_COUNT, ANY_BECOME_LEVEL_COUNT,
        ANY_DEMON_TOWER_COUNT, CLOISTER_COUNT, START_JUNGLING, TREASURE_PRACTICE_COUNT, ACTIVITY_CROSS_SERVER_GUESS, ACTIVITY_CROSS_SERVER_ENCOURAGE,
        ACTIVITY_CROSS_SERVER_CSPVP_SCORE, ACTIVITY_NIGHTMARE, ACTIVITY_PRACTICE_WU_ZHUANG, ACTIVITY_PRACTICE_MO_ZHUANG, ACTIVITY_PRACTICE_SHEN_SHOU,
    ];

    /// <summary>True as long as there is a reward to be had.</summary>
    public bool AddBehaviorCount(NIntent param)
    {
        if (!IsDuringTimeRange())
            return false;

        var kind = (Protocol.ActivityType)ActivityType;
        int count = param.Value("count").AsInt() ?? 0;
        if (kind is USER_RANK or PLAYER_CARD_NUM or DEMON_TOWER_MAX_HISTORY_LAYER or ACTIVITY_DAY_COUNT)
            CurrentCount = Progress(count, 0);
        else if (Amounts.Contains(kind))
            CurrentCount += count;
        else if (Times.Contains(kind))
            CurrentCount++;
        return !IsGotReward;
    }
}
