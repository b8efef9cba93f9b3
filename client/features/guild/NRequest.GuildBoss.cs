/*
 * Carries the guild boss from the choice of a level through the battle to its ranking.
 * GuildPveStart saves the team, asks for the battle and starts it with the boss's remaining
 * health; during and after the fight the damage and the clearing are sent through Report instead
 * of Send. The start names the level selected by the player, while those later reports name
 * PublishLevel from GuildLevels. The ranking request is apart from this path and stores its answer
 * in GuildPackage before the callback runs.
 */
namespace Client.Net;

/// <summary>The boss that a guild fights together.</summary>
public static partial class NRequest
{
    private static NDataGuildLevelPackage GuildLevels => NGlobal.MGame.GuildPackage.GuildLevelPackage;

    public static void RequestGuildLevel(Callback<GuildLevelResponse> callback) => Send(Rpcs.GuildLevel, new(), reply => callback(reply));

    public static void RequestPublishGuildLevel(int levelId, Callback<PublishGuildLevelResponse> callback) =>
        Send(Rpcs.PublishGuildLevel, new() { PublishLevelId = levelId }, reply => callback(reply));

    public static void RequestBuyGuildLevel(Callback<BuyGuildLevelResponse> callback) => Send(Rpcs.BuyGuildLevel, new(), reply => callback(reply));

    /// <summary>Saves the team and begins the battle against today's boss, as the guild has left it.</summary>
    public static void GuildPveStart(string playerids, int shenshouid, int teamid) =>
        Send(Rpcs.UpdatePlayerTeam, new() { PlayerCardIds = playerids, ShenShouId = shenshouid, TeamId = teamid }, _ =>
            Send(Rpcs.GuildPveStart, new() { LevelId = NGlobal.MGame.SelectLevelID }, reply =>
            {
                // Reached only through the reply to the saved team, since the start request is
                // sent from inside that handler. An empty record stands in for a missing one, so
                // the lines below can read its lists.
                var start = reply.LevelStart ?? new();
                // The heroes, hearts and ShenShou of the reply are handed over before StartGame,
                // so the player's data is brought up to date ahead of the battle.
                Take(heroes: start.OwnedCardInfo, hearts: start.SyncHeart);
                NGlobal.MGame.ShenShouPackage.AddOwnedShenShou(start.OwnedShenShouInfo);
                StartGame(new()
                {
                    gameType = EGameType.EGT_GuildPVE,
                    playerCardInfo = [.. start.OwnedCardInfo],
                    shenShouInfo = [start.OwnedShenShouInfo ?? new()],
                    monsterDropList = [.. start.MonsterDrop],
                    bossDropList = [.. start.BossDrop],
                    playerTreasureProperty = start.CardTreasureProperty,
                    allBossHp = reply.BossHp.AsText(),
                    GuildDamage = reply.PlayerDamge,
                });
            }));

    /// <summary>Tells what the boss has lost since the last time.</summary>
    public static void RequestSyncGuildPveBlood(double damage, Callback<SyncGuildPveBloodResponse> callback) =>
        Report(Rpcs.SyncGuildPveBlood, new() { Bossdamage = damage, LevelId = GuildLevels.PublishLevel }, reply =>
        {
            // An answer without anything in it would count as a boss without health.
            if (reply.HasBossHp)
                callback(reply);
            else
                Abandon();
        });

    public static void RequestGuildPveLevelClear(Callback callback) =>
        Report(Rpcs.GuildPveLevelClear, new() { LevelId = GuildLevels.PublishLevel }, reply =>
        {
            // The level data is optional in the reply, but the boss's health is set to 0 either
            // way, and after the update, so that 0 is the value that stays.
            if (reply.LevelData is { } level)
                GuildLevels.UpdateLevelData(level);
            GuildLevels.SetBossBloodPercent(0);
            callback();
        });

    /// <summary>Who has done how much against a boss, and what that gives.</summary>
    public static void ShowOutputRankingListRequest(int guildId, int levelId, Callback callBack) =>
        Send(Rpcs.ShowOutputRanking, new() { GuildId = guildId, LevelId = levelId, RankingType = RankingType.OUTPUT_RANKING }, reply =>
        {
            var guild = NGlobal.MGame.GuildPackage;
            guild.OutputInfoList = [.. reply.MemberOutputInfo];
            // The map has no setter and is refilled in place. Without clearing it, places from a
            // boss asked for earlier would remain, such as a 5th place when the new ranking has
            // only 3. If two members share a place, the later one's rewards stay.
            guild.RankingAwardsMap.Clear();
            foreach (var member in reply.MemberOutputInfo)
                guild.RankingAwardsMap[member.Ranking] = NDataGuildPackage.SplitAwardsString(member.RewardsString, false);

            // A value missing from the reply keeps what was stored, whereas a 0 that was sent
            // replaces it: with 500 stored, no field leaves 500 and a field of 0 gives 0. The two
            // lines below follow the same rule.
            guild.ClearancePlus = reply.HasClearancePlus ? reply.ClearancePlus : guild.ClearancePlus;
            guild.ClearanceTime = reply.HasClearanceTime ? reply.ClearanceTime : guild.ClearanceTime;
            guild.PerformancePlus = reply.HasPerformancePlus ? reply.PerformancePlus : guild.PerformancePlus;
            callBack();
        });
}
