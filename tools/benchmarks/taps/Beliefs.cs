/*
 * Pairs what the client's game object holds with what the server holds, so that the two can be set
 * against each other by name. Each entry of All has one function that reads the client and one
 * that reads the server, and both must give the same shape: a number, an array, a dictionary with
 * the same kind of key, or a message. The helpers below bring the two sides to that shape and
 * leave out what may rightly differ. Several server functions also look at the client through Game
 * and give null where it has loaded nothing yet. All of them need NGlobal.MGame to be set before
 * they run.
 */
using Client.Config;
using Client.Core;
using Client.Features;
using Client.Game;
using Client.Scene;
using Protocol;
using Server;

namespace Benchmark;

/// <summary>All that client and server both keep; a line is all that a new count needs.</summary>
internal static class Beliefs
{
    /// <summary>The lasting events that count heroes, or wait for one.</summary>
    private static readonly int[] OfHeroes = [9, 13];

    /// <summary>
    /// Both sides of the entry "teams" take their keys from here, so an index added here is read
    /// from client and server alike. The server's side gives null for a team that the client
    /// doesn't have, even if the server has one saved, because a team the client never received is
    /// no wrong belief.
    /// </summary>
    private static readonly PlayerTeamIndex[] Teams =
        [PlayerTeamIndex.PlayerTeam_Pve, PlayerTeamIndex.PlayerTeam_DEMON_TOWER, PlayerTeamIndex.PlayerTeam_GodRoad, PlayerTeamIndex.PlayerTeam_Cloister];

    /// <summary>
    /// Only the client's side of "free turns" is built from this list. The server's side names the
    /// same wheels one by one, because each has its own field for the seconds left, so a wheel
    /// added here needs its line there too. The client calls a turn free with less than 1 left to
    /// wait, and for LottoGold only while free turns remain.
    /// </summary>
    private static readonly LottoType[] Wheels = [LottoType.LottoGold, LottoType.LottoRMB, LottoType.LottoHolyWeapon, LottoType.LottoTreasure];

