/*
 * Tests the daily trials: pay by the boss's lost health, the shared number of plays, sweeps, and
 * the days on which trials open or pay double. Each test starts on the same Wednesday with a fresh
 * player and reaches other weekdays by passing time. Fight plays one trial from start to end in
 * thirty seconds, and Plays reads how many of the day's plays are used.
 */
namespace Server.Tests;

public sealed class TrialTests : IDisposable
{
    private const int Lesson = 306401, HarderLesson = 306402, Spell = 306201, Blade = 306101, Caravan = 306501, Potion = 230001;

    /// <summary>The clock begins on a Wednesday.</summary>
    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public TrialTests() => _player = _server.LogIn("player");

    [Fact]
    public void A_trial_pays_for_the_health_that_the_boss_has_lost()
    {
        // Pay follows the health lost: 50 of 100 gives half of 200 gold and half of 10 potions.
        // Stars do not follow it in this way, as half a victory earns none.
        var half = Fight(Lesson, healthLeft: 50);
        Assert.Equal((100, 5, 0), (half.GoldAdd, Count(half, Potion), half.ResultStar));

        var all = Fight(Lesson, healthLeft: 0);
        Assert.Equal((200, 10, 3), (all.GoldAdd, Count(all, Potion), all.ResultStar));

        // Its gear hangs on the bars of health: the last one of the table goes first.
        Assert.Equal([230001, 211005], Fight(Blade, healthLeft: 50, barsLost: 2).DropItem.Select(drop => drop.ItemId));
    }

    [Fact]
    public void A_day_has_so_many_plays_for_all_difficulties_and_sweeps_take_theirs()
    {
        Assert.Equal(ErrorCode.NOT_THREE_STAR_PASS_LEVEL, _player.Refusal(Rpcs.LevelMopUp, new() { LevelId = Lesson, Type = 1 }));
        Fight(Lesson, healthLeft: 0);
        // Even a poor fight at another difficulty uses one of the three plays.
        Fight(HarderLesson, healthLeft: 90);
        // Two of three plays are spent, so the sweep brings a single entry. Its 10 potions are
        // those of a full victory.
        var sweep = _player.Ask(Rpcs.LevelMopUp, new() { LevelId = Lesson, Type = 10 });
        Assert.Equal(10, Assert.Single(Assert.Single(sweep.MopUpDropItems).DropItem).Count);
        Assert.Equal(ErrorCode.GAME_LEVEL_OVER_LIMIT_NUM, _player.Refusal(Rpcs.PracticeLevelStart, new() { SysLevelId = Lesson }));
        Assert.Equal((3, 3), Plays());

        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal((0, 3), Plays());
    }

    [Fact]
    public void A_battle_pays_as_the_day_promised_on_which_it_began()
    {
        // Lessons pay twice for the last time that day.
        _server.Clock.Pass(TimeSpan.FromDays(3.5) - TimeSpan.FromSeconds(10));
        Assert.Equal(20, Count(Fight(Lesson, healthLeft: 0), Potion));
        Assert.Equal(10, Count(Fight(Lesson, healthLeft: 0), Potion));
    }

    [Fact]
    public void A_trial_pays_no_more_while_the_campaign_does()
    {
        // Three days after Wednesday is Saturday, and the second fight below falls on Sunday.
        _server.Clock.Pass(TimeSpan.FromDays(3));
        var before = Fight(Caravan, healthLeft: 0, barsLost: 4).DropItem;
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // Makes sure that a double event is running; without it, equal drops would prove nothing.
        Assert.Equal(5, Assert.Single(_player.Ask(Rpcs.SyncEvent, new()).DoubleEvents).LevelType);
        Assert.Equal(before, Fight(Caravan, healthLeft: 0, barsLost: 4).DropItem);
    }

    [Fact]
    public void A_trial_that_was_given_up_at_once_is_passed_and_brings_nothing()
    {
        _player.Ask(Rpcs.PracticeLevelStart, new() { SysLevelId = Lesson });
        // The boss keeps all its health, so the claimed victory passes but pays nothing. The play
        // is used up all the same.
        var end = _player.Ask(Rpcs.PracticeLevelEnd, new() { SysLevelId = Lesson, LevelClear = true, BossHPRatio = 100 }).LevelEndResponse;
        Assert.Equal((true, 0, 0, 1), (end.Result, end.GoldAdd, end.DropItem.Count, Plays().Used));
    }

    [Fact]
    public void Some_trials_rest_on_some_days()
    {
        // This trial is closed on Wednesday and open on Thursday.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.PracticeLevelStart, new() { SysLevelId = Spell }));
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Fight(Spell, healthLeft: 10);
        // A trial cannot be started as an ordinary level, even on a day when its kind is open.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.LevelStart, new() { LevelId = Lesson }));
    }

    [Fact]
    public void A_hero_can_be_tried_out_with_three_companions_against_four_others()
    {
        var lent = _player.Ask(Rpcs.TryPlay, new() { ActorId = 110008 }).OwnedCardInfo;
        // The hero, three companions and four opponents make 8, all different, with the one to be
        // tried first.
        Assert.Equal((8, 8, 110008), (lent.Count, lent.Select(hero => hero.ActorId).Distinct().Count(), lent[0].ActorId));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.TryPlay, new() { ActorId = 1 }));
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Single also fails the test when the item is missing or is listed twice.
    /// </summary>
    private static int Count(LevelEndResponse end, int item) => end.DropItem.Single(drop => drop.ItemId == item).Count;

    /// <summary>
    /// LevelClear is left unset, so the pay in these tests rests on the boss's health and bars, not
    /// on a claimed victory.
    /// </summary>
    private LevelEndResponse Fight(int level, int healthLeft, int barsLost = 0)
    {
        _player.Ask(Rpcs.PracticeLevelStart, new() { SysLevelId = level });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return _player.Ask(Rpcs.PracticeLevelEnd, new() { SysLevelId = level, ClearCount = 5, BossHPRatio = healthLeft, BossHPCount = barsLost }).LevelEndResponse;
    }

    /// <summary>
    /// The var pattern matches anything; it names the reply so that both numbers come from one
    /// request.
    /// </summary>
    private (int Used, int Most) Plays() => _player.Ask(Rpcs.SyncConfig, new()).PracticeParameter is var trials ? (trials.ExpCount, trials.ExpMaxCount) : default;
}
