namespace Client.Features;

/// <summary>A draw for one hero that runs for some days. What it scores makes a ranking.</summary>
public sealed class LimitTimeDraw
{
    public LimitTimeDraw(OperLimitTimeActivityInfo info)
    {
        (Info, Score, Rank, Times) = (info, info.MyScore, info.MyRanking, info.OperTimes);
        Take(info.FreeLottoInfo);
    }

    public OperLimitTimeActivityInfo Info { get; }
    public int Score { get; private set; }

    /// <summary>0 for none yet.</summary>
    public int Rank { get; private set; }
    public int Times { get; private set; }

    /// <summary>It never has a free draw.</summary>
    public bool IsNotFree { get; private set; }

    /// <summary>When the next free draw is there, by the server's clock.</summary>
    public int FreeTime { get; private set; }

    public int LeftTime => Math.Max(0, FreeTime - NGlobal.MGame.ServerTime());

    public bool IsFree => !IsNotFree && LeftTime == 0;

    public IReadOnlyList<ActivityStepRewardSubInfo> Steps => Info.StepRewardInfo?.SubInfo ?? [];
    public IReadOnlyList<ActivityRankingListSubInfo> Ranks => Info.RankingListInfo?.SubInfo ?? [];

    public void Take(LimitTimeActivityLottoResponse drawn)
    {
        (Score, Rank, Times) = (drawn.Score, drawn.Rank, drawn.OperTimes);
        Take(drawn.FreeLottoInfo);
    }

    /// <summary>The reward of a score waits.</summary>
    /// <param name="score">Stands in for the player's own, if it is more than 0.</param>
    public bool HasReward(int score) => Steps.Any(step => !step.IsGetReward && step.Target <= (score > 0 ? score : Score));

    public void SetIsGetReward(int step) => Steps.FirstOrDefault(one => one.Step == step)?.IsGetReward = true;

    private void Take(FreeLottoInfo? free)
    {
        IsNotFree = free is not { HasCountDownToNextFree: true };
        FreeTime = IsNotFree ? 0 : NGlobal.MGame.ServerTime() + free!.CountDownToNextFree;
    }
}