    /// <summary>
    /// Nothing is read while this list is built; the functions run when they are called, and see
    /// the state of that moment. "seconds apart" does all its work on the server's side: a
    /// difference of 0.8 becomes 0 and equals the client's constant 0, while 3 stays 3. Hearts
    /// above the maximum stay as they are: 70 of 60 gives 70, but 50 of 60 gives what has grown
    /// back by now. "ancient depths" splits texts such as "3_5" into 3 and 5, for difficulties 1 to
    /// 3 in turn, which makes six numbers in the client's order.
    /// </summary>
    public static readonly Belief[] All =
    [
        new("seconds apart", static _ => 0, static server => server.Call.Now - Game.ServerTime() is var apart && Math.Abs(apart) > 1 ? apart : 0),
        new("player", static game => game.playerInfo, static server => server.Call.Profile()),
        new("vip", static game => game.Vip, static server => server.Call.Vip()),
        new("hearts", static game => Grown(game.syncHeart.Heart, game.syncHeart.MaxHeart, game.PointsAt(game.syncHeart.HeartFullTime, game.syncHeart.MaxHeart)),
            static server => server.Call.Player.Hearts.Points),
        new("hearts bought", static game => game.syncHeart.DailyCurrentCount, static server => server.Call.Player.Today.HeartsBought),
        new("hearts spent", static game => game.syncHeart.CostHearts, static server => server.Call.Player.Today.HeartsSpent),
        new("skill points", static game => game.syncSkill is var points && game.VipFunction(EVipType.Skill_10_TO_20)?.Count1 is { } most
                ? Grown(points.SkillPoint, most, game.syncSkillTimer.NowValue(points.SkillFullTime, points.CurrentTime, NConstValue.HeartCDSkillTime, most)) : 0,
            static server => server.Call.Player.SkillPoints.Points),
        new("skill points bought", static game => game.syncSkill.DailyCurrentCount, static server => server.Call.Player.Today.SkillPointsBought),
        new("things", static game => game.StuffInfoPackage.GetStuffInfos().ToDictionary(static stack => stack.ItemId, static stack => stack.Count), static server => server.Call.Player.Items),

        new("heroes", static game => game.CardInfoPackage.GetOwnedCards().ToDictionary(static hero => hero.ActorId, Outline),
            static server => server.Call.Player.Heroes.ToDictionary(static hero => hero.Kind, hero => Outline(server.Call.Card(hero)))),
        new("beasts", static game => (game.ShenShouPackage.GetOwnedShenShouInfos() ?? []).ToDictionary(static beast => beast.ShenshouId),
            static server => Game.ShenShouPackage.isLoad ? server.Call.Player.Beasts.ToDictionary(static beast => beast.Kind, server.Call.Card) : null),
        new("weapons", static game => Weapons(game.CardInfoPackage.GetOwnedCards().Select(static hero => hero.ActorId), (hero, kind) => game.WeaponPackage.IsExistInfo(hero, kind) ? game.WeaponPackage.GetInfoByActorIdAndType(hero, kind) : null),
            static server => server.Call.ArmAll().Infos.ToDictionary(static hero => hero.ActorId) is var armed
                ? Weapons(armed.Keys, (hero, kind) => kind switch { WeaponType.SpecialWeapon => armed[hero].SepcialWeapon, WeaponType.HolyStone => armed[hero].HolyStone, _ => armed[hero].HolyRing }) : null),
        new("treasures", static game => game.TreasureInfoPackage.TreasureInfoResponseDic.Values, static server => server.Ask(Rpcs.OpenTreasurePage, new()).TreasureInfoList),
        new("talents", static game => Talents(game.TalentPackage.GetAllPlayerTalentInfoByType((int)ETalentSubType.TALENT_ATTACK).Concat(game.TalentPackage.GetAllPlayerTalentInfoByType((int)ETalentSubType.TALENT_DEFEND))),
            static server => Talents(server.Call.AllTalents().TalentInfo.Info)),
        new("runes", static game => Runes(game.CardInfoPackage.GetOwnedCards(), game.RunePackage), static server => server.Call.AllRunes().SyncPlayerRuneMsg
            .ToDictionary(static rune => (rune.OwnerCardId, rune.SlotQuality, rune.SlotSeq), static rune => (rune.RuneStuffInfo.ItemId, rune.RuneStuffInfo.Rank, rune.RuneStuffInfo.Exp))),

        new("campaign", static game => Levels(game.LevelInfoPackage), static server => Levels(server, LevelType.ELTypeOrdinary)),
        new("elite", static game => Levels(game.LevelElitePackage), static server => Levels(server, LevelType.ELTypeElite)),
        new("nightmares", static game => Levels(game.LevelNightmarePackage), static server => Levels(server, LevelType.ELTypeNightmare)),
        new("nightmares today", static game => game.LevelNightmarePackage.NightmareDailyCount, static server => server.Call.Nightmares()),
        new("star boxes", static game => NGlobal.SysChapterStarAward.ElementList.Where(box => game.StarAwardPackage.SetBtnState(box.Chapter, box.type, box.Grade, int.MaxValue) == EAwardStatus.IsGet).Select(static box => box.ID),
            static server => server.Call.Player.StarBoxes.Order()),
        new("trials", static game => game.Trialpackage.Counts, static server => TrialRequests.State(server.Call)),
        new("surprises", static game => NGlobal.SysconfigBecome.ElementList.ToDictionary(static entry => entry.ID, entry => game.BecomePackage.GetBecomeDailyPlayedCount(entry.ID)),
            static server => SurpriseRequests.Plays(server.Call).ToDictionary(static plays => plays.BecomeId, static plays => plays.BecomeDailyCount_)),
        new("tower", static game => game.PataPackage is var tower ? new object[] { tower.curLayer, tower.IsSkip, tower.bossHpMp, tower.WaitingLevel, tower.demonPoint } : null,
            static server => TowerRequests.State(server.Call) is var tower ? new object[] { tower.Layer, tower.IsSkip, tower.EnemyHpMp, tower.LastLevelId, tower.DemonPoint } : null),
        new("cloister", static game => game.CloisterPackage.m_pData, static server => Game.CloisterPackage.m_pData is null ? null : server.Ask(Rpcs.SyncCloister, new())),
        new("ancient depths", static game => game.AncientPackage is var depths ? new[] { depths.chapterNormalProgress, depths.LevelNormalProgress, depths.chapterDifficultProgress, depths.LevelDifficultProgress, depths.chapterHellProgress, depths.LevelHellProgress } : null,
            static server => AncientRequests.Progress(server.Call).ToArray() is var won ? Enumerable.Range(1, 3).SelectMany(difficulty => (won.FirstOrDefault(status => status.Difficulty == difficulty)?.Status ?? "0_0").Split('_')).Select(int.Parse) : null),
        new("road", static game => game.godRoadCacheData, static server => Game.godRoadCacheData is null ? null : server.Ask(Rpcs.GodRoad, new())),
        new("expeditions", static game => game.JunglingPackage.Teams.ToDictionary(static team => team.playerTeamId, static team => team.junglingEndTime),
            static server => Game.JunglingPackage.Teams.Count == 0 ? null : server.Ask(Rpcs.SyncJunglingPlayerTeam, new()).JunglingTeamResponse.ToDictionary(static team => team.PlayerTeamResponse.TeamId, static team => team.JunglingEndTime)),
        new("arena", static game => game.CompetionPackage is { CurRank: > 0 } arena ? new[] { arena.CurCompetionCount, arena.TodayBuyCount } : null,
            static server => Game.CompetionPackage.CurRank > 0 && Arena.Duel.Day(server.Call.Player) is var day ? new[] { day.Fights, day.Bought } : null),
        new("arena of three teams", static game => game.APvpPackage is { CurRank: > 0 } arena ? new[] { arena.TodayCompetitionedNum, arena.TodayBuyCount } : null,
            static server => Game.APvpPackage.CurRank > 0 && Arena.Trio.Day(server.Call.Player) is var day ? new[] { day.Fights, day.Bought } : null),
        new("fair matches", static game => game.FPVPRewardMaxNum - game.FPVPRewardNum, static server => Math.Min(server.Call.Economy.Fair.PaidEachDay, server.Call.Player.Today.FairMatches)),
        new("teams", static game => Teams.ToDictionary(static team => team, Team),
            static server => Teams.ToDictionary(static team => team, team => Team(team) is null ? null : TeamRequests.Saved(server.Call.Player, team))),

        new("points of the day", static _ => NGlobal.MTask?.TaskActivityCurrentState, static server => server.Call.Player.Today.Points),
        new("tasks", static _ => OfTasks(static task => NGlobal.MTask!.TaskUICompleteState(task.ID)),
            static server => OfTasks(task => server.Call.Rules.Tasks[task.ID] is var row ? Math.Min(server.Call.Progress(row), row.Number("TARGET")) : 0)),
        new("rewards of tasks taken", static _ => OfTasks(static task => NGlobal.MTask!.TaskIsGetAward(task.ID)),
            static server => OfTasks(task => server.Call.RecordOf(server.Call.Rules.Tasks[task.ID]).Taken.Contains(task.ID))),
        new("tasks whose rewards wait", static _ => NGlobal.MTask is { } tasks ? tasks.ActivityTask().Where(task => tasks.TaskIsComplete(task) && !tasks.TaskIsGetAward(task)).ToDictionary(static task => task, static _ => true) : null,
            static server => server.Call.Rules.Tasks.Where(task => Tasks.TypeOf(task) != ActivityType.ACTIVITY_DAY_COUNT && TaskRequests.WhyNot(server.Call, task) == 0).ToDictionary(static task => task.Id, static _ => true)),
        new("days signed in", static game => new[] { game.SignInPackage.SignInDays, game.SignInPackage.SignTimes, game.SignInPackage.SignInAll },
            static server => SignInRequests.State(server.Call) is var days ? new[] { days.RegisterDays, days.TodayRegisterNum, days.RegisterCount } : null),
        new("goals of the first weeks", static game => Goals(goal => NGlobal.MTask!.ProgressOf(goal.Type, goal.GoalId, game.CeremonyPackage.GetCeremonyStateByType(goal.Type))),
            static server => server.Call.States(server.Call.EarlyWeek()).ToDictionary(static goals => goals.ActivityType, static goals => goals.State) is var states
                ? Goals(goal => server.Call.Reached((ActivityType)goal.Type, goal.GoalId) ?? states.GetValueOrDefault((ActivityType)goal.Type)) : null),
        new("rewards of the first weeks", static game => NGlobal.SysCeremonyList.ElementList.Where(goal => game.CeremonyPackage.GetCeremonyAward(goal.ID)).Select(static goal => goal.ID),
            static server => server.Call.Player.Week.Taken.Order()),
        new("wishes at the well", static game => game.WishingWellPackage is var well ? Enum.GetValues<CommonAwardType>().Distinct().ToDictionary(static money => money, money => Math.Max(0, well.GetTodayExchangeCount((int)money))) : null,
            static server => server.Call.Player.Today.Wishes),
        new("growth plan", static game => NGlobal.SysGrowthPlanList.GetAllPlans().Where(plan => game.ActivityPackage.IsGrowthPlanGeted(plan.ID)).Select(static plan => plan.ID), static server => server.Call.Player.GrowthPlan.Order()),
        new("funds", static game => game.ActivityPackage.GrowthFoundsCountData.Concat(game.ActivityPackage.GrowthFoundsCountDataByHero), static server => GrowthRequests.Funds(server.Call).SelectMany(static fund => fund.CountDatas)),
        new("events", static game => Timeless(game.ActivityPackage.SyncEvents), static server => Timeless(server.Ask(Rpcs.SyncEvent, new()))),
        new("goals of events", static game => game.OperActivityPackage.GetAllOperActivityIds().SelectMany(id => game.OperActivityPackage.GetOneOperActivityInfoById(id)!.activityItemIds)
                .Select(game.BehaviorPackage.GetActivityItemInfoByItemId).ToDictionary(static goal => goal!.Id, static goal => new object[] { Math.Min(goal!.CurrentCount, goal.TargetCount), goal.IsGotReward }),
            static server => server.Ask(Rpcs.SyncOperActivity, new()).Items.SelectMany(static e => e.Items).ToDictionary(static goal => goal.Id, static goal => new object[] { Math.Min(goal.UserTarget, goal.Target), goal.IsGetAward })),
        new("lasting events", static game => Events(game.ActivityPackage.m_pData as List<PlayerEvent>), static server => Events(server.Ask(Rpcs.GetPlayerEvent, new()).PlayerEvent)),

        new("gold exchanges", static game => game.rmbChangeGoldPackage.m_pData, static server => PurchaseRequests.GoldExchange(server.Call)),
        new("wheels", static game => Turns(game.LottoPackage.LottoData, game.LottoPackage.LottoGoldFreeCount), static server => Turns(WheelRequests.State(server.Call), server.Call.Player.Today.FreeGoldTurns)),
        new("free turns", static game => Wheels.ToDictionary(static wheel => wheel, wheel => game.LottoPackage.RemainTime(wheel) < 1 && (wheel != LottoType.LottoGold || game.LottoPackage.IsExistGoldFree())), static server => WheelRequests.State(server.Call) is var wheels ? new Dictionary<LottoType, bool>
        {
            [LottoType.LottoGold] = wheels.SecsToGoldFree == 0, [LottoType.LottoRMB] = wheels.SecsToRmbFreeSecs == 0,
            [LottoType.LottoHolyWeapon] = wheels.SecsToHolyWeaponFreeSecs == 0, [LottoType.LottoTreasure] = wheels.SecsToTreasureFreeSecs == 0,
        } : null),
        new("products bought", static game => NGlobal.ProductList.ElementList.Select(static product => product.ProductId).Distinct().ToDictionary(static product => product, game.ProductPackage.ProductBuyCount), static server => server.Call.Player.Store.Bought),
        new("passes", static game => new object?[] { game.ProductPackage.MonthlyCardInfo, game.ProductPackage.LifeCard }, static server => new object?[] { StoreRequests.MonthlyCard(server.Call), server.Call.Player.Store.LifePass }),
        new("gift of the day for VIPs", static game => game.RewardVipDaily, static server => server.Call.Player.Today.VipGift),
        new("rewards of ranks that wait", static game => new[] { game.PataPackage.SyncPataAwardsId.Keys.Order(), game.SignInPackage.SignInRewardIDs.Order() },
            static server => new[] { RankingType.ALL_DEMON_TOWER, RankingType.SUM_REGISTER }.Select(type => server.Call.RankingAwards(type).Order())),
        new("red points", static _ => RedPoints.Shown(), static _ => RedPoints.Due()),
        new("friends", static game => game.FriendsPackage is var friends ? new[] { friends.IsHaveFriendApplication, friends.IsCanReceiveHeart, friends.IsCanReceiveGift, friends.IsHaveAskForGift } : null,
            static server => server.Call.Player.Circle is var circle ? new[] { circle.Asking.Count > 0, circle.Hearts.Count > 0, circle.Gifts.Exists(static gift => gift is { IsWish: false, Done: false }), circle.Gifts.Exists(static gift => gift is { IsWish: true, Done: false }) } : null),
        new("new mail", static game => game.MailPackage.sync_isNewMail, static server => server.Call.Player.News().IsNewMail),
        new("heroes hired today", static game => game.GuildPackage.TodayMercenaryCount, static server => server.Call.Player.Today.Guild.HeroesLent),
    ];

