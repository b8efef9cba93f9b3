/*
 * Plays levels from start to end and checks what they cost, pay and open. A battle is a LevelStart
 * followed by a LevelEnd, and some time has to pass on the server's clock before a win is
 * believed. The shared server has newcomers, for whom levels open one by one. Tests that need
 * later levels at once make a second server with a higher startLevel, which hides nothing of the
 * first.
 */
namespace Server.Tests;

public sealed class LevelTests : IDisposable
{
    private const int First = 300101, WithBoss = 300105;

    private readonly TestServer _server = new();
    private readonly TestClient _player;

    public LevelTests() => _player = _server.LogIn("player");

    [Fact]
    public void A_win_is_paid_once_even_if_it_is_reported_twice()
    {
        var start = _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        Assert.Equal(4, start.OwnedCardInfo.Count);

        var won = new LevelEndRequest { LevelId = First, LevelClear = true, TotalCount = 3 };
        // A win reported at the moment of the start is refused. The start stays valid all the
        // same, since the same report is accepted 30 seconds later.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.LevelEnd, won));
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        var end = _player.Ask(Rpcs.LevelEnd, won, token: "the win");
        Assert.Equal((3, 3), (end.ResultStar, end.MapData.Star));
        Assert.Equal(_player.Profile.Gold + end.GoldAdd, end.PlayerInfo.Gold);
        Assert.Equal(end.AccountExpAdd, end.PlayerInfo.Exp);
        Assert.All(end.OwnedCardInfo, hero => Assert.True(hero.Level > 1));
        // The start tells the drops one by one as "item,count", with "0,0" for none, while the end
        // adds them up. An item 5 with a Count of 2 is therefore spread out to "5,1" twice, and
        // both sides are sorted as their order may differ.
        Assert.Equal(start.MonsterDrop.Where(drop => drop != "0,0").Concat(start.BossDrop).Order(),
            end.DropItem.Where(drop => drop.Type == 0).SelectMany(drop => Enumerable.Repeat($"{drop.ItemId},1", drop.Count)).Order());

        // The reply was lost, and the server went down in between.
        _server.Restart();
        using var back = _server.Connect();
        // The old identity is taken over without a new login, because a login would end the battle
        // and change the token.
        back.Identity = _player.Identity;
        // The token makes this a repetition, so the kept reply comes back whole, even after the
        // restart. Without the token, the next line is a new report for a battle that is already
        // over.
        Assert.Equal(end, back.Ask(Rpcs.LevelEnd, won, token: "the win"));
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, back.Refusal(Rpcs.LevelEnd, won));
        // A change of name is asked for because its reply carries the gold, which must not have
        // grown by the repetition.
        Assert.Equal(end.PlayerInfo.Gold, back.Ask(Rpcs.UpdateNickName, new() { NickName = "Bo" }).PlayerINfo.Gold);
        Assert.Equal(end.MapData, Assert.Single(back.Ask(Rpcs.LevelData, new() { LevelType = LevelType.ELTypeOrdinary }).MapData));
    }

    [Fact]
    public void The_elite_waits_for_those_who_know_the_chapter_and_VIPs_buy_another_try()
    {
        const int Elite = 300401;
        using var server = new TestServer(startLevel: 20);
        using var player = server.LogIn("veteran");
        // This is the newcomer of the shared server, not the veteran of the one above.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.LevelStart, new() { LevelId = Elite }));
        for (int play = 0; play < 3; play++)
            player.Win(Elite);
        Assert.Equal(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM, player.Refusal(Rpcs.LevelStart, new() { LevelId = Elite }));
        Assert.Equal(ErrorCode.NOT_BUY_MORE, player.Refusal(Rpcs.BuyLevelPlayNum, new() { LevelId = Elite }));

        player.Buy("diamonds_60");
        var bought = player.Ask(Rpcs.BuyLevelPlayNum, new() { LevelId = Elite }).MapData;
        // Three wins were counted, and the bought try takes one off: 3 - 1 = 2.
        Assert.Equal((2, 1), (bought.DailyCount, bought.DailyBuyCount));
        player.Win(Elite);
    }

    [Fact]
    public void What_has_opened_stays_open_to_whoever_needs_a_higher_level_by_now()
    {
        const int nightmare = 300501, next = 300502, beast = 180001;
        using var server = new TestServer(startLevel: 20);
        using var player = server.LogIn("veteran");
        player.Win(nightmare);
        server.Look(static world =>
        {
            // The level is lowered after the win, so that the record of the win and the level now
            // disagree.
            var veteran = world.Players.Find("veteran")!;
            (veteran.Level, veteran.Experience) = (5, 0);
            world.Players.Save(veteran);
        });
        // The level after it was never won and is measured by the present level, while the one
        // already won can be played again.
        Assert.Equal(ErrorCode.LEVEL_RANK_LIMITED, player.Refusal(Rpcs.LevelStart, new() { LevelId = next }));
        player.Ask(Rpcs.CallShenShou, new() { Id = beast });
        player.Win(nightmare);
    }

    /// <summary>
    /// Without a boss the total decides: 3 launches give 3 stars, 5 give 2 and 6 give 1, even with
    /// 0 at the boss. With a boss the total stays at 20 and only the second number moves the stars:
    /// 5 give 3, 6 give 2 and 10 give 1. The largest int must still end at 1 star.
    /// </summary>
    [Theory]
    [InlineData(First, 3, 3, 3)]
    [InlineData(First, 5, 5, 2)]
    [InlineData(First, 6, 0, 1)]
    [InlineData(WithBoss, 20, 5, 3)]
    [InlineData(WithBoss, 20, 6, 2)]
    [InlineData(WithBoss, 20, 10, 1)]
    [InlineData(WithBoss, 20, int.MaxValue, 1)]
    public void Few_launches_earn_more_stars_and_where_there_is_a_boss_only_those_at_the_boss_count(int level, int launches, int atBoss, int stars)
    {
        using var server = new TestServer(startLevel: 20);
        using var veteran = server.LogIn("veteran");
        Assert.Equal(stars, veteran.Win(level, launches, atBoss).ResultStar);
    }

    [Fact]
    public void A_level_opens_when_the_one_before_it_is_won()
    {
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.LevelStart, new() { LevelId = First + 1 }));
        _player.Win(First);
        _player.Win(First + 1);
    }

    [Fact]
    public void A_defeat_costs_one_heart_and_gives_nothing()
    {
        var before = _player.Login.SyncHeart.Heart;
        _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        // A defeat needs no waiting, unlike a win.
        var end = _player.Ask(Rpcs.LevelEnd, new() { LevelId = First, LevelClear = false, TotalCount = 9 });

        Assert.Equal(before - 1, end.SyncHeart.Heart);
        Assert.Equal((_player.Profile.Gold, 0), (end.PlayerInfo.Gold, end.PlayerInfo.Exp));
        Assert.Empty(_player.Ask(Rpcs.LevelData, new() { LevelType = LevelType.ELTypeOrdinary }).MapData);

        // So does a game that is closed in the battle.
        _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        // The new login settles the battle left open, so a second heart is gone and its end can no
        // longer be reported.
        using var back = _server.LogIn("player");
        Assert.Equal((before - 2, 2), (back.Login.SyncHeart.Heart, back.Login.SyncHeart.CostHearts));
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, back.Refusal(Rpcs.LevelEnd, new() { LevelId = First, LevelClear = false }));
    }

    [Fact]
    public void Common_levels_lend_heroes_once_and_bosses_always()
    {
        using var server = new TestServer(startLevel: 10);
        using var player = server.LogIn("player");
        Assert.True(player.Win(First, withGuest: true).IsHavaUseSpecial);
        Assert.True(player.Win(WithBoss, withGuest: true).IsHavaUseSpecial);
        player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, player.Refusal(Rpcs.LevelEnd, new() { LevelId = First, LevelClear = true, TotalCount = 3, IsSpecial = true }));
    }

    [Fact]
    public void A_level_that_costs_nothing_pays_and_counts_once()
    {
        const int opening = 300000;
        int gold = _player.Win(opening).PlayerInfo.Gold;
        var tasks = _player.Ask(Rpcs.SyncUserRewards, new());
        // The second win leaves the gold where the first put it, and the third says itself that it
        // adds 0. The tasks, read after the first win, must not move either.
        Assert.Equal((gold, 0), (_player.Win(opening).PlayerInfo.Gold, _player.Win(opening).GoldAdd));
        Assert.Equal(tasks, _player.Ask(Rpcs.SyncUserRewards, new()));
    }

    [Fact]
    public void A_level_can_be_won_only_so_often_a_day()
    {
        const int free = 300000;
        // Ten wins fit into a day, and the eleventh start is refused until the next one.
        for (int i = 0; i < 10; i++)
            _player.Win(free);
        Assert.Equal(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM, _player.Refusal(Rpcs.LevelStart, new() { LevelId = free }));
        _server.Clock.Pass(TimeSpan.FromDays(1));
        _player.Win(free);
    }

    /// <summary>
    /// Each row has one number below 0 and the other valid, so both are checked. No time passes
    /// before the report, yet the refusal is about the numbers and not about the haste.
    /// </summary>
    [Theory]
    [InlineData(-5, 1)]
    [InlineData(3, -1)]
    public void Nobody_wins_with_launches_below_0(int launches, int atBoss)
    {
        _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR,
            _player.Refusal(Rpcs.LevelEnd, new() { LevelId = First, LevelClear = true, TotalCount = launches, ClearCount = atBoss }));
    }

    [Fact]
    public void Hearts_run_out_and_come_back_with_time()
    {
        // The battles are never ended; each start gives up the one before. The loop stops below 6
        // hearts, where a start is refused.
        while (_player.Ask(Rpcs.SyncHeart, new()).SyncHeart.Heart >= 6)
            _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        Assert.Equal(ErrorCode.HEART_NOT_ENOUGH, _player.Refusal(Rpcs.LevelStart, new() { LevelId = First }));

        // 36 minutes bring back enough hearts for another start, and three days fill them up to
        // MaxHeart but not beyond.
        _server.Clock.Pass(TimeSpan.FromMinutes(6 * 6));
        _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        _server.Clock.Pass(TimeSpan.FromDays(3));
        var full = _player.Ask(Rpcs.SyncHeart, new()).SyncHeart;
        Assert.Equal(full.MaxHeart, full.Heart);

        // The clock was wrong, and somebody sets it right.
        _player.Ask(Rpcs.LevelStart, new() { LevelId = First });
        _server.Clock.Pass(TimeSpan.FromDays(-3));
        // This lets the server meet the earlier time. If the hearts went on waiting for the old
        // one, 36 minutes would bring none back, and the last check would fail.
        _player.Ask(Rpcs.SyncHeart, new());
        _server.Clock.Pass(TimeSpan.FromMinutes(6 * 6));
        Assert.Equal(full.MaxHeart, _player.Ask(Rpcs.SyncHeart, new()).SyncHeart.Heart);
    }

    [Fact]
    public void The_team_fights_in_the_order_in_which_it_was_saved()
    {
        _player.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = 1, PlayerCardIds = "3;1;99;" });
        Assert.Equal("3;1;99;", _player.Ask(Rpcs.PlayerTeam, new() { TeamIndex = PlayerTeamIndex.PlayerTeam_Pve }).PlayerCardIds);
        // The saved text keeps the 99, but the battle leaves it out, as the player has no such
        // hero. A team of nothing else is refused.
        Assert.Equal([3, 1], _player.Ask(Rpcs.LevelStart, new() { LevelId = First }).OwnedCardInfo.Select(hero => hero.Id));
        Assert.Equal(ErrorCode.TEAM_ACTOR_NULL, _player.Refusal(Rpcs.UpdatePlayerTeam, new() { TeamId = 1, PlayerCardIds = "99;" }));
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }
}
