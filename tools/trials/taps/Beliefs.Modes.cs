/*
 * Pairs the client's progress in the modes of play with the server's: level ladders, trials,
 * tower, road, cloister, depths, remains, expeditions, arenas and the game of tapping. Plain
 * entries read both sides straight away, while those made with Belief.Once first look for a sign
 * that the client has the mode's data, such as a MapId or CurRank above 0, and give null without
 * it. Many readers return arrays whose values are told apart only by position, so the client's and
 * the server's array must be changed together.
 */
using Client.Features;
using Client.Game;
using Protocol;
using Server;

namespace Trials;

internal static partial class Beliefs
{
    /// <summary>
    /// The remains show how positions pair up: Beginindex with Cell, Fight_MyBlood with Health,
    /// SyncBuyEnergyCount with EnergyBought. The depths still pay while fewer levels were counted
    /// today than were won, but at least one is allowed: with nothing won and nothing counted, 0 is
    /// below 1 and the answer is true. LeftToday is boxed so that null can tell that it isn't
    /// known. For fair matches the server stops at PaidEachDay, so 5 matches with 3 paid read as 3,
    /// and the client's side is the maximum less FPVPRewardNum.
    /// </summary>
    private static Belief[] Modes =>
    [
        new("campaign", static game => Levels(game.LevelInfoPackage), static server => Levels(server, LevelType.ELTypeOrdinary)),
        new("elite", static game => Levels(game.LevelElitePackage), static server => Levels(server, LevelType.ELTypeElite)),
        new("nightmares", static game => Levels(game.LevelNightmarePackage), static server => Levels(server, LevelType.ELTypeNightmare)),
        new("nightmares today", static game => game.LevelNightmarePackage.NightmareDailyCount, static server => server.Call.Nightmares()),
        new("star boxes", static game => NGlobal.SysChapterStarAward.ElementList.Where(box => IsOpened(game, box)).Select(static box => box.ID),
            static server => server.Call.Player.StarBoxes.Order()),
        new("trials", static game => game.Trialpackage.Counts, static server => TrialRequests.State(server.Call)),
        new("levels won with all stars", static game => NGlobal.MapInfoList.ElementList.Select(static level => level.ID).Where(game.LevelInfoPackage.IsLevel3Star).Order(),
            static server => TrialRequests.ThatCanBeSwept(server.Call).LevelId.Order()),
        new("surprises", static game =>
                NGlobal.SysconfigBecome.ElementList.ToDictionary(static entry => entry.ID, entry => game.BecomePackage.GetBecomeDailyPlayedCount(entry.ID)),
            static server => SurpriseRequests.Plays(server.Call).ToDictionary(static plays => plays.BecomeId, static plays => plays.BecomeDailyCount_)),
        new("tower", static game => game.PataPackage is var tower ? new object[] { tower.curLayer, tower.IsSkip, tower.bossHpMp, tower.WaitingLevel, tower.demonPoint } : null,
            static server => TowerRequests.State(server.Call) is var tower
                ? new object[] { tower.Layer, tower.IsSkip, tower.EnemyHpMp, tower.LastLevelId, tower.DemonPoint } : null),
        Belief.Once("road", static game => game.godRoadCacheData, Outline, static (server, _) => Outline(server.Ask(Rpcs.GodRoad, new()))),
        Belief.Once("cloister", static game => game.CloisterPackage.m_pData, static cloister => cloister, static (server, _) => server.Ask(Rpcs.SyncCloister, new())),
        new("ancient depths", static game => game.AncientPackage is var depths ? Depths((depths.chapterNormalProgress, depths.LevelNormalProgress),
                (depths.chapterDifficultProgress, depths.LevelDifficultProgress), (depths.chapterHellProgress, depths.LevelHellProgress)) : null,
            static server => AncientRequests.Progress(server.Call).ToDictionary(static won => won.Difficulty, static won => won.Status)),
        Belief.Once("whether the depths still pay", static game => game.AncientPackage.LeftToday is { } left ? (object)left : null, static left => left,
            static (server, _) => server.Call.Player.Today.AncientLevels.Count < Math.Max(1, server.Call.Player.Dungeon.Won.Count)),
        Belief.Once("remains", static game => game.RemainsPackage is { MapId: > 0 } map ? map : null,
            static map => new[] { map.Beginindex, map.Energy, map.SyncBuyEnergyCount, map.Fight_MyBlood, map.WeaponId, map.ShoesId },
            static (server, map) => server.Call.Player.Remains[map.LevelId] is var kept
                ? new[] { kept.Cell, kept.Energy, kept.EnergyBought, kept.Health, kept.Weapon, kept.Shoes } : null),
        Belief.Once("gates and finds in the remains", static game => game.RemainsPackage is { MapId: > 0 } map ? map : null,
            static map => map.AlreadyEventIndexs.ToDictionary(static cell => cell.Key, static cell => cell.Value.ThingId),
            static (server, map) => server.Call.Player.Remains[map.LevelId].Done),
        Belief.Once("expeditions", static game => game.JunglingPackage is { Teams.Count: > 0 } teams ? teams : null,
            static teams => teams.Teams.ToDictionary(static team => team.playerTeamId, static team => team.junglingEndTime),
            static (server, _) => server.Ask(Rpcs.SyncJunglingPlayerTeam, new()).JunglingTeamResponse
                .ToDictionary(static team => team.PlayerTeamResponse.TeamId, static team => team.JunglingEndTime)),
        Belief.Once("arena", static game => game.CompetionPackage is { CurRank: > 0 } arena ? arena : null,
            static arena => new[] { arena.CurCompetionCount, arena.TodayBuyCount }, static (server, _) => Day(server, Arena.Solo)),
        Belief.Once("arena of three teams", static game => game.APvpPackage is { CurRank: > 0 } arena ? arena : null,
            static arena => new[] { arena.TodayCompetitionedNum, arena.TodayBuyCount }, static (server, _) => Day(server, Arena.Trio)),
        new("fair matches", static game => game.FPVPRewardMaxNum - game.FPVPRewardNum,
            static server => Math.Min(server.Call.Economy.Fair.PaidEachDay, server.Call.Player.Today.FairMatches)),
        Belief.Once("game of tapping", static game => game.SmallGameIsOpen() ? game : null, static game => game.randomNum, static (server, _) => server.Call.OpenFlight()?.Value),
    ];