    /// <summary>
    /// Looked up anew at each use, so a game object that replaces the present one is seen at once.
    /// The server's functions get only the server as their argument and reach the client through
    /// this. They use it to learn whether the client has loaded a part at all, as with the
    /// cloister, the road and the expeditions, where the server is asked only if it has.
    /// </summary>
    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>Points that grow back, which more than enough don't.</summary>
    private static int Grown(int last, int most, int now) => last >= most ? last : now;

    /// <summary>The members of a guild make each other's heroes stronger at any time.</summary>
    private static object Outline(OwnedCardInfo hero) => new object[]
    {
        hero.Id, hero.Level, hero.Exp, hero.Star, hero.Quality, hero.SkinId, hero.Skill1Level, hero.Skill2Level, hero.Skill3Level, hero.Skill4Level, Game.playerInfo.GuildId == 0 ? hero.FightNum : 0,
        Game.CardInfoPackage.isGetAllCardInfo ? (object)new object?[] { hero.EquipedItemSeq, hero.Avatar, hero.ExtraProperty1Level, hero.ExtraProperty2Level, hero.ExtraProperty3Level, hero.OwnedCardInfoHpMp } : 0,
    };

    /// <summary>Nobody keeps weapons that are as they come from the smith.</summary>
    private static object Weapons(IEnumerable<int> heroes, Func<int, WeaponType, WeaponItem?> weapon) =>
        heroes.ToDictionary(static hero => hero, hero => new[] { WeaponType.SpecialWeapon, WeaponType.HolyStone, WeaponType.HolyRing }.Select(kind => weapon(hero, kind)).Select(static held => held is { Rank: > 1 } or { Exp: > 0 } or { Star: > 0 } ? held : null).ToArray());

