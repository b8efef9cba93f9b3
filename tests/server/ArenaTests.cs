/*
 * Plays the arena and its variant with three teams as a client would, along with the rankings,
 * rewards, mails and recorded fights that go with them. A fight begins on an opened page, which
 * shows rivals with their ranks; Start sends such a rank back and returns a sign, and End settles
 * the fight under that sign. Victories are accepted only after some time, so tests move the
 * server's clock between the two. To get a known order of ranks or a state that is hard to reach
 * by playing, tests write to the server's shared data or change the player directly.
 */
using System.Text.Json;
using Google.Protobuf;

namespace Server.Tests;

public sealed class ArenaTests : IDisposable
{
    private readonly TestServer _server = new();
    private readonly TestClient _player;

    public ArenaTests() => _player = LogIn("player");

    [Fact]
    public void Who_wins_takes_the_rivals_place_and_can_watch_the_fight_again()
    {
        var page = Open(_player);
        Assert.Equal(3, page.Competitors.Count);
        // A smaller number is a better rank, so only players above one's own place are offered.
        Assert.All(page.Competitors, rival => Assert.True(rival.Ranking < page.Ranking && rival.FightingNum > 0));

        var rival = page.Competitors[0];
        var fight = Start(_player, rival);
        Assert.Equal((4, 4), (fight.OwnedCardInfo.Count, fight.OwnedCardInfos.Count));
        // A victory reported at once is refused, yet the fight stays open: the same sign is
        // accepted 30 seconds later.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.EndCompetition, new() { CompetitionSign = fight.CompetitionSign, Result = true }));
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        var end = End(_player, fight, won: true);
        Assert.Equal((rival.Ranking, 1, rival.Ranking), (end.Ranking, end.CompetitionedNum, end.PlayerInfo.CompetitionMaxRanking));

        var seen = Assert.Single(_player.Ask(Rpcs.CompetitionHistoryList, new()).CompetitionHistorys);
        // The places gained are the difference of the ranks: from 200 to 190 would be 10. The text
        // is the recording that End sends with each fight.
        Assert.Equal((true, page.Ranking - rival.Ranking, "how it went"), (seen.Result, seen.RankingUpOrDown, seen.Video.Data.ToStringUtf8()));
        // OwnedCardInfos from the start are the rival's heroes, which the recording must keep as
        // its defence.
        Assert.Equal(fight.OwnedCardInfos, seen.Video.Defence);

        // Tuple elements are evaluated in order, so the first restart happens under the same rules
        // and only the second under others. A recording made under other rules is still listed but
        // no longer offered for watching.
        Assert.Equal((true, false), (IsOffered(), IsOffered(otherRules: true)));

        bool IsOffered(bool otherRules = false)
        {
            // Replaces what the server stored about its rules, so that after the restart the
            // recorded fight no longer matches them.
            if (otherRules)
                _server.Look(static world => world.Players.Share(Replays.Rules, new byte[40]));
            _server.Clock.Pass(TimeSpan.FromSeconds(1));
            _server.Restart();
            using var back = _server.LogIn("player");
            return Assert.Single(back.Ask(Rpcs.CompetitionHistoryList, new()).CompetitionHistorys).IsDisplay;
        }
    }

    [Fact]
    public void Other_rivals_come_when_asked_for()
    {
        int[] before = [.. Open(_player).Competitors.Select(static rival => rival.Ranking)];
        // None of the ranks on the first page may appear on the second.
        Assert.Empty(_player.Ask(Rpcs.FreshCompetition, new()).Competitors.Select(static rival => rival.Ranking).Intersect(before));

        // The second can only fight the first.
        Place(1, _player.Profile.UserId);
        Open(_player);
        Assert.Equal(ErrorCode.COMPETITION_HAVE_BEEN_NUMONE, _player.Refusal(Rpcs.FreshCompetition, new()));
    }

