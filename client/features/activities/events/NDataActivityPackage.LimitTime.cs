namespace Client.Features;

/// <summary>Draws for one hero: one has a button of its own in the lobby, all others share a second.</summary>
public sealed partial class NDataActivityPackage
{
    private const int OwnButton = 1, SharedButton = 2;
    private const string DrawEnds = "LimitActivityCountdownEvent", OtherDrawEnds = "LimitActivityCountdownEvent2";

    private List<LimitTimeDraw> _otherDraws = [];

    public LimitTimeDraw? LimitTimeDraw { get; private set; }

    /// <summary>Which of the others the lobby shows, and which the player has chosen.</summary>
    public int HeroIndex { get; set; }
    public int SelectIndex { get; set; }

    /// <summary>The heroes of the last draw, which scripts celebrate.</summary>
    public List<ShowNewCard> ShowNewcards { get; private set; } = [];

    public List<LimitTimeDraw> GetOperLimitTimeActivityInfo() => LimitTimeDraw is { } draw ? [draw] : [];

    public List<LimitTimeDraw> GetOperLimitTimeActivityInfo2() => [.. _otherDraws];

    public bool IsOpenOperLimitTimeActivity() => LimitTimeDraw != null;

    public bool IsOpenOperLimitTimeActivity2() => _otherDraws.ElementAtOrDefault(HeroIndex) is { } draw && NGlobal.MGame.playerInfo.Level >= draw.Info.LimitRank;

    public int GetActorIdByOperLimitTime2() => Math.Max(0, _otherDraws.ElementAtOrDefault(HeroIndex)?.Info.ActorId ?? 0);

    /// <param name="myScore">Stands in for the player's own, if it is more than 0.</param>
    public bool GetIsLimitTimePoint(int myScore) => LimitTimeDraw is { } draw && (draw.HasReward(myScore) || draw.IsFree);

    public bool GetIsLimitTimePoint2(int myScore) => _otherDraws.Exists(draw => draw.HasReward(myScore) || draw.IsFree);

    public void SetShowNewCard(IEnumerable<ShowNewCard> heroes) => ShowNewcards = [.. heroes];

    private void TakeLimitTimeDraws(GetOperLimitTimeActivityResponse? draws)
    {
        LimitTimeDraw = draws?.Info.LastOrDefault(static info => info.ClientUseParam == OwnButton) is { } own ? new(own) : null;
        _otherDraws = [.. (draws?.Info ?? []).Where(static info => info.ClientUseParam == SharedButton).Select(static info => new LimitTimeDraw(info))];
        Watch(DrawEnds, LimitTimeDraw?.Info.EndTime, callbackActivity);
        Watch(OtherDrawEnds, _otherDraws.Select(static draw => (int?)draw.Info.EndTime).Min(), callbackActivity2);
    }

    private static void Watch(string countdown, int? end, CountdownEventDelegate ended)
    {
        if (NGlobal.ManagerCountdown is not { } countdowns)
            return;

        if (countdowns.IsExistCountdownEventByName(countdown))
            countdowns.RemoveCountdownEvent(countdown);
        if (end is { } time)
            countdowns.AddCountdownEventByEndTime(countdown, time, ended);
    }

    private static void callbackActivity(object?[] param) => End("_isShowBtn", "UITimerGetHero");

    private static void callbackActivity2(object?[] param) => End("_isShowBtn2", "UITimerGetHero2");

    private static void End(string button, string panel)
    {
        NForestRoot.Broadcast(button, false);
        if (NContainerLobby.Instance is { } lobby && lobby.TopViewName() == panel)
            lobby.BackView();
    }
}