    /// <summary>
    /// The client joins its attack and defence talents into one sequence, while the server gives a
    /// single list. Keyed by id, each talent can be found on the other side wherever it stands in
    /// its list. The value is the whole record, so a difference in any of its fields counts. An id
    /// that comes twice throws, so the two lists of the client must not overlap.
    /// </summary>
    private static object Talents(IEnumerable<PlayerTalentInfo0> talents) => talents.ToDictionary(static talent => talent.SysTalentId);

    /// <summary>
    /// The client's package is asked for one place at a time, so this goes through each hero, each
    /// line and each place, counted from 1. A missing rune and one without a positive ItemId both
    /// fail the pattern, and an empty place therefore leaves no entry. Key and value must keep the
    /// order of the server's tuples in the entry "runes": hero, line, place, and then item, rank,
    /// experience. The names within the tuples may differ, since tuples compare by position.
    /// </summary>
    private static object Runes(IEnumerable<OwnedCardInfo> heroes, NDataRunePackage runes) => (
        from hero in heroes
        from line in runes.QualityLineToUnlockQuality.Keys
        from place in Enumerable.Range(1, NDataRunePackage.SlotsPerLine)
        let rune = runes.GetRuneInfo(hero.ActorId, line, place)
        where rune is { ItemId: > 0 }
        select (Place: (hero.ActorId, line, place), Rune: (rune.ItemId, rune.Rank, rune.TotalExp))).ToDictionary(static worn => worn.Place, static worn => worn.Rune);

