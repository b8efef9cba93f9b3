/*
 * Begins the levels that the player's own heroes fight and reports how they ended. LevelStart
 * reaches LevelStartMessage either directly or once the team is dealt with, and the reply becomes
 * the battle's scene through StartLevel and LevelScene. LevelEnd sends the outcome, writes the
 * reply into the game's state and hands a LevelEndData to its callback. Both ends read the chosen
 * level from NGlobal.MGame, so it must be set before the start and stay the same until the reply
 * to the end has been handled.
 */
namespace Client.Net;

/// <summary>Levels that the player's own heroes fight: their beginning and what they bring.</summary>
public static partial class NRequest
{
    /// <summary>Saves the team if the server has another one, then begins the chosen level.</summary>
    public static void LevelStart(string playerids, int teamid, int shenShouId)
    {
        // With hired heroes the cards come from PveMercenaryCardList, so the player's own team is
        // left as it is and the message goes out at once.
        if (NGlobal.MGame.HiredPackage.Fights)
            LevelStartMessage();
        else
            WithTeam(PlayerTeamIndex.PlayerTeam_Pve, playerids, teamid, shenShouId, LevelStartMessage);
    }

    /// <param name="sMD5">The signature of the result.</param>
    public static void LevelEnd(EBattleRes eBR, string sMD5, string sVideoData, string sStatisticData, Callback<LevelEndData> callback)
    {
        var game = NGlobal.MGame;
        var field = NGlobal.MBattleField;
        // Any result other than EBR_Win is sent as not cleared. The signature travels in UserData.
        var request = new LevelEndRequest
        {
            LevelId = game.SelectLevelID,
            LevelClear = eBR == EBattleRes.EBR_Win,
            ClearCount = field.CurrentRound,
            TotalCount = field.SumTurnCount,
            VideoData = sVideoData,
            StatisticData = sStatisticData,
            UserData = sMD5,
            IsSpecial = game.HiredPackage.Fights,
        };
        Report(Rpcs.LevelEnd, request, reply =>
        {
            // Other kinds of levels answer alike, but know nothing of these.
            game.IsHavaUseSpecial = reply.IsHavaUseSpecial;
            HandleNightmareDailyCount(reply.NightmareDailyCount);
            TakeProgress(reply.MapData);
            // Runs before the callback, so whoever is called finds the game's state already
            // brought up to date.
            var end = TakeLevelEnd(reply);
            end.CanPlay = reply.CanEnterSmallGame;
            if (end.CanPlay)
            {
                (end.RandomNum, end.canGetGold, end.canGetRmb) = (reply.RandomValue, reply.CanGetGold, reply.CanGetRmb);
                // LastTime is a span that starts now, and the sum is the moment it ends: at server
                // time 1000 with 60 left, CanPlayTime is 1060.
                end.CanPlayTime = (int)(game.ServerTime() + reply.LastTime);
            }

            callback(end);
        });
    }

    private static void LevelStartMessage() =>
        Send(Rpcs.LevelStart, new() { LevelId = NGlobal.MGame.SelectLevelID }, static reply => StartLevel(EGameType.EGT_PVE, reply));

    /// <summary>Begins a battle of the player's own heroes against monsters.</summary>
    private static void StartLevel(EGameType type, LevelStartResponse reply) => StartGame(LevelScene(type, reply));

    private static LevelSceneData LevelScene(EGameType type, LevelStartResponse reply)
    {
        var game = NGlobal.MGame;
        Take(hearts: reply.SyncHeart);
        // A reply without a ShenShou still gives a list with one empty entry, so readers can count
        // on index 0.
        return new()
        {
            gameType = type,
            playerCardInfo = [.. game.HiredPackage.Fights ? game.PveMercenaryCardList : (IEnumerable<OwnedCardInfo>)reply.OwnedCardInfo],
            shenShouInfo = [reply.OwnedShenShouInfo ?? new()],
            monsterDropList = [.. reply.MonsterDrop],
            bossDropList = [.. reply.BossDrop],
            playerTreasureProperty = reply.CardTreasureProperty,
        };
    }

    /// <summary>How far the player is with the chosen level.</summary>
    private static void TakeProgress(LevelData? level)
    {
        // A reply without a record leaves the present one untouched.
        if (level != null)
            NGlobal.MGame.ReplaceLevelData((int)NGlobal.MGame.SelectLevelType, level);
    }

    private static LevelEndData TakeLevelEnd(LevelEndResponse reply)
    {
        var game = NGlobal.MGame;
        // Built before Take gets the reply, because oldOwnedCardInfo has to look up the heroes as
        // they were before the battle. It has one entry for each card of the reply, in the same
        // order, and an empty one for a hero not found, so old and new cards pair up by index.
        var end = new LevelEndData
        {
            result = reply.Result,
            resultStar = reply.ResultStar,
            accountExpAdd = reply.AccountExpAdd,
            actorExpAdd = reply.ActorExpAdd,
            goldAdd = reply.GoldAdd,
            bossType = (BossType)(NGlobal.MapInfoList[game.SelectLevelID]?.BossType ?? 0),
            oldOwnedCardInfo = [.. reply.OwnedCardInfo.Select(hero => game.CardInfoPackage.GetOwnedCardInfo(hero.ActorId) ?? new())],
            ownedCardInfo = [.. reply.OwnedCardInfo],
            levelDropItem = [.. reply.DropItem],
            ownedStuffInfo = [.. reply.OwnedStuffInfo],
            playerinfo = reply.PlayerInfo,
        };
        Take(reply.PlayerInfo, reply.OwnedStuffInfo, reply.OwnedCardInfo, reply.SyncHeart, courage: reply.SyncCouragePoint);
        return end;
    }
}
