namespace Client.Game;

/// <summary>Matches between players of different servers, and fair matches.</summary>
public sealed partial class NManagerGame
{
    private const long Milliseconds = 1000;

    /// <summary>When they can be played, in milliseconds of the server's clock; 0 while that isn't known.</summary>
    public long CrossServerPvpStartTime { get; set; }
    public long CrossServerPvpEndTime { get; set; }
    public long CrossServerMasterGameStartTime { get; set; }
    public long CrossServerMasterGameEndTime { get; set; }

    public int HistoryHightestMasterPvpRank { get; set; }
    public int MasterPvpRankHistoryHightest { get; set; }
    public int CanMasterPvpInvitationStatus { get; set; }
    public string MasterPvpPlayerIds { get; set; } = "";

    /// <summary>The masters' ladder as the player has last seen it.</summary>
    public MasterGameFindEnemiesResponse MasterGame { get; set; } = new();

    public int crossServerCurrentEnemyId { get; set; }
    public int crossServerCurrentScore { get; set; }

    /// <summary>Fair matches that still bring a reward today.</summary>
    public int FPVPRewardNum { get; set; }
    public int FPVPRewardMaxNum { get; set; }
    public bool isFPVPRewardNumMinus { get; set; }

    /// <summary>The lobby hasn't yet asked whether a fair match is still running.</summary>
    public bool NeedCheckFairBattleExist { get; set; } = true;

    public bool FairPVPMoveLock { get; set; }

    /// <summary>Takes a fair match off those that bring a reward today, once for each match.</summary>
    public void CountFairMatch()
    {
        if (!isFPVPRewardNumMinus)
            FPVPRewardNum--;
        isFPVPRewardNumMinus = true;
    }

    /// <summary>An undecided match brings nothing. If an end that was seen here has taken it off, it is put back.</summary>
    public void SpareFairMatch()
    {
        if (isFPVPRewardNumMinus)
            FPVPRewardNum++;
        isFPVPRewardNumMinus = true;
    }

    public bool GetIsCrossServerPvping() => IsRunning(CrossServerPvpStartTime, CrossServerPvpEndTime);

    public bool GetIsCrossServerMasterGaming() => IsRunning(CrossServerMasterGameStartTime, CrossServerMasterGameEndTime);

    private bool IsRunning(long start, long end)
    {
        long now = ServerTime() * Milliseconds;
        return (start, end) != (0, 0) && NGlobal.FunctionList.IsDisplayByFunctionType((int)EFunctionType.CRS_PVP) && start <= now && now <= end;
    }
}