    /// <summary>The rewards for all of them aren't goals themselves, and goods have none.</summary>
    private static object Goals(Func<NSysCeremony, int> progress) => NGlobal.SysCeremonyList.ElementList
        .Where(static goal => goal.CeremonyType == Game.CeremonyPackage.curCeremonyType && (ActivityType)goal.Type is not (ActivityType.NONE or ActivityType.CEREMONY_OVER_NUM))
        .ToDictionary(static goal => goal.ID, goal => Math.Min(goal.Target, progress(goal)));

    /// <summary>
    /// Starts from the table of maps, not from what the player has done: each level the table gives
    /// for the ladder's type gets a key, whatever GetLevelData returns for it. The server's
    /// overload below has keys only for the levels in its answer, so the client's side can hold
    /// more of them. A type without maps gives an empty dictionary instead of failing on null.
    /// </summary>
    private static object Levels(NDataLevelPackage ladder) =>
        (NGlobal.MapInfoList.GetMapListByType(ladder.levelType) ?? []).ToDictionary(static level => level.ID, level => ladder.GetLevelData(level.ID));

    /// <summary>
    /// The type given must be that of the ladder on the client's side of the same entry: ordinary
    /// for the campaign, elite and nightmare for the other two. Keys are the level ids that the
    /// client's overload takes from the table, and the values are whole records. It reads the
    /// progress straight from the server's state and sends no request.
    /// </summary>
    private static object Levels(Truth server, LevelType type) => LevelRequests.Progress(server.Call, type).MapData.ToDictionary(static level => level.LevelId);

