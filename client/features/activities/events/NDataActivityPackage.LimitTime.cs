/*
 * Keeps the hero draw that has its own lobby button, with the player's score, rank and free-draw
 * timer in it. TakeLimitTimeDraws loads it from the server's reply, hands the shared-button draws
 * to TakeLimitTimeDraws2 and sets both countdowns; when one ends, its button is hidden and its
 * panel left. TakeDrawn updates the state after a draw and works out the point from it. The static
 * helpers get the draw as a parameter, because the shared-button draws use them too.
 */
namespace Client.Features;

/// <summary>Draws for one hero that run for some days: one has a button of its own in the lobby, all others share a second.</summary>
public sealed partial class NDataActivityPackage
{
    private const int OwnButton = 1, SharedButton = 2;
    private const string DrawEnds = "LimitActivityCountdownEvent", OtherDrawEnds = "LimitActivityCountdownEvent2";

    private OperLimitTimeActivityInfo? _limitTime;
    private FreeLottoInfo? _lottoInfo;

    public int MyScore { get; set; }

    /// <summary>0 for none yet.</summary>
    public int MyRank { get; set; }

    /// <summary>It never has a free draw.</summary>
    public bool IsNotFree { get; set; }

    /// <summary>When the next free draw is there, by the server's clock. It is set to the seconds left.</summary>
    public int FreeTime { get; set => field = value + NGlobal.MGame.ServerTime(); }

    public bool IsShowLimitTimeBtn { get; set => NForestRoot.Broadcast("_isShowBtn", field = value); }

    public bool IsLimitTimePoint { get; set => NForestRoot.Broadcast("_isLimitTimePoint", field = value); }

    /// <summary>The heroes of the last draw, which scripts celebrate.</summary>
    public List<ShowNewCard> ShowNewcards { get; private set; } = [];

    public List<OperLimitTimeActivityInfo> GetOperLimitTimeActivityInfo() => _limitTime is { } draw ? [draw] : [];

    public bool IsOpenOperLimitTimeActivity() => _limitTime != null;

    public void SetLottoInfo(FreeLottoInfo? info) => _lottoInfo = info ?? _limitTime?.FreeLottoInfo;

    public FreeLottoInfo? GetLottoInfo()
    {
        if (_lottoInfo == null)
            SetLottoInfo(null);
        return _lottoInfo;
    }

    public List<ActivityStepRewardSubInfo> StepRewardSubInfos() => Steps(_limitTime);

    public List<int> GetScoreList() => Targets(_limitTime);

    public List<NRewardItemData> GetStepRewardsByStep(int step) => StepRewards(_limitTime, step);

    public List<ActivityRankingListSubInfo> ActivityRankingListInfos() => Ranks(_limitTime);

    public void SetIsGetReward(int step) => _limitTime = WithTaken(_limitTime, step);

    /// <param name="myScore">Stands in for the player's own, if it is more than 0.</param>
    public bool GetIsLimitTimePoint(int myScore) =>
        _limitTime is { } draw && (HasReward(draw, myScore > 0 ? myScore : MyScore) || (!IsNotFree && FreeTimerIsOver()));

    /// <summary>
    /// A time that has passed gives 0, not a negative number, so a FreeTime that was never set
    /// counts as over.
    /// </summary>
    public int LeftTime() => Math.Max(0, FreeTime - NGlobal.MGame.ServerTime());

    public bool FreeTimerIsOver() => LeftTime() == 0;

    public void SetShowNewCard(IEnumerable<ShowNewCard> heroes) => ShowNewcards = [.. heroes];

