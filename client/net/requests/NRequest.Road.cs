namespace Client.Net;

/// <summary>The road above the clouds: its stops, their chests, and the teams that hold them.</summary>
public static partial class NRequest
{
    /// <summary>Where the player stands when the chest of the twelfth stop is opened, which is a good moment to ask for a rating.</summary>
    private const int AfterTwelfth = 13;

    /// <param name="reset">Begins the road anew, which a day allows only so often.</param>
    public static void RequestGodRoad(bool reset, Callback callback) => Send(Rpcs.GodRoad, new() { Isreset = reset }, reply =>
    {
        var game = NGlobal.MGame;
        if (reset)
        {
            ForgetTeam(PlayerTeamIndex.PlayerTeam_GodRoad);
            game.godRoadMercenaryInfos.Clear();
        }

        game.godRoadCacheData = reply;
        callback();
    });

    /// <summary>Passes the stops that the player has won on an earlier day.</summary>
    public static void RequestGodRoadMopUp(int mopupindex, Callback<CommonRewardRes> callback) =>
        Send(Rpcs.GodRoadMopUp, new() { MopUpToIndex = mopupindex }, reply =>
        {
            NGlobal.MGame.godRoadCacheData = reply.Godroad;
            callback(reply.Rewards ?? new());
        });

    /// <summary>Opens the chest of the last stop that was won. Whoever asks shows what was in it and then takes it.</summary>
    public static void RequestGodRoadBoxReward(Callback<CommonRewardRes> callback) => Send(Rpcs.GodRoadBoxReward, new(), reply =>
    {
        NGlobal.MGame.godRoadCacheData = NGlobal.MGame.godRoadCacheData?.With(static road => road.GetReward = true);
        callback(reply.Rewards ?? new());
        if (NGlobal.MGame.godRoadCacheData?.CurrentItem == AfterTwelfth)
            NManagerPlatform.Instance.RatedGame(nameof(LevelType.ELTypeGodRoad), 1);
    });

    public static void GodRoadStart(string playerids, int teamid, int index, int shenShouId) =>
        WithTeam((PlayerTeamIndex)index, playerids, teamid, shenShouId, RequestGodRoadStart);

    public static void RequestGodRoadEnd(EBattleRes eBR, string sMD5, HpMpTexts left, Callback callback)
    {
        var game = NGlobal.MGame;
        bool won = eBR == EBattleRes.EBR_Win;
        var request = new GodRoadEndRequest
        {
            LevelClear = won,
            UserActorHpMp = left.Heroes,
            EnemyHpMp = left.Enemies,
            ShenShouHp = left.Beast,
            EnemyShenShouHp = left.EnemyBeast,
            UserData = sMD5,
        };
        Send(Rpcs.GodRoadEnd, request, reply =>
        {
            TakeHeroes(reply.OwnedCardInfo, game.godRoadMercenaryInfos);
            if (reply.OwnedShenShouInfo is { } beast)
                game.ShenShouPackage.AddOwnedShenShou(beast);
            game.godRoadCacheData = reply.Data ?? game.godRoadCacheData;
            if (!won)
                ForgetTeam(PlayerTeamIndex.PlayerTeam_GodRoad);
            callback();
        });
    }

    private static void RequestGodRoadStart() => Send(Rpcs.GodRoadStart, new(), reply =>
    {
        var game = NGlobal.MGame;
        if (!reply.Result)
            return;

        game.SelectLevelID = NConstValue.GodRoadID;
        StartGame(new()
        {
            gameType = EGameType.EGT_GodRoad,
            playerCardInfo = Fill(TakeHeroes(reply.OwnedCardInfo, game.godRoadMercenaryInfos)),
            enemyPlayerCardInfo = [.. game.godRoadCacheData?.PlayerCards ?? []],
            shenShouInfo = [reply.OwnedShenShouInfo ?? new()],
            enemyShenShouInfo = [game.godRoadCacheData?.EnemyShenShouInfo ?? new()],
            playerTreasureProperty = reply.CardTreasureProperty,
        });
    });
}
