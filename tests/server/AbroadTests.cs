/*
 * Plays the fights against rivals of other servers by sending the same requests as a game client:
 * a score game with six rivals on a page, and a ladder where the winner takes the loser's rank.
 * xUnit builds a new instance for each test, so each one begins with its own server and a player
 * at start level 19. A score fight follows a fixed order: read a page, challenge a rival from it,
 * let time pass on the server's clock, then settle. Fight does all but the first of these, and the
 * tests move the clock by hand to cross the end of a day or week.
 */
using static Protocol.ErrorCode;

namespace Server.Tests;

public sealed class AbroadTests : IDisposable
{
    /// <summary>
    /// Sent as ChanllengeType to say which game a challenge belongs to; ForScore also goes out as
    /// BuyType when a fight is bought.
    /// </summary>
    private const int ForScore = 1, OnLadder = 2;

    private readonly TestServer _server = new(startLevel: 19);
    private readonly TestClient _player;

    public AbroadTests() => _player = _server.LogIn("player");

    [Fact]
    public void A_victory_scores_and_turns_a_card_and_the_week_pays_for_the_score()
    {
        var page = Page();
        Assert.Equal(6, page.Enemy.Select(static rival => rival.UserId).Distinct().Count());
        Assert.True(page.Enemy[0].FightingNum < page.Enemy[5].FightingNum);

        var won = Fight(page.Enemy[5].Id, won: true);
        Assert.Equal(page.Enemy[5].WinScore, won.RewardScore);
        // A victory lays out several cards, but exactly one of them may be marked as won.
        Assert.Single(won.RandomReward, static card => card.IsGet == 1);
        // Settling used up the fight, so the same victory can't be reported a second time, nor can
        // the beaten rival be challenged again.
        Assert.Equal(ILLEGAL_REQUEST, _player.Refusal(Rpcs.ChanllengeEnemySettle, new() { Id = page.Enemy[5].Id, WinOrFail = true }));
        Assert.Equal(CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.ChanllengeEnemy, Challenge(ForScore, page.Enemy[5].Id)));
        // No rival has this id, and long.MinValue has no positive counterpart: Math.Abs would
        // throw on it. The request must still end in an ordinary error code.
        Assert.Equal(CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.SweepEnemy, new() { Id = long.MinValue }));
        Assert.Empty(Fight(page.Enemy[4].Id, won: false).RandomReward);
        // 1 is a rival still open to a challenge, 3 one who was fought and not beaten, 2 one who
        // was beaten. The fifth was lost to and the sixth beaten, hence 3 and 2 at the end.
        Assert.Equal([1, 1, 1, 1, 3, 2], Page().Enemy.Select(static rival => rival.ChallengeStatus));

        Assert.Equal(AWARD_NOT_CONDITIONS, _player.Refusal(Rpcs.RewardsCollect, new() { RewardId = 1 }));
        int gold = _player.Ask(Rpcs.RewardsCollect, new() { RewardId = 101 }).CommonRewardRes.PlayerInfo.Gold;
        Assert.Equal(AWARD_HAD_REWARD, _player.Refusal(Rpcs.RewardsCollect, new() { RewardId = 101 }));
        Assert.True(gold >= _player.Profile.Gold + 2000);

        _server.Clock.Pass(TimeSpan.FromDays(7));
        Assert.Equal(0, Page().MyCurScore);
        Assert.Contains(_player.Ask(Rpcs.ShowMail, new()).StaticMailContent, static mail => mail.MailId is >= 131 and <= 133);
    }

    [Fact]
    public void Other_rivals_come_when_asked_for()
    {
        // The declarators run from left to right, so these are three pages asked for in turn. The
        // second may share nobody with the first; the third only has to differ from it, so some
        // rivals may return.
        long[] first = [.. Page().Enemy.Select(static rival => rival.Id)], second = Others(), third = Others();
        Assert.Empty(first.Intersect(second));
        Assert.NotEqual(first, third);

        long[] Others() => [.. _player.Ask(Rpcs.UpdateEnemies, new()).Enemy.Select(static rival => rival.Id)];
    }

    [Fact]
    public void Grown_up_players_find_rivals_above_them_too()
    {
        _server.Change(_player, static player => player.Heroes.ForEach(static hero => (hero.Level, hero.Star, hero.Quality) = (22, 7, 40)));
        var page = Page();
        // Whoever has 62 % of the player's power can be swept.
        Assert.InRange(page.Enemy[5].FightingNum * 0.62 / page.StrongestFight, 1.15, 1.25);
    }

    [Fact]
    public void A_fight_over_the_end_of_the_week_still_counts_for_it()
    {
        long end = _player.Ask(Rpcs.ApplyCrossServerPvpScoreRank, new() { RankType = 1, RankStart = 1, RankEnd = 1 }).SendRewardTime;
        // Stops ten seconds before the week's end. Fight lets 30 seconds pass between challenge
        // and settlement, so it starts in the old week and is settled 20 seconds into the new one.
        _server.Clock.Pass(DateTimeOffset.FromUnixTimeSeconds(end) - _server.Clock.GetUtcNow() - TimeSpan.FromSeconds(10));
        Fight(Page().Enemy[5].Id, won: true);

        // The new week starts at 0, the mail for the old one has come, and the card won in that
        // fight can still be turned.
        Assert.Equal(0, Page().MyCurScore);
        Assert.Contains(_player.Ask(Rpcs.ShowMail, new()).StaticMailContent, static mail => mail.MailId is >= 131 and <= 133);
        Assert.Single(_player.Ask(Rpcs.Flop, new()).CommonReward);
    }

    [Fact]
    public void The_day_has_so_many_fights_and_diamonds_buy_more()
    {
        int Invited() => _player.Ask(Rpcs.CommonUserData, new()).InvitationStatus;
        Assert.Equal(0, Invited());
        // Six fights use up the day. The page is read again each time because the rival just
        // beaten is no longer open.
        for (int fight = 0; fight < 6; fight++)
            Fight(Page().Enemy.First(static rival => rival.ChallengeStatus == 1).Id, won: true);
        Assert.Equal(COMPETITION_OVER_FREE_TIME, _player.Refusal(Rpcs.ChanllengeEnemy, Challenge(ForScore, Page().Enemy[0].Id)));
        // One bought fight allows exactly the seventh, against a rival whose challenge was refused
        // a moment ago only for want of fights.
        _player.Ask(Rpcs.BuyChallengeCount, new() { BuyType = ForScore, BuyChallengeCount = 1 });
        Fight(Page().Enemy[0].Id, won: true);
        Assert.Equal(2, Invited());

        // Nobody has opened the chests of the day and the week.
        _server.Clock.Pass(TimeSpan.FromDays(7));
        Page();
        Assert.Equal(["2,2000;1,20;", "2,5000;"], _player.Letters(UnopenedChests.LetterText).Select(static letter => letter.MailAttachment.Currency));
        Assert.Single(_player.Ask(Rpcs.Flop, new()).CommonReward);
    }

    [Fact]
    public void Whoever_wins_on_the_ladder_takes_the_place()
    {
        var ladder = _player.Ask(Rpcs.MasterGameFindEnemies, new() { IsRefresh = 0 });
        var rival = ladder.MasterGameEnemey[0];
        // The rank sent along must be the one the rival holds now; one place off is refused, and
        // the right one is accepted afterwards.
        Assert.Equal(COMPETITION_START_RANK_CHANGE, _player.Refusal(Rpcs.ChanllengeEnemy, Challenge(OnLadder, rival.Id, rival.Rank + 1)));
        Assert.Equal(4, _player.Ask(Rpcs.ChanllengeEnemy, Challenge(OnLadder, rival.Id, rival.Rank)).EnemyCardInfo.Count);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        var won = _player.Ask(Rpcs.MasterChanllengeEnemySettle, new() { Id = rival.Id, WinOrFail = true });
        Assert.Equal((ladder.SelfRank, rival.Rank, rival.Rank), (won.OldRank, won.NewRank, won.HighestRankThisSeason));
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private static ChanllengeEnemyRequest Challenge(int game, long id, int rank = 0) => new() { ChanllengeType = game, Id = id, Rank = rank, PlayerCardIds = "1;2;3;4;" };

    private ScoreGameFindEnemiesResponse Page() => _player.Ask(Rpcs.ScoreGameFindEnemies, new());

    /// <summary>
    /// Plays one score fight to its end. A victory reported at once is refused, but the fight must
    /// stay open, because the very same request succeeds 30 seconds later.
    /// </summary>
    private CrossServerPvpSettleReward Fight(long rival, bool won)
    {
        Assert.NotEmpty(_player.Ask(Rpcs.ChanllengeEnemy, Challenge(ForScore, rival)).EnemyCardInfo);
        ChanllengeEnemySettleRequest end = new() { Id = rival, WinOrFail = won };
        if (won)
            Assert.Equal(ILLEGAL_REQUEST, _player.Refusal(Rpcs.ChanllengeEnemySettle, end));
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return _player.Ask(Rpcs.ChanllengeEnemySettle, end).CrossServerPvpSettleReward;
    }
}
