namespace Client.Net;

/// <summary>The road above the clouds: its stops, their chests, and the teams that hold them.</summary>
public static partial class NRequest
{
    /// <summary>The twelfth chest is a good moment to ask for a rating.</summary>
    private const int Twelfth = 11;

    /// <summary>Every third chest is larger.</summary>
    private const int LargeEvery = 3;

    /// <param name="reset">Begins the road anew, which a day allows only so often. The callback runs again when the player has taken what was left in chests.</param>
    public static void RequestGodRoad(bool reset, Callback callback) => Send(Rpcs.GodRoad, new() { Isreset = reset }, reply =>
    {
        var game = NGlobal.MGame;
        if (reset)
        {
            ForgetTeam(PlayerTeamIndex.PlayerTeam_GodRoad);
            game.godRoadMercenaryInfos.Clear();
            game.CardInfoPackage.ResetCardInfoHpMp(KeptHealth.Road, hp: 1, mp: 0);
            game.ShenShouPackage.ResetShenShouInfoRate((int)LevelType.ELTypeGodRoad, hp: 1);
        }

        game.godRoadCacheData = reply;
        callback();
        if (reply.Rewards is { } left)
            ShowRoadGains(left, chest: 0, callback);
    });

    /// <summary>Passes the stops that the player has won before. The callback runs when the player has seen what that brings.</summary>
    public static void RequestGodRoadMopUp(int mopupindex, Callback? callback) =>
        Send(Rpcs.GodRoadMopUp, new() { MopUpToIndex = mopupindex }, reply =>
        {
            NGlobal.MGame.godRoadCacheData = reply.Godroad;
            ShowRoadGains(reply.Rewards ?? new(), chest: 0, callback);
        });

    /// <summary>Opens the chest of the last stop that was won. The callback runs when it is open, and again when its contents were taken.</summary>
    /// <param name="index">The stop, from 0.</param>
    public static void RequestGodRoadBoxReward(int index, Callback callback) => Send(Rpcs.GodRoadBoxReward, new(), reply =>
    {
        NGlobal.MGame.godRoadCacheData = NGlobal.MGame.godRoadCacheData?.With(static road => road.GetReward = true);
        callback();
        ShowRoadGains(reply.Rewards ?? new(), chest: (index + 1) % LargeEvery != 0 ? 1 : index == Twelfth ? 3 : 2, callback);
        if (index == Twelfth)
            NManagerPlatform.Instance.RatedGame(nameof(LevelType.ELTypeGodRoad), 1);
    });

    public static void GodRoadStart(string playerids, int teamid, int index, int shenShouId) =>
        WithAnyTeam(index, playerids, teamid, shenShouId, RequestGodRoadStart);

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
        Report(Rpcs.GodRoadEnd, request, reply =>
        {
            if (!reply.Result)
            {
                callback();
                return;
            }

            TakeHeroes(reply.OwnedCardInfo, game.godRoadMercenaryInfos);
            game.ShenShouPackage.AddOwnedShenShou(reply.OwnedShenShouInfo);
            game.godRoadCacheData = reply.Data ?? game.godRoadCacheData;
            Take(reply.PlayerInfo);
            if (NGlobal.MPhase.CurAttackHP <= 0)
                ForgetTeam(PlayerTeamIndex.PlayerTeam_GodRoad);
            callback();
            if (won)
                NGlobal.MBehavior.GodRoadWon();
        });
    }

    private static void ShowRoadGains(CommonRewardRes given, int chest, Callback? taken) =>
        NContainerLobby.Instance?.OpenRewardInfo(RewardGains.Of(given, CommonAwardType.GOLD, CommonAwardType.REMOTE_CURRENCY), ERewardTip.Box, () =>
        {
            Take(given);
            taken?.Invoke();
        }, chest);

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