    /// <summary>
    /// Walks the maps of the ladder's own type, won or not, and asks the package about each, so one
    /// method serves campaign, elite and nightmares. A type without maps gives an empty dictionary.
    /// </summary>
    private static object Levels(NDataLevelPackage ladder) =>
        (NGlobal.MapInfoList.GetMapListByType(ladder.levelType) ?? []).ToDictionary(static level => level.ID, level => ladder.GetLevelData(level.ID));

    /// <summary>
    /// Takes the type as an argument because the server has no package to read it from; each entry
    /// must name the type that belongs to the client's package beside it. Keys are level ids, as on
    /// the client's side.
    /// </summary>
    private static object Levels(Truth server, LevelType type) => LevelRequests.Progress(server.Call, type).MapData.ToDictionary(static level => level.LevelId);

    /// <summary>Those who hold a stop grow with the player, who meets them anew each time.</summary>
    private static object Outline(GodRoadResponse road) => new object[] { road.RemainResetCount, road.CurrentItem, road.GetReward };

    /// <summary>
    /// Only IsGet counts as opened. Any other status leaves the box out of the list, which is then
    /// compared with the server's StarBoxes.
    /// </summary>
    private static bool IsOpened(NManagerGame game, NSysChapterStarAward box) =>
        game.StarAwardPackage.SetBtnState(box.Chapter, box.type, box.Grade, int.MaxValue) == EAwardStatus.IsGet;

    /// <summary>
    /// The position of an argument is its difficulty, counted from 1, so callers must pass normal,
    /// difficult and hell in that order. Index comes before Where, which keeps the numbers right
    /// when a difficulty is left out: (3, 4), (0, 0), (1, 2) gives 1 as "3_4" and 3 as "1_2". The
    /// text must have the form of the server's Status.
    /// </summary>
    private static object Depths(params (int Chapter, int Level)[] reached) =>
        reached.Index().Where(static won => won.Item.Chapter > 0).ToDictionary(static won => won.Index + 1, static won => $"{won.Item.Chapter}_{won.Item.Level}");

    /// <summary>
    /// Fights come first and purchases second, as in the client's arrays for both arenas. The
    /// pattern matches whatever Day returns, so it serves only to name the result.
    /// </summary>
    private static object Day(Truth server, Arena arena) => arena.Day(server.Call.Player) is var day ? new[] { day.Fights, day.Bought } : [];
}