    [Fact]
    public void Others_see_a_players_guild_and_VIP_level()
    {
        int guild = _player.JoinSomeGuild();
        // 60 diamonds from the store are what makes VIP level 1 in the assertion below.
        _server.Change(_player, static player => player.Store.Diamonds = 60);
        var shown = _player.Ask(Rpcs.Ranking, new() { Type = 1 }).UserCompetitor;
        Assert.Equal((guild, 1), (shown.StateId, shown.VipLevel));
        Assert.NotEmpty(shown.StateName);
    }

    [Fact]
    public void Of_long_fights_only_the_last_can_be_watched()
    {
        _server.Look(world =>
        {
            // Each recording takes half of what the history may hold. The first two entries
            // together just fit and keep their data; the third goes beyond the limit, so it loses
            // its data and is no longer offered.
            var record = new CompetitionVideo { Data = ByteString.CopyFrom(new byte[ArenaHistory.MostRecorded / 2]) };
            var fights = Enumerable.Range(0, 3).Select(_ => new CompetitionHistory { Video = record, IsDisplay = true, CompetitionedTime = int.MaxValue });
            world.Players.Share($"arena fights {_player.Profile.UserId}", Wire.Encode(new CompetitionHistoryListResponse { CompetitionHistorys = { fights } }));
        });
        var seen = _player.Ask(Rpcs.CompetitionHistoryList, new()).CompetitionHistorys;
        Assert.Equal([(true, false), (true, false), (false, true)], seen.Select(static fight => (fight.IsDisplay, fight.Video.Data.IsEmpty)));
    }

    [Fact]
    public void Ranks_are_rewarded_once()
    {
        var award = Assert.Single(Open(_player).SyncRankingAwardResponse.RankingAwardId);
        var request = new RewardRankingAwardRequest { RankingAwardId = award, RankingType = RankingType.COMPETITION_RANKING };
        Assert.True(_player.Ask(Rpcs.RewardRankingAward, request).Res.PlayerInfo.Rmb > 0);
        // The award can be taken once: a second request is refused, and the page no longer lists
        // it.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.RewardRankingAward, request));
        Assert.Empty(Open(_player).SyncRankingAwardResponse.RankingAwardId);
        Assert.Equal(2, _player.Ask(Rpcs.ShowMail, new()).StaticMailContent.Count);
    }

    [Fact]
    public void A_victory_brings_the_mails_of_all_ranks_that_it_leaps_over()
    {
        Open(_player);
        // Strong heroes are needed for the victory to be accepted, because a win over a far
        // stronger rival is refused, as the test of newcomers shows.
        _server.Change(_player, static strong => strong.Heroes.ForEach(static hero => (hero.Level, hero.Star, hero.Quality) = (20, 5, 40)));
        // The range runs from 4 to 200, so the player stands fourth in a list of 201.
        Place([1, 2, 3, _player.Profile.UserId, .. Enumerable.Range(4, 197)]);
        var fight = Start(_player, Open(_player).Competitors[0]);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        End(_player, fight, won: true);
        // One victory passes several ranks that have a mail, and each of the mails 101 to 108 must
        // come exactly once, not just the one for the new place.
        Assert.All(Enumerable.Range(101, 8), mail => Assert.Single(_player.Letters(mail)));
    }

    [Fact]
    public void Newcomers_neither_fight_here_nor_beat_those_who_are_far_stronger()
    {
        Place(1, _player.Profile.UserId);
        var champion = Assert.Single(Open(_player).Competitors);
        _server.Change(_player, static newcomer => newcomer.Level = 1);
        // The level is checked when the fight starts, even though the rival was shown on a page
        // opened at a higher level.
        Assert.Equal(ErrorCode.LEVEL_RANK_LIMITED, Refusal(champion.UserId, champion.Ranking));

        _server.Change(_player, static grown => grown.Level = 4);
        var fight = Start(_player, champion);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        // The 30 seconds have passed, so it's the rival's strength and not the haste that makes
        // this victory unbelievable. The refusal leaves the fight open, and a defeat is accepted
        // under the same sign.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.EndCompetition, new() { CompetitionSign = fight.CompetitionSign, Result = true }));
        Assert.Equal(2, End(_player, fight, won: false).Ranking);
    }

