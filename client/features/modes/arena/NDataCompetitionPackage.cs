namespace Client.Features;

/// <summary>The arena as the server has last told of it.</summary>
public sealed class NDataCompetitionPackage : NDataPackage
{
    /// <summary>The server's mark of the fight that is under way; empty when there is none.</summary>
    internal string CompetitionSign { get; set; } = "";

    /// <summary>The player is the arena's champion, or was, which counts as its task done.</summary>
    public bool CompletionTaskComplete { get; set; }

    /// <summary>The player's place; 1 is the champion's.</summary>
    public int CurRank
    {
        get;
        set
        {
            field = value;
            CompletionTaskComplete |= value == 1;
        }
    }

    /// <summary>Today's fights.</summary>
    public int CurCompetionCount { get; set; }

    public NSyncTimer SyncCompetitionTimer { get; } = new();

    /// <summary>The seconds until the next fight, as they were when this was set.</summary>
    public int SyncCompetion
    {
        get;
        set
        {
            SyncCompetitionTimer.Start();
            field = value;
        }
    }

    /// <summary>Fights bought today, and how often the opponents were replaced.</summary>
    public int TodayBuyCount { get; set; }
    public int FreshCount { get; set; }

    /// <summary>By how many places the last fight has bettered the player's best rank.</summary>
    public int MaxRankingDepth { get; set; }

    public CompetitionHistoryListResponse? CompetitionHistoryListRes { get; set; }

    /// <summary>The rewards that wait: their ids, each with a 1.</summary>
    public Dictionary<int, int> SyncAwardsId { get; set; } = [];

    /// <summary>The best place ever.</summary>
    public int HistoryMaxRanking => NGlobal.MGame.playerInfo.CompetitionMaxRanking;

    /// <summary>Which page a script has open.</summary>
    public int ViewIndex { get; set; }

    /// <summary>What the rewards that were taken have brought, once <see cref="SetAllMoney"/> has counted it for a script.</summary>
    public int AddRmb { get; set; }
    public int AddGlod { get; set; }
    public int AddCurrency { get; set; }

    public override void ClearData()
    {
        base.ClearData();
        CompletionTaskComplete = false;
        TodayBuyCount = 0;
    }

    /// <param name="rankDown">The last rank that the award is for.</param>
    public int GetAwardStateById(int rankDown, int awardId) =>
        rankDown < HistoryMaxRanking ? AwardState.NotReached : SyncAwardsId.ContainsKey(awardId) ? AwardState.Waits : AwardState.Taken;

    public void SetAllMoney(int rankType) => (AddRmb, AddGlod, AddCurrency) = (
        TakenAwards.Sum(rankType, CommonAwardType.RMB), TakenAwards.Sum(rankType, CommonAwardType.GOLD), TakenAwards.Sum(rankType, CommonAwardType.ARENA_CURRENCY));

    public bool GetAwardBtnPoint() => SyncAwardsId.Count > 0;
}
