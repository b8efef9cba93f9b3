namespace Client.Features;

/// <summary>The draws that share a button. What the player has in them stands in lists, one entry for each draw.</summary>
public sealed partial class NDataActivityPackage
{
    private List<OperLimitTimeActivityInfo> _limitTime2 = [];
    private FreeLottoInfo? _lottoInfo2;

    /// <summary>Which of them the lobby shows, and which the player has chosen.</summary>
    public int HeroIndex { get; set; }
    public int SelectIndex { get; set; }

    public List<int> MyScore2 { get; set; } = [];
    public List<int> MyRank2 { get; set; } = [];
    public List<int> MyOperTimes { get; set; } = [];
    public List<bool> IsNotFree2 { get; set; } = [];

    /// <summary>By the server's clock. It is set to the seconds left.</summary>
    public List<int> FreeTime2 { get; set => field = [.. value.Select(static left => left + NGlobal.MGame.ServerTime())]; } = [];

    public bool IsLimitTimePoint2 { get; set => NForestRoot.Broadcast("_isLimitTimePoint2", field = value); }

    private OperLimitTimeActivityInfo? Selected => _limitTime2.ElementAtOrDefault(SelectIndex);

    public List<OperLimitTimeActivityInfo> GetOperLimitTimeActivityInfo2() => [.. _limitTime2];

    public bool IsOpenOperLimitTimeActivity2() => _limitTime2.ElementAtOrDefault(HeroIndex) is { } draw && NGlobal.MGame.playerInfo.Level >= draw.LimitRank;

    public int GetActorIdByOperLimitTime2() => Math.Max(0, _limitTime2.ElementAtOrDefault(HeroIndex)?.ActorId ?? 0);

    public void SetLottoInfo2(FreeLottoInfo? info) => _lottoInfo2 = info ?? Selected?.FreeLottoInfo;

    public FreeLottoInfo? GetLottoInfo2()
    {
        if (_lottoInfo2 == null)
            SetLottoInfo2(null);
        return _lottoInfo2;
    }

    public List<ActivityStepRewardSubInfo> StepRewardSubInfos2() => Steps(Selected);

    public List<int> GetScoreList2() => Targets(Selected);

    public List<NRewardItemData> GetStepRewardsByStep2(int step) => StepRewards(Selected, step);

    public List<ActivityRankingListSubInfo> ActivityRanking2ListInfos() => Ranks(Selected);

    public void SetIsGetReward2(int step)
    {
        if (WithTaken(Selected, step) is { } taken)
            _limitTime2[SelectIndex] = taken;
    }

    /// <param name="myScore">Stands in for the player's own in each draw, if it is more than 0.</param>
    public bool GetIsLimitTimePoint2(int myScore) =>
        _limitTime2.Where((draw, i) => HasReward(draw, myScore > 0 ? myScore : MyScore2[i]) || (!IsNotFree2[i] && FreeTimerIsOver2(i))).Any();

    public int LeftTime2(int index) => Math.Max(0, FreeTime2.ElementAtOrDefault(index) - NGlobal.MGame.ServerTime());

    public bool FreeTimerIsOver2(int index) => LeftTime2(index) == 0;

    /// <param name="free">It was a free draw, after which the next has to be waited for.</param>
    public void TakeDrawn2(LimitTimeActivityLottoResponse drawn, bool free)
    {
        if (Selected == null)
            return;

        SetLottoInfo2(drawn.FreeLottoInfo ?? new());
        (MyRank2[SelectIndex], MyScore2[SelectIndex], MyOperTimes[SelectIndex]) = (drawn.Rank, drawn.Score, drawn.OperTimes);
        if (free)
        {
            IsNotFree2[SelectIndex] = drawn.FreeLottoInfo is not { HasCountDownToNextFree: true };
            if (!IsNotFree2[SelectIndex])
                FreeTime2[SelectIndex] = NGlobal.MGame.ServerTime() + drawn.FreeLottoInfo!.CountDownToNextFree;
        }

        IsLimitTimePoint2 = GetIsLimitTimePoint2(0);
    }

    private void TakeLimitTimeDraws2(List<OperLimitTimeActivityInfo> draws)
    {
        _limitTime2 = draws;
        _lottoInfo2 = null;
        MyScore2 = [.. draws.Select(static draw => draw.MyScore)];
        MyRank2 = [.. draws.Select(static draw => draw.MyRanking)];
        MyOperTimes = [.. draws.Select(static draw => draw.OperTimes)];
        IsNotFree2 = [.. draws.Select(static draw => draw.FreeLottoInfo is not { HasCountDownToNextFree: true })];
        FreeTime2 = [.. draws.Select(static draw => draw.FreeLottoInfo?.CountDownToNextFree ?? 0)];
    }
}
