/*
 * Answers the client's requests about the arena of three teams, with Arena.Trio keeping ranks,
 * rivals and counts. Teams come from Lineup, which deals out heroes where a player hasn't chosen.
 * Start stores the heroes of both sides under the player's running fight; End joins them with the
 * client's record and puts the result at the head of both players' histories. Those histories lie
 * in the shared store of World.Players and are cut down whenever Fights reads them. Ranked makes
 * the entry that the ranking shows.
 */
using static Protocol.PlayerTeamIndex;

namespace Server;

/// <summary>The arena in which three teams meet three others, one after the other.</summary>
internal static class TeamArenaRequests
{
    /// <summary>
    /// How many fights a player's history holds, the newest first.
    /// </summary>
    private const int Kept = 10;

    /// <summary>More than three fights of three minutes take.</summary>
    private const int LongestRecord = 100_000;

    /// <summary>
    /// The request's Type for the attacking teams; any other value means the defending ones.
    /// </summary>
    private const int Attack = 1;

    private static readonly Arena Trio = Arena.Trio;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.OpenAPVPPage, (call, _) => Page(call));
        table.Add(Rpcs.ChangeAPvpCompetitiors, (call, _) =>
        {
            // Comes first, so that the reply has the new rivals, the new count and the profile
            // after the change.
            Trio.ChangeRivals(call);
            return new() { ApvpCompetitors = { Rivals(call) }, TodayFreshCount = Trio.Day(call.Player).Refreshed, PlayerInfo = call.Profile() };
        });
        table.Add(Rpcs.UpdateAPVPPlayerTeam, SaveTeams);
        table.Add(Rpcs.APvpHistoryList, (call, _) =>
        {
            // Looking at the history takes back the sign that somebody has attacked.
            Trio.Record(call.Player).Attacked = false;
            return Fights(call, call.Player.Id);
        });
        table.Add(Rpcs.StartAPVP, Start);
        table.Add(Rpcs.SyncAPVPSec, (call, request) => new() { LastSec = Trio.SecondsOf(call, request.CompetitionSign) });
        table.Add(Rpcs.EndAPVP, End);
    }

    /// <summary>
    /// The three teams are saved together. Lineup.Save checks all of them before it stores the
    /// first, so a refusal leaves the old teams as they were.
    /// </summary>
    private static UpdateAPVPPlayerTeamResponse SaveTeams(Call call, UpdateAPVPPlayerTeamRequest request)
    {
        Lineup.Save(call.Player, request.Type == Attack ? PlayerTeam_APVP_Attack_team1 : PlayerTeam_APVP_Defence_team1,
            Chosen(request.Team1, request.PositionInfo1, request.ShenshouId1),
            Chosen(request.Team2, request.PositionInfo2, request.ShenshouId2),
            Chosen(request.Team3, request.PositionInfo3, request.ShenshouId3));
        return new();
    }

    private static OpenAPVPPageResponse Page(Call call)
    {
        int rank = Trio.Enter(call);
        Trio.ChooseRivals(call);
        // Needed before Gathered is asked below. On a first visit PaidHour is still 0, and the
        // hours since then would come to the full 24 that can be gathered, for a place only just
        // taken.
        HourlyRewardRequests.CountHours(call);
        var day = Trio.Day(call.Player);
        return new()
        {
            ApvpCompetitors = { Rivals(call) },
            LeftCDSec = Trio.SecondsToRest(call),
            CurrentRank = rank,
            TodaycompetitionedNum = day.Fights,
            TodayBuyCount = day.Bought,
            TodayFreshCount = day.Refreshed,
            SyncRankingAwardResponse = new() { RankingAwardId = { call.RankingAwards(RankingType.APVP_RANKING) } },
            GetCumulativeReward = { HourlyRewardRequests.Gathered(call).Select(Awards.AsItem) },
            MyActackTeamActors = Teams(call.Player, PlayerTeam_APVP_Attack_team1),
            MyDefendTeamActors = Teams(call.Player, PlayerTeam_APVP_Defence_team1),
        };
    }

    /// <summary>
    /// Begins a fight of the player's attacking teams against the rival's defending ones. The sign
    /// in the reply is what the client sends back to End.
    /// </summary>
    private static StartAPVPResponse Start(Call call, StartAPVPRequest request)
    {
        call.Need(EFunctionType.APVP);
        var (rival, sign) = Trio.Begin(call, request.CompetitorUserId, request.CompetitorRank);
        var (own, other) = (Lineup.Of(call.Player, PlayerTeam_APVP_Attack_team1), Lineup.Of(rival, PlayerTeam_APVP_Defence_team1));
        // Counts even if the fight is never ended. The record stored next pairs the teams by
        // number, first against first, and has no VideoData until End adds it.
        call.Count(ActivityType.SELF_APVP_COUNT);
        // Heroes can change before somebody watches.
        call.World.Players.Share(Running(call.Player.Id), Wire.Encode(new APVPVideo
        {
            Videos = { own.Zip(other, (mine, theirs) => new APVPPhaseVideo { AttackInfo = { Cards(call, call.Player, mine) }, DefenceInfo = { Cards(call, rival, theirs) } }) },
        }));
        // The reply is filled from the same two line-ups as the stored record, so a replay shows
        // the heroes that the client was given for the fight.
        return new()
        {
            CompetitionSign = sign,
            OwnerTeam1CardInfos = { Cards(call, call.Player, own[0]) },
            OwnerTeam2CardInfos = { Cards(call, call.Player, own[1]) },
            OwnerTeam3CardInfos = { Cards(call, call.Player, own[2]) },
            CompetitorTeam1CardInfos = { Cards(call, rival, other[0]) },
            CompetitorTeam2CardInfos = { Cards(call, rival, other[1]) },
            CompetitorTeam3CardInfos = { Cards(call, rival, other[2]) },
            OwnedShenShouInfoAttack1 = call.Guardian(call.Player, own[0]),
            OwnedShenShouInfoAttack2 = call.Guardian(call.Player, own[1]),
            OwnedShenShouInfoAttack3 = call.Guardian(call.Player, own[2]),
            OwnedShenShouInfoDefend1 = call.Guardian(rival, other[0]),
            OwnedShenShouInfoDefend2 = call.Guardian(rival, other[1]),
            OwnedShenShouInfoDefend3 = call.Guardian(rival, other[2]),
            OwnerTeamPositionInfo1 = own[0].Places,
            OwnerTeamPositionInfo2 = own[1].Places,
            OwnerTeamPositionInfo3 = own[2].Places,
            CompetitorPositionInfo1 = other[0].Places,
            CompetitorPositionInfo2 = other[1].Places,
            CompetitorPositionInfo3 = other[2].Places,
        };
    }

    /// <summary>
    /// Settles the fight first, then asks for the player's new rank, and only then writes the
    /// histories, since their entries carry that rank.
    /// </summary>
    private static EndAPVPResponse End(Call call, EndAPVPRequest request)
    {
        var (rival, places) = Trio.End(call, request.CompetitionSign, request.Result);
        int rank = Trio.Enter(call);
        // Made once, before the loop, as both histories get the same video. It is null if nothing
        // can be replayed, and the fight is listed all the same.
        var video = Recorded(call, request.Video);
        // The attacker is shown with the attacking teams, the rival with the defending ones. The
        // rival's rank is the player's new rank plus the places: 3 and 4 give 7.
        var (attacker, defender) = (Outline(call, call.Player, rank, PlayerTeam_APVP_Attack_team1), Outline(call, rival, rank + places));
        foreach (var (player, hasWon) in new[] { (call.Player.Id, request.Result), (rival.Id, !request.Result) })
        {
            // The town's people keep no history.
            if (Townsfolk.Has(player))
                continue;

            // Reading also drops old videos, and what is left gets stored again below. So a video
            // dropped here is gone for good, not just hidden.
            var fights = Fights(call, player);
            fights.APvpHistorys.Insert(0, new APvpHistory
            {
                UserCompetitor = attacker, Competitor = defender, Result = hasWon, RankingUpOrDown = places, CompetitionedTime = (int)call.Now,
                Video = video,
            });
            // The newest is at 0, so the entry at index 10 is the oldest one too many.
            while (fights.APvpHistorys.Count > Kept)
                fights.APvpHistorys.RemoveAt(Kept);
            call.World.Players.Share(Name(player), Wire.Encode(fights));
        }

        Trio.Warn(call, rival);
        return new() { Ranking = rank, APVPNum = Trio.Day(call.Player).Fights, PlayerInfo = call.Profile() };
    }

    /// <summary>
    /// A player without a history gets an empty one. Fights that can't be replayed stay in the list
    /// but lose their video.
    /// </summary>
    private static APvpHistoryListResponse Fights(Call call, long player)
    {
        var fights = call.World.Players.Shared(Name(player)) is { } bytes ? Wire.Decode<APvpHistoryListResponse>(bytes) : new();
        int recorded = 0;
        foreach (var fight in fights.APvpHistorys)
        {
            // Goes from the newest to the oldest. A fight from before ReplaysSince is dropped
            // without adding to the sum. Otherwise the size is added even if it is too much, so
            // all later ones go too: with 90,000, 90,000 and 30,000 the third makes 210,000, and
            // from there on no video is left.
            if (fight.CompetitionedTime < call.World.ReplaysSince || (recorded += Size(fight.Video)) > ArenaHistory.MostRecorded)
                fight.Video = null;
        }

        return fights;
    }

    /// <summary>The heroes as they were, with what the client has written down of their fights.</summary>
    private static APVPVideo? Recorded(Call call, APVPVideo? told)
    {
        // No video comes about if the client sent none, if its records together exceed the limit
        // (exactly 100,000 still passes), or if nothing was stored at the start.
        if (told == null || Size(told) > LongestRecord || call.World.Players.Shared(Running(call.Player.Id)) is not { } begun)
            return null;

        var video = Wire.Decode<APVPVideo>(begun);
        // The client may tell of fewer fights than there are teams. With two told, the third pair
        // is taken off, as it has no record. If more are told, Zip passes over the surplus.
        while (video.Videos.Count > told.Videos.Count)
            video.Videos.RemoveAt(video.Videos.Count - 1);
        // Only these two values come from the client; the heroes stay as Start stored them.
        foreach (var (fight, record) in video.Videos.Zip(told.Videos))
            (fight.LevelClear, fight.VideoData) = (record.LevelClear, record.VideoData);
        return video;
    }

    /// <summary>
    /// Adds up the records alone, not the heroes; no video counts as 0.
    /// </summary>
    private static int Size(APVPVideo? video) => video?.Videos.Sum(static fight => fight.VideoData.Length) ?? 0;

    /// <summary>
    /// Differs from the name of the history by a single letter. Both are keys in the same store, so
    /// they have to stay distinct, and changing one loses touch with what is stored under it.
    /// </summary>
    private static string Running(long player) => $"team arena fight {player}";

    private static string Name(long player) => $"team arena fights {player}";

    /// <summary>
    /// Both texts go through Within with the longest length allowed before they become a team.
    /// </summary>
    private static Team Chosen(string heroes, string places, int beast) =>
        new(heroes.Within(TeamRequests.LongestText), places.Within(TeamRequests.LongestText), beast);

    /// <summary>
    /// Works only when gone through, and anew each time; whoever needs the cards twice should keep
    /// them in an array, as Ranked does.
    /// </summary>
    private static IEnumerable<OwnedCardInfo> Cards(Call call, Player player, Team team) =>
        TeamRequests.Members(player, team.Heroes).Select(hero => call.Card(player, hero));

    /// <summary>
    /// A team that was never chosen appears as Lineup deals it out, so the page shows what would
    /// really fight.
    /// </summary>
    private static GetAPVPPlayerTeam Teams(Player player, PlayerTeamIndex first)
    {
        var teams = Lineup.Of(player, first);
        return new()
        {
            Team1PlayerCardIds = teams[0].Heroes, Team2PlayerCardIds = teams[1].Heroes, Team3PlayerCardIds = teams[2].Heroes,
            PositionInfo1 = teams[0].Places, PositionInfo2 = teams[1].Places, PositionInfo3 = teams[2].Places,
            ShenShouId1 = teams[0].Beast, ShenShouId2 = teams[1].Beast, ShenShouId3 = teams[2].Beast,
        };
    }

    /// <summary>Somebody for the ranking, with all three teams.</summary>
    public static Competitor Ranked(Call call, Player player, int rank)
    {
        var teams = Lineup.Of(player, PlayerTeam_APVP_Defence_team1);
        OwnedCardInfo[][] cards = [.. teams.Select(team => Cards(call, player, team).ToArray())];
        // Brings name, level, guild and the like, but also the strength, heroes and guardian of
        // the single defending team, all of which are replaced below.
        var outline = ArenaRequests.Outline(call, player, rank);
        (outline.MatchWinnerNum, outline.ApvpWinNum) = (Trio.Record(player).Wins, Trio.Record(player).Wins);
        // Each team's guardian counts once for each of its heroes, and rounding up comes last,
        // over all three teams. Three teams of five heroes at 100, each with a guardian of 10,
        // make 1650.
        outline.FightingNum = (int)Math.Ceiling(teams.Index().Sum(team => cards[team.Index].Sum(hero => hero.FightNum + (call.Guardian(player, team.Item)?.FightNum ?? 0))));
        // The single team's heroes are in here already; without clearing, the first of the three
        // teams would be added behind them.
        outline.CompetitorActors.Clear();
        outline.CompetitorActors.Add(cards[0].Select(Arena.Outline));
        outline.Team2CompetitorActors.Add(cards[1].Select(Arena.Outline));
        outline.Team3CompetitorActors.Add(cards[2].Select(Arena.Outline));
        outline.CompetitorShenShou1 = call.GuardianOutline(player, teams[0]);
        outline.CompetitorShenShou2 = call.GuardianOutline(player, teams[1]);
        outline.CompetitorShenShou3 = call.GuardianOutline(player, teams[2]);
        return outline;
    }

    private static IEnumerable<APVPCompetitor> Rivals(Call call) => Trio.Rivals(call).Select(rival => Outline(call, rival.Rival, rival.Rank));

    /// <summary>
    /// Shows the defending teams unless told otherwise; End asks for the attacking ones. Who has no
    /// best rank yet is given the present rank for it, so the client doesn't get 0.
    /// </summary>
    private static APVPCompetitor Outline(Call call, Player player, int rank, PlayerTeamIndex first = PlayerTeam_APVP_Defence_team1)
    {
        var teams = Lineup.Of(player, first);
        return new()
        {
            UserId = player.Id,
            UserLevel = player.Level,
            UserName = player.Name,
            Icon = player.Icon,
            IconKuang = player.Frame,
            BestRank = Trio.Record(player).Best is > 0 and var best ? best : rank,
            CurrentRank = rank,
            WinNum = Trio.Record(player).Wins,
            Team1Actors = { Cards(call, player, teams[0]).Select(Arena.Outline) },
            Team2Actors = { Cards(call, player, teams[1]).Select(Arena.Outline) },
            Team3Actors = { Cards(call, player, teams[2]).Select(Arena.Outline) },
            CompetitorShenShou1 = call.GuardianOutline(player, teams[0]),
            CompetitorShenShou2 = call.GuardianOutline(player, teams[1]),
            CompetitorShenShou3 = call.GuardianOutline(player, teams[2]),
        };
    }
}