    [Fact]
    public void Fights_take_turns_with_rests_and_run_out()
    {
        // Five fights are all that a day has without buying more. They are lost on purpose: a
        // defeat needs no waiting time and leaves the ranks as they are.
        for (int i = 0; i < 5; i++)
        {
            var rival = Open(_player).Competitors[0];
            // An outdated rank is refused without using up a fight or starting a rest, since the
            // right one is accepted directly afterwards.
            Assert.Equal(ErrorCode.COMPETITION_START_RANK_CHANGE, Refusal(rival.UserId, rival.Ranking - 1));
            var fight = Start(_player, rival);
            // A wrong sign doesn't close the running fight; End still settles it with the right
            // one.
            Assert.Equal(ErrorCode.COMPETITION_NOT_RIGHT_TOKEN, _player.Refusal(Rpcs.EndCompetition, new() { CompetitionSign = "another", Result = true }));
            End(_player, fight, won: false);
            rival = Open(_player).Competitors[0];
            // After the fifth fight this still answers with the rest, so the rest is checked
            // before the number of fights.
            Assert.Equal(ErrorCode.COMPETITION_NOT_COOL_DOWN, Refusal(rival.UserId, rival.Ranking));
            // One second less than LastSec is already enough, or the next round's start would be
            // refused.
            _server.Clock.Pass(TimeSpan.FromSeconds(Open(_player).LastSec - 1));
        }

        var last = Open(_player).Competitors[0];
        // With the rest over, the used-up fights are the reason that remains. Buying more fails
        // for lack of money, and the next day the count is back at 0.
        Assert.Equal(ErrorCode.COMPETITION_OVER_FREE_TIME, Refusal(last.UserId, last.Ranking));
        Assert.Equal(ErrorCode.RMB_NOT_ENOUGH, _player.Refusal(Rpcs.BuyCountCompetition, new() { LevelType = LevelType.ELTypePVP }));
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(0, Open(_player).CompetitionedNum);
    }

    [Fact]
    public void Nobody_rests_until_a_clock_that_was_set_back_has_caught_up()
    {
        End(_player, Start(_player, Open(_player).Competitors[0]), won: false);
        // The last fight now lies three days in the future. Taken at face value, the player would
        // have to rest for days; instead LastSec is 0 and a fight can start.
        _server.Clock.Pass(TimeSpan.FromDays(-3));
        Assert.Equal(0, Open(_player).LastSec);
        Start(_player, Open(_player).Competitors[0]);
    }

    [Fact]
    public void A_player_hears_of_an_attack_and_sees_it_from_the_other_side()
    {
        using var other = LogIn("other");
        // The player is first and the other second, so the other has just one rival to choose.
        Place(_player.Profile.UserId, other.Profile.UserId);
        int before = Open(_player).Ranking;
        var page = Open(other);
        var attack = Start(other, Assert.Single(page.Competitors));
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        End(other, attack, won: true);
        // The server sends this message unasked to the player who was attacked.
        Assert.True(Wire.Decode<PickUpMsg>(_player.Receive()!.Value.Parts[0]).SyncPoint.IsNewCompetition);
        // The sign of a new fight stays until the history has been read; the same request denies
        // it after that.
        Assert.True(_player.Ask(Rpcs.SyncConfig, new()).SyncPoint.IsNewCompetition);
        Assert.Equal(page.Ranking, Open(_player).Ranking);
        var seen = Assert.Single(_player.Ask(Rpcs.CompetitionHistoryList, new()).CompetitionHistorys);
        // Seen from the attacked side, the result is turned round. The places lost are a positive
        // number, 2 - 1 = 1 here, and Result tells the direction.
        Assert.Equal((false, page.Ranking - before, other.Profile.UserId), (seen.Result, seen.RankingUpOrDown, seen.UserCompetitor.UserId));
        Assert.False(_player.Ask(Rpcs.SyncConfig, new()).SyncPoint.IsNewCompetition);

        // The champion of today needn't fight for the day's task, though another has taken the place.
        using var again = _server.LogIn("player");
        Assert.True(again.Login.IsCompetitionChampion);
    }

