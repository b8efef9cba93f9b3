namespace Client.Features;

/// <summary>A goal that the server has set for some time, with the player's progress.</summary>
public sealed partial class ActivityItemInfo
{
    public int Id { get; set; }

    /// <summary>The <see cref="Protocol.ActivityType"/> that advances it.</summary>
    public int ActivityType { get; set; }

    /// <summary>The activity's time, in seconds of the server's clock, and its type.</summary>
    public int StartTime { get; set; }
    public int EndTime { get; set; }
    public int Type { get; set; }
    public int TabId { get; set; }

    public int TargetCount { get; set; }
    public int CurrentCount { get; set; }

    /// <summary>The level, rank or item that it is about; 0 for any.</summary>
    public int GoldId { get; set; }
    public List<NRewardItemData> Rewards { get; set; } = [];
    public bool IsGotReward { get; set; }

    /// <summary>Takes over what the player has done; true as long as there is a reward to be had.</summary>
    public bool AddBehaviorCountEx(NIntent param)
    {
        if (!IsDuringTimeRange())
            return false;

        // Scripts know only one kind of number.
        int count = param.HaveKey("count") ? param.Value("count").AsInt() ?? 0 : 1;
        CurrentCount = Progress(count, param.Value("goldId").AsInt() ?? 0);
        return !IsGotReward;
    }

    private bool IsDuringTimeRange() => NGlobal.MGame.ServerTime() is var now && now > StartTime && now < EndTime;

    private int Progress(int count, int goldId) => (Protocol.ActivityType)ActivityType switch
    {
        Protocol.ActivityType.USER_RANK => NGlobal.MGame.playerInfo.Level,
        Protocol.ActivityType.PLAYER_CARD_NUM => NGlobal.MGame.CardInfoPackage.GetOwnedCardCount(),
        Protocol.ActivityType.DEMON_TOWER_MAX_HISTORY_LAYER => NGlobal.MGame.playerInfo.HistoryMaxTowerLayer,
        Protocol.ActivityType.ACTIVITY_DAY_COUNT => count,
        Protocol.ActivityType.ANCIENT_COMPLETED => NGlobal.MGame.AncientPackage.ChapterOf(goldId) ?? CurrentCount,
        Protocol.ActivityType.GODROAD_COMPLETED or Protocol.ActivityType.GOLD_ID_SHOPPING
            or Protocol.ActivityType.ITEM_GET or Protocol.ActivityType.CLOISTER_COMPLETED => goldId == GoldId ? CurrentCount + count : CurrentCount,
        _ => goldId >= GoldId ? CurrentCount + count : CurrentCount,
    };
}