    /// <summary>Asking for a team makes it the present one.</summary>
    private static PlayerTeamResponse? Team(PlayerTeamIndex index)
    {
        // Has to be read before the call below, which changes it. Reading a belief must leave the
        // client as it was, or the comparison itself would alter what the game does next.
        var present = Game.nowPlayerTeam;
        var team = Game.GetPlayerTeam(index);
        // Put back also when no team was found. Without this, going through Teams would leave
        // PlayerTeam_Cloister, the last of them, as the present team, whatever the player had
        // chosen. It happens twice in a comparison, because the server's side calls this method
        // too.
        Game.nowPlayerTeam = present;
        return team;
    }

    /// <summary>The chests of the day follow its points, and some tasks have their hour.</summary>
    private static object OfTasks<T>(Func<NSysActivityList, T> tell) =>
        NGlobal.MTask is { } tasks ? tasks.ActivityTask().Concat(tasks.GetAwardTask()).Distinct().Where(static task =>
            NGlobal.SysActivityList[task] is var row && row!.Type != (int)ActivityType.ACTIVITY_DAY_COUNT && NTask.TaskInTimer(row)).ToDictionary(static task => task, task => tell(NGlobal.SysActivityList[task]!)) : 0;

    /// <summary>Hero draws have a place of their own.</summary>
    private static SyncEventResponse Timeless(SyncEventResponse events)
    {
        // For the client's side this is the very object that its ActivityPackage holds, so the
        // field may be cleared only in a copy. Without the copy, comparing would take the hero
        // draws away from the running game. Clone of a Protobuf message copies nested messages as
        // well. The argument must not be null.
        events = events.Clone();
        // Null means that the field isn't set. Both sides of "events" pass through here, so it is
        // missing from both and can't make a difference, while the other fields are still
        // compared.
        events.OperLimitTimerActivity = null;
        return events;
    }

    /// <summary>
    /// Takes the free turns apart from the message because each side keeps them elsewhere: the
    /// client in LottoGoldFreeCount, the server in what it notes for the day. The seconds until a
    /// free turn are left out, since they run down between two readings; "free turns" compares them
    /// as yes or no. The wheels aren't keyed by their type, so their order is part of the result.
    /// The tuples are made only when the sequence is gone through, not when this returns, and show
    /// the message as it is then.
    /// </summary>
    private static object Turns(SyncLottoTimeResponse wheels, int free) => new object[]
    {
        free, wheels.LottoAwards.Select(static wheel => (wheel.LottoType, wheel.RmbOneCommonTime, wheel.RmbTenCommonTime, wheel.HolyWeaponOneCommonTime, wheel.HolyWeaponTenCommonTime, wheel.TreasureOneCommonTime)),
    };

    /// <summary>Only those whose gifts weren't taken. How many heroes there are is read from the heroes themselves.</summary>
    private static object Events(IEnumerable<PlayerEvent>? events) =>
        (events ?? []).Where(static e => !e.IsAccept).ToDictionary(static e => e.Id, static e => new object[] { e.IsVisible, OfHeroes.Contains(e.Type) ? 0 : e.Target });
}