    [Fact]
    public void Three_teams_meet_three_others_and_no_hero_stands_in_two_of_them()
    {
        var page = _player.Ask(Rpcs.OpenAPVPPage, new());
        // The first teams deal the heroes out in turn: 1, 2 and 3 go to one team each, and 4
        // starts over with the first.
        Assert.Equal(("1;4;", "2;", "3;"), (page.MyActackTeamActors.Team1PlayerCardIds, page.MyActackTeamActors.Team2PlayerCardIds, page.MyActackTeamActors.Team3PlayerCardIds));
        // Hero 2 stands in two teams, so the whole line-up is refused. The next one uses each hero
        // once, and the fight shows its sizes of 1, 2 and 1.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.UpdateAPVPPlayerTeam, new() { Type = 1, Team1 = "1;2;", Team2 = "2;", Team3 = "3;" }));
        _player.Ask(Rpcs.UpdateAPVPPlayerTeam, new() { Type = 1, Team1 = "3;", Team2 = "2;1;", Team3 = "4;" });

        var rival = page.ApvpCompetitors[0];
        var fight = _player.Ask(Rpcs.StartAPVP, new() { CompetitorUserId = rival.UserId, CompetitorRank = rival.CurrentRank });
        Assert.Equal((1, 2, 1), (fight.OwnerTeam1CardInfos.Count, fight.OwnerTeam2CardInfos.Count, fight.OwnerTeam3CardInfos.Count));
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        var end = _player.Ask(Rpcs.EndAPVP, new() { CompetitionSign = fight.CompetitionSign, Result = true });
        Assert.Equal((rival.CurrentRank, rival.CurrentRank), (end.Ranking, end.PlayerInfo.APVPMaxRank));
        Assert.True(Assert.Single(_player.Ask(Rpcs.APvpHistoryList, new()).APvpHistorys).Result);
    }