    /// <param name="free">It was a free draw, after which the next has to be waited for.</param>
    public void TakeDrawn(LimitTimeActivityLottoResponse drawn, bool free)
    {
        // An empty object stands in for a missing info, because null would bring back the info
        // that was loaded with the draw.
        SetLottoInfo(drawn.FreeLottoInfo ?? new());
        (MyRank, MyScore) = (drawn.Rank, drawn.Score);
        if (free)
            WaitForFree(drawn.FreeLottoInfo);
        // Comes last, since it reads IsNotFree, FreeTime and, for a score of 0, MyScore, which the
        // steps above may have changed.
        IsLimitTimePoint = GetIsLimitTimePoint(drawn.Score);
    }

    private void TakeLimitTimeDraws(GetOperLimitTimeActivityResponse? draws)
    {
        // If several draws name the own button, the last one counts. The others are dropped, as
        // the filter below lets only SharedButton through.
        _limitTime = draws?.Info.LastOrDefault(static info => info.ClientUseParam == OwnButton);
        _lottoInfo = null;
        if (_limitTime is { } draw)
        {
            (MyScore, MyRank) = (draw.MyScore, draw.MyRanking);
            WaitForFree(draw.FreeLottoInfo);
        }

        TakeLimitTimeDraws2([.. (draws?.Info ?? []).Where(static info => info.ClientUseParam == SharedButton)]);
        NGlobal.ManagerCountdown?.Watch(DrawEnds, _limitTime?.EndTime, callbackActivity);
        // Follows the shared draw that ends first. The cast to a nullable number makes Min give
        // null for an empty list, where plain numbers would throw.
        NGlobal.ManagerCountdown?.Watch(OtherDrawEnds, _limitTime2.Select(static other => (int?)other.EndTime).Min(), callbackActivity2);
    }

    private void WaitForFree(FreeLottoInfo? info)
    {
        // No info and info without a countdown both mean no free draw. FreeTime then keeps its old
        // value, so IsNotFree has to be asked first.
        IsNotFree = info is not { HasCountDownToNextFree: true };
        // The setter adds the server's clock: 3600 seconds left at clock 10000 are stored as
        // 13600.
        if (!IsNotFree)
            FreeTime = info!.CountDownToNextFree;
    }

    private static List<ActivityStepRewardSubInfo> Steps(OperLimitTimeActivityInfo? draw) => [.. draw?.StepRewardInfo?.SubInfo ?? []];

    private static List<int> Targets(OperLimitTimeActivityInfo? draw) => [.. Steps(draw).Select(static step => step.Target)];

    private static List<ActivityRankingListSubInfo> Ranks(OperLimitTimeActivityInfo? draw) => [.. draw?.RankingListInfo?.SubInfo ?? []];

    private static List<NRewardItemData> StepRewards(OperLimitTimeActivityInfo? draw, int step) =>
        [.. Steps(draw).Where(one => one.Step == step).SelectMany(static one => one.Rewards).Select(NRewardItemData.Of)];

    /// <summary>
    /// A step with a target of 100 waits from a score of 100 on, until it is marked as taken.
    /// </summary>
    private static bool HasReward(OperLimitTimeActivityInfo draw, int score) => Steps(draw).Exists(step => !step.IsGetReward && step.Target <= score);

    /// <summary>
    /// Marks the first step of that number, on the object that With hands over, so callers have to
    /// store the result. No draw gives null.
    /// </summary>
    private static OperLimitTimeActivityInfo? WithTaken(OperLimitTimeActivityInfo? draw, int step) =>
        draw?.With(copy => copy.StepRewardInfo?.SubInfo.FirstOrDefault(one => one.Step == step)?.IsGetReward = true);

    private static void callbackActivity(object?[] param) => End("_isShowBtn", "UITimerGetHero");

    private static void callbackActivity2(object?[] param) => End("_isShowBtn2", "UITimerGetHero2");

    /// <summary>
    /// Goes back only if the panel of the ended draw is on top, as BackView would otherwise leave a
    /// different one.
    /// </summary>
    private static void End(string button, string panel)
    {
        NForestRoot.Broadcast(button, false);
        if (NContainerLobby.Instance is { } lobby && lobby.TopViewName() == panel)
            lobby.BackView();
    }
}
