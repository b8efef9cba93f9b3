/*
 * Takes a player through a campaign level, from entering it to the reward. Start checks the player
 * and team, takes the hearts and leaves the battle with its loot on the player; End takes that
 * battle back through Finish, so it works only after a Start for the same level. A victory records
 * stars and a play, then pays; a defeat counts no play. Sweep needs three stars and does the
 * paying, counting and giving in one request without a battle. BuyPlay reopens an exhausted elite
 * level.
 */
namespace Server;

internal static class LevelRequests
{
    /// <summary>The client counts the same item.</summary>
    public const int SweepTicket = 880040;

    /// <summary>
    /// The upper bound for one request. It must be at least 1, because Math.Clamp in Sweep throws
    /// when its minimum exceeds its maximum.
    /// </summary>
    private const int MostSweeps = 10;

    /// <summary>The campaign, and the battle that opens the game.</summary>
    private static readonly LevelType[] Ladders = [LevelType.ELTypeOrdinary, LevelType.ELTypeElite, LevelType.ELTypeNightmare, LevelType.ELTypeTest];

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.LevelData, (call, request) => Progress(call, request.LevelType));
        table.Add(Rpcs.LevelStart, Start);
        table.Add(Rpcs.LevelEnd, End);
        table.Add(Rpcs.LevelMopUp, Sweep);
        table.Add(Rpcs.BuyLevelPlayNum, BuyPlay);
        table.Add(Rpcs.WantFightNumberRequest, (call, _) => StrengthReport.Of(call));
    }

    /// <summary>The levels of a kind that the player has won.</summary>
    public static LevelDataResponse Progress(Call call, LevelType type) => new()
    {
        MapData = { call.Player.Stars.Keys.Where(level => call.Rules.Levels[level].Kind() == type).Select(level => Record(call, level)) },
    };

    private static LevelStartResponse Start(Call call, LevelStartRequest request)
    {
        var player = call.Player;
        var level = call.Rules.Levels[request.LevelId];
        var hearts = level.Number("HEART_REQ");
        // Before returns null for a level with nothing ahead of it, which is therefore open. A
        // level that was won once stays open even if the one before it has no stars.
        if (!Ladders.Contains(level.Kind()) || Before(call, level) is { } before && !player.Stars.ContainsKey(before.Id))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {level.Id} isn't open");

        // Admit only tests rank, plays and hearts and takes nothing, so a team refused by
        // CheckTeam costs no hearts.
        call.Admit(level);
        var fighters = TeamRequests.Fighters(player);
        call.CheckTeam(level, fighters);
        // The loot is settled here and kept in the battle, so that End gives what the client has
        // been shown in this response.
        var loot = Loot.Of(call, level);
        player.SpendHearts(hearts);
        call.Begin(level.Id, hearts, loot.All);

        return new LevelStartResponse
        {
            MonsterDrop = { loot.MonsterTexts },
            BossDrop = { loot.BossTexts },
            SyncHeart = call.Hearts(),
            OwnedCardInfo = { fighters.Select(call.Card) },
            OwnedShenShouInfo = call.Guardian(PlayerTeamIndex.PlayerTeam_Pve),
            CardTreasureProperty = call.TreasureGains(fighters),
        };
    }

    private static LevelEndResponse End(Call call, LevelEndRequest request)
    {
        var player = call.Player;
        // The counts matter only for the stars of a victory, so a defeat isn't checked for them.
        // Refusing before Finish leaves the battle open.
        if (request.LevelClear && (request.TotalCount < 0 || request.ClearCount < 0))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.TotalCount} launches, {request.ClearCount} at the boss");

        // This must come before HasHired is set below, because Lends reads HasHired and would
        // otherwise judge the request by its own effect.
        if (request.IsSpecial && !Lends(call, request.LevelId))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {request.LevelId} lends nobody");

        // Finish throws unless this very level was started alone and is of a kind in Ladders. It
        // clears Player.Battle, so a second End for the same battle is refused; a victory claimed
        // too early throws before that and leaves the battle in place.
        var battle = call.Finish(request.LevelId, request.LevelClear, Ladders);
        var level = call.Rules.Levels[battle.Level];
        player.HasHired |= request.IsSpecial;
        var response = new LevelEndResponse { Result = request.LevelClear, IsHavaUseSpecial = player.HasHired };
        var fighters = TeamRequests.Fighters(player);
        if (!request.LevelClear)
        {
            // Finish has already cleared Player.Battle, so DropOut can't settle this defeat later
            // and it has to be done here.
            battle.Lose(player);
            return response.With(call, fighters);
        }

        response.ResultStar = level.StarsFor(request.TotalCount, request.ClearCount);
        // TryAdd succeeds only on the first victory, which decides about the mail and about the
        // reward of a free level. It also makes sure that the key exists for the next assignment,
        // which keeps the best result: 2 stars followed by 1 stay 2, followed by 3 become 3.
        bool first = player.Stars.TryAdd(level.Id, response.ResultStar);
        if (first && call.Economy.Mails.TryGetValue(level.Id, out var mail))
            call.Write(mail);

        player.Stars[level.Id] = Math.Max(player.Stars[level.Id], response.ResultStar);
        // A battle that began on an earlier day uses up a play of that day, not of today.
        call.CountPlays(level, day: player.DayOf(battle));

        // A level that costs nothing could be played without end, so it gives something only once.
        if (first || !IsFree(level))
        {
            CountVictories(call, level, 1);
            call.Reward(battle, battle.Loot, fighters, response);
            if (call.LeadToFlight(levels: 1) is { } flight)
            {
                (response.CanEnterSmallGame, response.RandomValue, response.LastTime) = (true, flight.Value, flight.End - call.Now);
                (response.CanGetGold, response.CanGetRmb) = (flight.Gold, flight.Diamonds);
            }
        }

        // Read after stars and plays have been updated, so that the client gets the new numbers.
        response.MapData = Record(call, level.Id);
        return response.With(call, fighters);
    }

    private static LevelMopUpResponse Sweep(Call call, LevelMopUpRequest request)
    {
        var player = call.Player;
        var level = call.Rules.Levels[request.LevelId];
        // A level never won counts as 0 stars and is refused here too, so Sweep needs no test of
        // the level before it.
        if (player.Stars.GetValueOrDefault(level.Id) < 3)
            throw new RefusedException(ErrorCode.NOT_THREE_STAR_PASS_LEVEL);
        if (IsFree(level))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "it gives nothing more");

        if (level.Kind() == LevelType.ELTypePractice)
            TrialRequests.CheckOpen(call, level);
        else if (level.Kind() == LevelType.ELTypeBecome)
            SurpriseRequests.CheckOpen(call, request.BecomeId, level);

        // A client may ask for ten also when fewer are left today.
        var times = Math.Clamp(request.Type, 1, Math.Clamp(call.PlaysLeft(level), 1, MostSweeps));
        // The limit above is at least 1 even when no plays are left, so it is Admit that refuses
        // then. Asked for 10 with 3 left, times is 3 and passes; with 0 left, times is 1 and Admit
        // throws.
        call.Admit(level, times);
        player.Take(SweepTicket, times);
        player.SpendHearts(times * level.Number("HEART_REQ"));
        call.CountPlays(level, times);
        CountSweeps(call, level, times);

        var response = new LevelMopUpResponse { Result = true };
        // Only levels in Ladders lead to flights. All sweeps count, yet one request brings at most
        // one flight, as LeadToFlight sets its counter back to 0: if 5 levels are needed and 3
        // were counted, 10 sweeps bring one flight and the surplus 8 is dropped.
        if (Ladders.Contains(level.Kind()) && call.LeadToFlight(times) is { } flight)
        {
            (response.CanEnterSmallGame, response.RandomValue, response.LastTime) = (true, flight.Value, flight.End - call.Now);
            (response.CanGetGold, response.CanGetRmb) = (flight.Gold, flight.Diamonds);
        }

        GiveSweptLoot(call, level, times, response);
        // The profile, hearts and changed items are gathered after the loot is given, so that they
        // include it.
        response.PlayerInfo = call.Profile();
        response.SyncHeart = call.Hearts();
        response.MapData = Record(call, level.Id);
        response.BecomeDailyCount = SurpriseRequests.Plays(call).FirstOrDefault(entry => entry.BecomeId == request.BecomeId);
        response.OwnedStuffInfo.Add(call.Changed());
        return response;
    }

    /// <summary>
    /// Trials and surprises have counts of their own. Other kinds go through CountVictories as in
    /// End, so a swept level counts as a victory as well as a sweep.
    /// </summary>
    private static void CountSweeps(Call call, Row level, int times)
    {
        switch (level.Kind())
        {
            case LevelType.ELTypePractice:
                TrialRequests.Count(call, level, times);
                break;
            case LevelType.ELTypeBecome:
                call.Count(ActivityType.ANY_BECOME_LEVEL_COUNT, times);
                call.GiveCoins(LevelType.ELTypeBecome, times);
                break;
            default:
                CountVictories(call, level, times);
                call.Count(ActivityType.SWEEP_LEVEL, times);
                break;
        }
    }

    /// <summary>
    /// An elite or nightmare level counts twice: three elite sweeps add 3 to ANY_LEVEL_COUNT and 3
    /// to ANY_ELITE_LEVEL_COUNT.
    /// </summary>
    private static void CountVictories(Call call, Row level, int times)
    {
        call.Count(ActivityType.ANY_LEVEL_COUNT, times);
        if (level.Kind() is LevelType.ELTypeElite)
            call.Count(ActivityType.ANY_ELITE_LEVEL_COUNT, times);
        else if (level.Kind() is LevelType.ELTypeNightmare)
            call.Count(ActivityType.ANY_NIGHTMARE_LEVEL_COUNT, times);
    }

    /// <summary>
    /// Each sweep draws its own loot and gets its own entry in the response. What bosses drop is
    /// summed over the sweeps and given once after the loop, with 0 experience and gold because the
    /// loop has paid those. Trials take their loot from TrialRequests and add nothing to that sum.
    /// </summary>
    private static void GiveSweptLoot(Call call, Row level, int times, LevelMopUpResponse response)
    {
        var extra = new Dictionary<int, int>();
        for (var i = 0; i < times; i++)
        {
            var found = level.Kind() == LevelType.ELTypePractice ? null : Loot.Of(call, level);
            var loot = found?.Common ?? TrialRequests.LootOf(level);
            foreach (var (item, count) in found?.Boss ?? [])
                extra[item] = extra.GetValueOrDefault(item) + count;
            response.MopUpDropItems.Add(new LevelMopUpDropItem
            {
                AccountExpAdd = level.Number("EXP"),
                GoldAdd = level.Number("GOLD"),
                DropItem = { call.GiveSpoils(level.Number("EXP"), level.Number("GOLD"), loot, call.LootTimes(level, call.Today)) },
            });
        }

        response.ExtraDropItem.Add(call.GiveSpoils(0, 0, extra, call.LootTimes(level, call.Today)));
        response.ExtraDropItem.Add(call.GiveEventDrops(level, call.Today, times));
    }

    /// <summary>Another play of an elite level on a day when all of its own are over.</summary>
    private static BuyLevelPlayNumResponse BuyPlay(Call call, BuyLevelPlayNumRequest request)
    {
        var (today, level) = (call.Player.Today, call.Rules.Levels[request.LevelId]);
        int bought = today.PlaysBought.GetValueOrDefault(level.Id);
        if (level.Kind() != LevelType.ELTypeElite || call.PlaysLeft(level) > 0 || bought >= call.May(Privilege.ElitePlays))
            throw new RefusedException(ErrorCode.NOT_BUY_MORE);

        // The price depends on how many plays were bought today before this one, so the first is
        // asked for with 0.
        call.Player.PayDiamonds(call.Rules.Price(PurchaseCountType.ELITE, bought));
        today.PlaysBought[level.Id] = bought + 1;
        // A bought play is one taken off the count, not a higher limit. With 3 free plays and 3
        // used, the count falls to 2 and PlaysLeft rises from 0 to 1. Elite levels are counted
        // under their own id, so this is the entry that PlaysLeft reads.
        today.Plays[level.Id]--;
        return new() { MapData = Record(call, level.Id), PlayerInfo = call.Profile() };
    }

    /// <summary>Some levels lend heroes to whoever has lost there, all others only once.</summary>
    private static bool Lends(Call call, int level) =>
        call.Rules.Setting("HireHero") == 1
        && call.Player.Level >= call.Rules.Setting("HireHeroLimitLevel2") && call.Player.Level <= call.Rules.Setting("HireHeroLimitLevel")
        && (!call.Player.HasHired || call.Rules.LevelsThatLend.Any(row => row.Number("STAGE_ID") == level));

    /// <summary>
    /// End rewards such a level only on the first victory, and Sweep refuses it.
    /// </summary>
    private static bool IsFree(Row level) => level.Number("HEART_REQ") == 0;

    /// <summary>The level that opens this one. The elite of a chapter waits for those who have been through it.</summary>
    private static Row? Before(Call call, Row level) =>
        call.Rules.Levels.Where(other => other.Kind() == level.Kind()).TakeWhile(other => other != level).LastOrDefault()
        ?? (level.Kind() != LevelType.ELTypeElite ? null : call.Rules.Levels.Last(other =>
            other.Kind() == LevelType.ELTypeOrdinary && other["CHARPTER"] == level["CHARPTER"]));

    /// <summary>
    /// A level without an entry shows 0 stars and plays. RewardedChapter is true once
    /// ChapterRequests has paid the award tied to this level.
    /// </summary>
    private static LevelData Record(Call call, int level) => new()
    {
        LevelId = level,
        Star = call.Player.Stars.GetValueOrDefault(level),
        DailyCount = call.Player.Today.Plays.GetValueOrDefault(level),
        DailyBuyCount = call.Player.Today.PlaysBought.GetValueOrDefault(level),
        RewardedChapter = call.Player.ChapterAwards.Contains(level),
    };
}