    [Fact]
    public void A_place_brings_something_with_every_full_hour()
    {
        Assert.Empty(_player.Ask(Rpcs.OpenAPVPPage, new()).GetCumulativeReward);
        Assert.Equal(ErrorCode.AWARD_NOT_CONDITIONS, _player.Refusal(Rpcs.GetCumulativeRewards, new()));
        // Hours added one after the other, so the page is read after 1, 2 and 42 hours. The amount
        // doubles with the second hour and stops at 24 times the first.
        int[] after = [1, 1, 40];
        // Each step moves the clock, so the lazy query must run exactly once, which ToArray sees
        // to.
        var gathered = after.Select(hours =>
        {
            _server.Clock.Pass(TimeSpan.FromHours(hours));
            return _player.Ask(Rpcs.OpenAPVPPage, new()).GetCumulativeReward[0].StuffItemCount;
        }).ToArray();
        Assert.Equal((gathered[0] * 2, gathered[0] * 24), (gathered[1], gathered[2]));
        // Taking the reward pays out all that was gathered and leaves nothing on the page.
        Assert.Equal(gathered[2], _player.Ask(Rpcs.GetCumulativeRewards, new()).Rewards.PlayerInfo.ApvpGold);
        Assert.Empty(_player.Ask(Rpcs.OpenAPVPPage, new()).GetCumulativeReward);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void Rankings_begin_with_the_best_and_know_the_players_own_place(int type)
    {
        // Opening the arena gives the player a place, without which there would be no own rank to
        // find below.
        Open(_player);
        var ranking = _player.Ask(Rpcs.Ranking, new() { Type = type });
        Assert.Equal(Enumerable.Range(1, ranking.Competitors.Count), ranking.Competitors.Select(one => one.Ranking));
        Assert.True(ranking.Competitors[0].CompetitorShenShou1?.ShenshouId > 0);
        // Type 2 goes by level and type 1 by power. Type 3 goes by neither, so only its ranks are
        // checked.
        var values = ranking.Competitors.Select(one => type == 2 ? one.UserLevel : one.FightingNum).ToArray();
        if (type != 3)
            Assert.Equal(values.OrderDescending(), values);
        Assert.Equal(_player.Profile.UserId, ranking.UserCompetitor.UserId);
        Assert.True(ranking.UserCompetitor.Ranking > 0);
    }

    [Fact]
    public void The_ranking_of_trios_knows_all_three_teams()
    {
        _player.Ask(Rpcs.OpenAPVPPage, new());
        var first = _player.Ask(Rpcs.Ranking, new() { Type = 7 }).Competitors[0];
        Assert.All([first.CompetitorActors, first.Team2CompetitorActors, first.Team3CompetitorActors], static team => Assert.NotEmpty(team));
    }

    [Fact]
    public void Below_those_whom_a_ranking_shows_the_own_place_counts_everybody_above()
    {
        const int InTower = 4, Others = 60;
        // The own place before anybody climbs, as the number to compare the later ones with.
        int last = Place();
        _server.Look(world =>
        {
            var other = world.Players.Find(_player.Identity.UserId)!;
            (other.Name, other.HighestStorey) = ("Climber", 3);
            for (int i = 0; i < Others; i++)
            {
                // One loaded player serves as a template: with a new id each time, saving it makes
                // sixty separate players, all on storey 3 and so above the player.
                other.Id = world.Players.Create($"climber {i}").Id;
                world.Players.Save(other);
            }
        });
        Assert.Equal(last + Others, Place());
        _server.Look(world =>
        {
            var mine = world.Players.Find(_player.Identity.UserId)!;
            mine.HighestStorey = 4;
            world.Players.Save(mine);
        });
        // On storey 4 the player is ahead of the sixty again and so no lower than at first, but
        // still outside the first fifty.
        Assert.InRange(Place(), 51, last);

        // Within this test the local function hides the method of the same name, which sets places
        // instead of reading one.
        int Place()
        {
            _server.Clock.Pass(TimeSpan.FromMinutes(1));
            return _player.Ask(Rpcs.Ranking, new() { Type = InTower }).UserCompetitor.Ranking;
        }
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>At the level at which the arena opens.</summary>
    private TestClient LogIn(string guest)
    {
        var client = _server.LogIn(guest);
        _server.Change(client, static player => player.Level = 4);
        return client;
    }

    /// <summary>
    /// Overwrites the arena's order with these user ids, stored as a JSON array from the first
    /// place down. Place(1, id) therefore puts the player with that id second.
    /// </summary>
    private void Place(params long[] players) =>
        _server.Look(world => world.Players.Share($"places {LevelType.ELTypePVP}", JsonSerializer.SerializeToUtf8Bytes(players)));

    private static OpenCompetitionResponse Open(TestClient player) => player.Ask(Rpcs.OpenCompetition, new());

    /// <summary>
    /// Sends back the rank that the page showed, so the server can refuse if it has changed since.
    /// </summary>
    private static StartCompetitionResponse Start(TestClient player, Competitor rival) =>
        player.Ask(Rpcs.StartCompetition, new() { CompetitorUserId = rival.UserId, CompetitorRanking = rival.Ranking });

    private static EndCompetitionResponse End(TestClient player, StartCompetitionResponse fight, bool won) => player.Ask(Rpcs.EndCompetition, new()
    {
        CompetitionSign = fight.CompetitionSign, Result = won, Video = new() { Data = ByteString.CopyFromUtf8("how it went") },
    });

    private ErrorCode Refusal(long rival, int rank) => _player.Refusal(Rpcs.StartCompetition, new() { CompetitorUserId = rival, CompetitorRanking = rank });
}
