/*
 * Sends the ancient dungeon's requests and keeps what the replies tell in the AncientPackage
 * before callers hear of them. A battle starts in steps: AncientStart gets the id of the saved
 * team, UpdatePlayerTeam sends the heroes, and AncientLevelStartMessage then asks for the battle
 * and starts the game. AncientLevelEnd reports how it went. Both ends of a battle read
 * SelectPointID and SelectLevelID, so these must be set before the start and stay until the end is
 * reported.
 */
namespace Client.Net;

/// <summary>The ancient dungeon.</summary>
public static partial class NRequest
{
    private static NDataAncientPackage Ancient => NGlobal.MGame.AncientPackage;

    /// <summary>Asks how far each chapter is.</summary>
    public static void RequestEnterAncient(Callback<EnterAncientResponse> callback) => Send(Rpcs.EnterAncient, new(), reply =>
    {
        // A total of 0 counts as 1: with TodayTime 0 levels still pay, with 1 they don't.
        Ancient.LeftToday = reply.TodayTime < Math.Max(1, reply.TotalTime);
        callback(reply);
    });

    /// <summary>Lets the server play a level that was won before. Whoever asks shows what it gives and then takes it.</summary>
    public static void RequestMopUpAncient(int level, Callback<MopUpAncientResponse> callback) => Send(Rpcs.MopUpAncient, new() { LevelId = level }, reply =>
    {
        // The sweep may have used up today's count, so it is unknown until RequestEnterAncient
        // asks again.
        Ancient.LeftToday = null;
        callback(reply);
    });

    /// <summary>Asks who has been through a level with the weakest teams.</summary>
    public static void RequestAncientThrough(int level, Callback<AncientLeveThroughResponse> callback) =>
        Send(Rpcs.AncientLeveThrough, new() { LevelId = level }, reply => callback(reply));

    /// <summary>Begins the chosen battle of the chosen level.</summary>
    public static void AncientStart(string playerids, int PlayerTeam_Ancient_team, int shenShouId) => RequestAncientPlayerTeam(
        PlayerTeam_Ancient_team, team => UpdatePlayerTeam(PlayerTeam_Ancient_team, team, playerids, shenShouId, "", AncientLevelStartMessage));

    /// <summary>Tells the id of a saved team. The player waits on, for what the caller asks next.</summary>
    public static void RequestAncientPlayerTeam(int teamIndex, Callback<int> callback)
    {
        StartWait();
        WithSavedTeam((PlayerTeamIndex)teamIndex, team => callback(team.TeamId));
    }

    public static void AncientLevelEnd(EBattleRes eBR, Callback<LevelEndData> callback)
    {
        var game = NGlobal.MGame;
        var request = new AncientLevelEndRequest
        {
            LevelId = game.SelectPointID, BattleId = game.SelectLevelID, LevelClear = eBR == EBattleRes.EBR_Win, ClearCount = NGlobal.MBattleField.CurrentRound,
        };
        Report(Rpcs.AncientLevelEnd, request, reply =>
        {
            // Worked out before Take gets the same PlayerInfo, so nothing that Take does can enter
            // into the gain.
            var diamonds = RewardGains.Of(reply.PlayerInfo, CommonAwardType.RMB);
            Take(reply.PlayerInfo, reply.OwnedStuffInfo, reply.OwnedCardInfo);
            Ancient.LeftToday = null;
            // The id comes from the request, not from the present selection, which may have
            // changed by now. A battle that doesn't end the level moves no progress, and Pass
            // ignores a level that isn't beyond the one reached.
            if (reply.LevelEnd && NGlobal.SysAncientLevel[request.LevelId] is { } won)
                Ancient.Pass(won);
            callback(new()
            {
                coins = diamonds,
                result = reply.LevelClear,
                levelEnd = reply.LevelEnd,
                goldAdd = reply.GoldAdd,
                ownedCardInfo = [.. reply.OwnedCardInfo],
                ownedShenShouInfo = reply.ShenShouInfo ?? new(),
                levelDropItem = [.. reply.DropItem],
                ownedStuffInfo = [.. reply.OwnedStuffInfo],
            });
        });
    }

    private static void AncientLevelStartMessage()
    {
        var game = NGlobal.MGame;
        Send(Rpcs.AncientLevelStart, new() { LevelId = game.SelectPointID, BattleId = game.SelectLevelID }, static reply =>
        {
            var (own, enemy) = (reply.OwnInfo ?? new(), reply.EnemyInfo);
            // SetTeam writes to the first or second team by the package's times, so that must
            // still be the battle being started. Without OwnInfo all places become 0.
            Ancient.SetTeam([.. own.OwnedCardInfo.Select(static hero => hero.Id)]);
            StartGame(new()
            {
                gameType = enemy is null ? EGameType.EGT_Ancient_PVE : EGameType.EGT_Ancient_PVP,
                playerCardInfo = [.. own.OwnedCardInfo],
                shenShouInfo = [own.OwnedShenShouInfo ?? new()],
                playerTreasureProperty = own.CardTreasureProperty,
                enemyPlayerCardInfo = enemy is null ? null : [.. enemy.OwnedCardInfo],
                enemyShenShouInfo = enemy is null ? null : [enemy.OwnedShenShouInfo ?? new()],
            });
        });
    }
}
