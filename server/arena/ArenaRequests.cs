/*
 * Answers the client's requests about the arena of single teams. Add ties each request to a
 * handler, which lets Arena.Solo change the state and then builds the reply from what it says. A
 * fight takes two requests: Start gets a sign from Solo.Begin and has ArenaHistory keep the
 * heroes, and End hands the sign back, settles the ranks and completes that record. Page and End
 * both read the player's best rank before they touch the arena, so that RewardRank can tell which
 * groups of ranks are new.
 */
namespace Server;

/// <summary>The arena in which one team fights another's, who needn't be there.</summary>
internal static class ArenaRequests
{
    private static readonly Arena Solo = Arena.Solo;

    /// <summary>
    /// The two purchases go by the request's LevelType and so serve whichever arena it names; all
    /// other requests here concern Solo alone.
    /// </summary>
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.OpenCompetition, (call, _) => Page(call));
        table.Add(Rpcs.FreshCompetition, (call, _) =>
        {
            // Has to come before the reply, which reads the rivals, the count and the profile as
            // the change has left them.
            Solo.ChangeRivals(call);
            return new() { Competitors = { Rivals(call) }, DailyCount = Solo.Day(call.Player).Refreshed, PlayerInfo = call.Profile() };
        });
        table.Add(Rpcs.BuyTimeCompetition, (call, request) =>
        {
            Arena.Of(request.LevelType).EndRest(call);
            return new() { PlayerInfo = call.Profile() };
        });
        table.Add(Rpcs.BuyCountCompetition, (call, request) =>
        {
            var arena = Arena.Of(request.LevelType);
            arena.BuyFight(call);
            // Both counts go back, since a bought fight is taken off Fights too.
            return new() { PlayerInfo = call.Profile(), TodayBuyCount = arena.Day(call.Player).Bought, CompetitionedNum = arena.Day(call.Player).Fights };
        });
        table.Add(Rpcs.CompetitionHistoryList, (call, _) =>
        {
            // Asking for the list counts as having looked, so the sign of an attack goes out here.
            Solo.Record(call.Player).Attacked = false;
            return ArenaHistory.Of(call, call.Player.Id);
        });
        table.Add(Rpcs.StartCompetition, Start);
        table.Add(Rpcs.SyncCompetitionSec, (call, request) => new() { LastSec = Solo.SecondsOf(call, request.CompetitionSign) });
        table.Add(Rpcs.EndCompetition, End);
    }

    private static OpenCompetitionResponse Page(Call call)
    {
        // Best is read first, as Enter may set it. On a first visit it is 0, and RewardRank then
        // writes the mails of the group reached and of all below it.
        int best = Solo.Record(call.Player).Best, rank = Solo.Enter(call);
        RewardRank(call, best);
        Solo.ChooseRivals(call);
        var day = Solo.Day(call.Player);
        // MyArawdmailId takes the first entry of MailsFor, which keeps the table's order. It is
        // the mail of the rank's own group only while ArenaRanks is sorted by rising RANK, and
        // some row has to start at or below the rank, or the index fails.
        return new()
        {
            Competitors = { Rivals(call) },
            LastSec = Solo.SecondsToRest(call),
            Ranking = rank,
            CompetitionedNum = day.Fights,
            MyArawdmailId = MailsFor(call, rank)[0],
            TodayBuyCount = day.Bought,
            DailyFreshCount = day.Refreshed,
            SyncRankingAwardResponse = new() { RankingAwardId = { call.RankingAwards(RankingType.COMPETITION_RANKING) } },
        };
    }

    private static StartCompetitionResponse Start(Call call, StartCompetitionRequest request)
    {
        call.Need(EFunctionType.Arena);
        var (rival, sign) = Solo.Begin(call, request.CompetitorUserId, request.CompetitorRanking);
        var (own, other) = (TeamRequests.Saved(call.Player, PlayerTeamIndex.PlayerTeam_Pvp_Attack), TeamRequests.Saved(rival, PlayerTeamIndex.PlayerTeam_Pvp_Defend));
        // OwnedCardInfo holds the player's heroes and OwnedCardInfos the rival's.
        // ArenaHistory.Begin takes them for attack and defence in that order, so mixing them up
        // would turn the replay around.
        var fight = new StartCompetitionResponse
        {
            CompetitionSign = sign,
            OwnedCardInfo = { TeamRequests.Fighters(call.Player, PlayerTeamIndex.PlayerTeam_Pvp_Attack).Select(call.Card) },
            OwnedCardInfos = { TeamRequests.Fighters(rival, PlayerTeamIndex.PlayerTeam_Pvp_Defend).Select(hero => call.Card(rival, hero)) },
            OwnedShenShouInfoAttack = call.Guardian(PlayerTeamIndex.PlayerTeam_Pvp_Attack),
            OwnedShenShouInfoDefend = call.Guardian(rival, TeamRequests.TeamOf(rival, PlayerTeamIndex.PlayerTeam_Pvp_Defend)),
            OwnerPositionInfo = own.PositionInfos,
            EmemyPositionInfo = other.PositionInfos,
        };
        ArenaHistory.Begin(call, fight);
        // Counted at the start, so a fight that is lost or never ended counts as well.
        call.Count(ActivityType.SELF_COMPETITION_COUNT);
        return fight;
    }

    private static EndCompetitionResponse End(Call call, EndCompetitionRequest request)
    {
        // Read before Solo.End and Enter, so that RewardRank below compares the best rank from
        // before the fight with the one after it.
        int best = Solo.Record(call.Player).Best;
        var (rival, places) = Solo.End(call, request.CompetitionSign, request.Result);
        int rank = Solo.Enter(call);
        // The rival's rank is reckoned from the player's new one: rank 5 with 7 places gives 12.
        // Without a video an empty record is passed on; the fight still enters the history but
        // can't be watched.
        ArenaHistory.End(call, Outline(call, call.Player, rank), Outline(call, rival, rank + places),
            request.Result, places, request.Video?.Data ?? Google.Protobuf.ByteString.Empty);
        RewardRank(call, best);
        // Whoever was the champion until now needn't fight for today's task.
        if (rank == 1 && places > 0)
            rival.Today.Mastered.Add(ActivityType.SELF_COMPETITION_COUNT);
        Solo.Warn(call, rival);

        return new() { Ranking = rank, CompetitionedNum = Solo.Day(call.Player).Fights, PlayerInfo = call.Profile() };
    }

    /// <summary>Each group of ranks brings a mail once, also those that a victory has leapt over.</summary>
    /// <param name="before">The player's best rank until now; 0 for none.</param>
    private static void RewardRank(Call call, int before)
    {
        // Example: groups start at ranks 1, 2 and 11. If the best rank goes from 15 to 5, the
        // mails from 2 on, less those from 11 on, leave the one of group 2. Reversed, the mail of
        // the best group is written last.
        foreach (int mail in MailsFor(call, Solo.Record(call.Player).Best).Except(MailsFor(call, before)).Reverse())
            call.Write(mail);
    }

    /// <summary>The mail of the rank's group, and then those of all groups below it.</summary>
    private static int[] MailsFor(Call call, int rank)
    {
        // A row's RANK is where its group begins, so the highest one not above the rank is the
        // player's group. Rank 0 finds none, and int.MaxValue then leaves the list empty.
        int first = call.Rules.ArenaRanks.Where(row => row.Number("RANK") <= rank).Max(row => (int?)row.Number("RANK")) ?? int.MaxValue;
        return [.. call.Rules.ArenaRanks.Where(row => row.Number("RANK") >= first).Select(static row => row.Number("SYS_STATIC_MAIL_ID"))];
    }

    private static IEnumerable<Competitor> Rivals(Call call) => Solo.Rivals(call).Select(rival => Outline(call, rival.Rival, rival.Rank));

    /// <summary>
    /// Shows the defending team even for somebody who attacks. The rankings use it too, and
    /// TeamArenaRequests.Ranked writes over what differs with three teams.
    /// </summary>
    public static Competitor Outline(Call call, Player player, int rank)
    {
        // Made an array because it is gone through twice below, and each pass would otherwise
        // build all cards again.
        OwnedCardInfo[] team = [.. TeamRequests.Fighters(player, PlayerTeamIndex.PlayerTeam_Pvp_Defend).Select(hero => call.Card(player, hero))];
        var saved = TeamRequests.TeamOf(player, PlayerTeamIndex.PlayerTeam_Pvp_Defend);
        // Without a guardian this is 0. It is added once for each hero: three heroes of 100 with a
        // guardian of 10 make 330.
        int beast = call.Guardian(player, saved)?.FightNum ?? 0;
        var outline = new Competitor
        {
            UserId = player.Id,
            UserLevel = player.Level,
            UserName = player.Name,
            VipLevel = call.VipLevelOf(player),
            Icon = player.Icon,
            IconKuang = player.Frame,
            Ranking = rank,
            MatchWinnerNum = Solo.Record(player).Wins,
            FightingNum = (int)Math.Ceiling(team.Sum(hero => hero.FightNum + beast)),
            CompetitorActors = { team.Select(Arena.Outline) },
            CompetitorShenShou1 = call.GuardianOutline(player, saved),
            Tower = new() { BestDemonTowerNode = player.HighestStorey },
        };
        if (call.Guilds.Find(player.Guild) is { } guild)
            (outline.StateId, outline.StateName) = (guild.Id, guild.Name);
        return outline;
    }
}
