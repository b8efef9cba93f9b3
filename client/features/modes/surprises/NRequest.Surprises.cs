/*
 * Carries the surprise levels' calls to the server: starting one, reporting its end and buying
 * more plays. BecomeStart hands BecomeStartMessage to WithTeam, which begins the level once the
 * team is settled. Start and end both read SelectLevelID and SelectBecomeID from NGlobal.MGame
 * when they are sent, so these must be set before the start and still hold when the end is
 * reported. Counts that come back go into the become package, from which the screens read the
 * plays that are left.
 */
namespace Client.Net;

/// <summary>Surprise levels.</summary>
public static partial class NRequest
{
    private const int AllStars = 3;

    private static NDataBecomePackage Surprises => NGlobal.MGame.BecomePackage;

    /// <summary>Saves the team if the server has another one, then begins the chosen level.</summary>
    public static void BecomeStart(string playerids, int teamid, int shenShouId) =>
        WithTeam(PlayerTeamIndex.PlayerTeam_Become, playerids, teamid, shenShouId, BecomeStartMessage);

    public static void BecomeEnd(EBattleRes eBR, string sMD5, Callback<LevelEndData> callback)
    {
        var game = NGlobal.MGame;
        var request = new BecomeEndRequest
        {
            SysLevelId = game.SelectLevelID,
            SysBecomeID = game.SelectBecomeID,
            LevelClear = eBR == EBattleRes.EBR_Win,
            ClearCount = 1,
            TotalCount = NGlobal.MBattleField.SumTurnCount,
            UserData = sMD5,
        };
        Report(Rpcs.BecomeEnd, request, reply =>
        {
            // A reply without LevelEndResponse still reaches the callback: null goes in here, and
            // an empty response into TakeLevelEnd.
            var coins = RewardGains.Of(reply.LevelEndResponse?.PlayerInfo, CommonAwardType.BECOME_CURRENCY);
            var end = TakeLevelEnd(reply.LevelEndResponse ?? new());
            end.coins = coins;
            if (end.resultStar == AllStars)
                game.LevelInfoPackage.AddLevel3Star(game.SelectLevelID);
            // The server may leave the count out; the stored one then stays as it is.
            if (reply.BecomeDailyCount is { } plays)
                Surprises.UpdateBecomeDailyCount(plays);
            callback(end);
        });
    }

    public static void BuyBecomeDailyCountRequest(int becomeid, Callback enoughCallBack) => Send(Rpcs.BuyBecomePlayNum, new() { BecomeId = becomeid }, reply =>
    {
        if (reply.BecomeDailyCount is { } plays)
            Surprises.UpdateBecomeDailyCount(plays);
        Take(reply.PlayerInfo);
        // Called last, so that a redraw from here finds the new count and player data.
        enoughCallBack();
    });

    private static void BecomeStartMessage()
    {
        var game = NGlobal.MGame;
        Send(Rpcs.BecomeStart, new() { SysLevelId = game.SelectLevelID, SysBecomeID = game.SelectBecomeID }, static reply => StartLevel(EGameType.EGT_BeCome, new()
        {
            SyncHeart = reply.SyncHeart,
            MonsterDrop = { reply.MonsterDrop },
            BossDrop = { reply.BossDrop },
            OwnedCardInfo = { reply.OwnedCardInfo },
            OwnedShenShouInfo = reply.OwnedShenShouInfo,
            CardTreasureProperty = reply.CardTreasureProperty,
        }));
    }
}
