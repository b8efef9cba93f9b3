namespace Client.Net;

public static partial class NRequest
{
    private const string Taken = "202", NotYet = "203";

    /// <summary>Asks how far the player is on one of the campaign's ladders.</summary>
    public static void RequestMapData(LevelType type) =>
        Send(Rpcs.LevelData, new() { LevelType = type }, reply => HandleLevelData(reply, type));

    public static void HandleLevelData(LevelDataResponse response, LevelType type) => NGlobal.MGame.LevelDataPackageByType(type)?.SetData(response);

    public static void HandleNightmareDailyCount(int count) => NGlobal.MGame.LevelNightmarePackage.NightmareDailyCount = count;

    /// <summary>Lets the server play a level that was won before; its rewards open over the present panel.</summary>
    public static void LevelMopUp(int LevelId, int time, Callback? callback) =>
        Send(Rpcs.LevelMopUp, new() { LevelId = LevelId, BecomeId = NGlobal.MGame.SelectBecomeID, Type = time }, reply =>
        {
            // Fewer than were asked for, if the day has no more.
            int made = reply.MopUpDropItems.Count is > 0 and var runs ? runs : time;
            var kind = LevelKinds.Chosen;
            kind.CountSweeps?.Invoke(made);
            if (kind.Package != null)
                TakeProgress(reply.MapData);
            if (reply.BecomeDailyCount is { } plays)
                Surprises.UpdateBecomeDailyCount(plays);
            var coins = RewardGains.Of(reply.PlayerInfo, CommonAwardType.BECOME_CURRENCY);
            Take(reply.PlayerInfo, reply.OwnedStuffInfo, hearts: reply.SyncHeart);
            TellLevelChange(reply.MapData);

            NContainerLobby.Instance?.OverLayerView("UIRaidsPanel", NIntent.With(("LevelMopUpData", reply), ("coins", coins)));
            NGlobal.MBehavior.MopUpLevel(LevelId, made);
            NGlobal.MGame.OfferSmallGame(
                reply.CanEnterSmallGame, reply.RandomValue, reply.CanGetGold, reply.CanGetRmb, (int)(NGlobal.MGame.ServerTime() + reply.LastTime));
            callback?.Invoke();
        });

    /// <summary>Asks how strong the player is in each part of the game, and how strong it should be.</summary>
    public static void RequestWantFightNumber(Callback<WantFightNumberResponse> callBack) =>
        Send(Rpcs.WantFightNumberRequest, new(), reply => callBack(reply));

    /// <summary>Pays for a flight what the player has collected, as far as the server has allowed it.</summary>
    /// <param name="callback">Learns whether it was paid.</param>
    public static void RequestSmallGameReward(int randomValue, int gold, int diamonds, Callback<bool> callback)
    {
        var request = new SmallGameRewardRequest
        {
            RandomValue = randomValue,
            Items =
            {
                new CommonItem { AwardType = CommonAwardType.GOLD, StuffItemId = 0, StuffItemCount = gold },
                new CommonItem { AwardType = CommonAwardType.RMB, StuffItemId = 0, StuffItemCount = diamonds },
            },
        };
        Send(Rpcs.SmallGameRewardRequest, request, reply =>
        {
            Take(reply.PlayerInfo);
            callback(true);
        }, refused: () => callback(false));
    }

    /// <summary>Buys further plays of a level for today.</summary>
    public static void BuyDailyCountRequest(int levelid) => Send(Rpcs.BuyLevelPlayNum, new() { LevelId = levelid }, reply =>
    {
        TakeProgress(reply.MapData);
        TellLevelChange(reply.MapData);
        Take(reply.PlayerInfo);
    });

    /// <summary>Opens a box of stars. If the server knows better, its boxes replace those here.</summary>
    public static void GetChapterStarRequest(ChapterStarAwardType _starAwardType, int _eliteOrCommon, int _chapter, Callback callback)
    {
        var request = new GetChapterStarAwardRequest { Type = _starAwardType, LevelType = (LevelType)_eliteOrCommon, Chapter = _chapter };
        Send(Rpcs.GetChapterStarAward, request, reply =>
        {
            var game = NGlobal.MGame;
            if (!reply.Result)
            {
                Views.Tip(NotYet);
                game.StarAwardPackage.InitData(reply.SyncData?.Datas ?? []);
                Views.Back();
                return;
            }

            Take(reply.Res);
            Views.Tip(Taken);
            game.StarAwardPackage.ResetIsGetData(_chapter, _eliteOrCommon, (int)_starAwardType);
            NForestRoot.Broadcast("_starBoxData", NIntent.With(("_chapter", _chapter), ("_pveType", _eliteOrCommon)));
            callback();
        });
    }

    /// <summary>Takes what the last level of a chapter gives once.</summary>
    public static void RequestRewardChapterAward(int levelID, Callback<RewardChapterAwardResponse>? callback) =>
        Send(Rpcs.RewardChapterAward, new() { LevelId = levelID }, reply => callback?.Invoke(reply));

    private static void TellLevelChange(LevelData? level) =>
        NForestRoot.Broadcast("_UpdataLevelUp", NIntent.With(("LevelInfoId", (level?.LevelId ?? 0).AsText()), ("NetLevelData", level)));
}
