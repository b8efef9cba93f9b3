/*
 * Plays levels that are open at certain hours and a limited number of times a day. Fight goes
 * through a whole round, from the start over half a minute on the clock to the end, and Refusal
 * tries just the start. The one test walks through a day in order, so the plays counted at each
 * step depend on those before it.
 */
namespace Server.Tests;

/// <summary>Begins on a day at noon.</summary>
public sealed class SurpriseTests : IDisposable
{
    private const int Morning = 1, Afternoon = 2, Rush = 5;

    private readonly TestServer _server = new(startLevel: 12);
    private readonly TestClient _player;

    public SurpriseTests() => _player = _server.LogIn("player");

    [Fact]
    public void A_surprise_is_open_at_its_hours_and_its_difficulties_share_the_plays_of_the_day()
    {
        // Five minutes past noon the Afternoon is open and the Morning is not.
        _server.Clock.Pass(TimeSpan.FromMinutes(5));
        Assert.Equal(ErrorCode.BECOME_NOT_IN_RIGHT_TIME, Refusal(Morning, 1));
        Assert.Equal(ErrorCode.BECOME_NOT_IN_RIGHT_TIME, _player.Refusal(Rpcs.BuyBecomePlayNum, new() { BecomeId = Morning }));
        Assert.Equal(ErrorCode.BECOME_NOT_HAVE_THIS, _player.Refusal(Rpcs.BecomeStart, new() { SysLevelId = Level(Afternoon, 1), SysBecomeID = Rush }));

        int coins = _player.Profile.BecomeGold;
        // A lost fight uses up no play.
        Assert.Equal(0, Fight(Afternoon, 1, won: false).BecomeDailyCount.BecomeDailyCount_);
        var won = Fight(Afternoon, 1);
        Assert.Equal((1, coins + 20), (won.BecomeDailyCount.BecomeDailyCount_, won.LevelEndResponse.PlayerInfo.BecomeGold));
        Fight(Afternoon, 2);
        _player.Ask(Rpcs.CommonUserData, new());
        // Both difficulties draw on the same two plays, and syncing in between gives none back.
        Assert.Equal(ErrorCode.BECOME_DAILY_COUNT_EXHAUST, Refusal(Afternoon, 1));

        Assert.Equal(1, _player.Ask(Rpcs.BuyBecomePlayNum, new() { BecomeId = Afternoon }).BecomeDailyCount.BecomeBuyDailyCount);
        Fight(Afternoon, 1);
        // Plays of surprises don't count as plays of nightmares.
        Assert.Equal(0, _player.Ask(Rpcs.CommonUserData, new()).NightmareDailyCount);
        Assert.Equal(ErrorCode.BECOME_DAILY_COUNT_BUY_EXHAUST, _player.Refusal(Rpcs.BuyBecomePlayNum, new() { BecomeId = Afternoon }));

        // The four fights took two minutes, so this leads to 12:47, when Rush is open. It has
        // plays of its own, at least three.
        _server.Clock.Pass(TimeSpan.FromMinutes(40));
        for (int time = 0; time < 3; time++)
            Fight(Rush, 1);
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Fight(Afternoon, 1);
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Level(2, 1) is 308000 + 200 + 1 = 308201.
    /// </summary>
    private static int Level(int entry, int difficulty) => 308000 + entry * 100 + difficulty;

    private ErrorCode Refusal(int entry, int difficulty) => _player.Refusal(Rpcs.BecomeStart, new() { SysLevelId = Level(entry, difficulty), SysBecomeID = entry });

    private BecomeEndResponse Fight(int entry, int difficulty, bool won = true)
    {
        _player.Ask(Rpcs.BecomeStart, new() { SysLevelId = Level(entry, difficulty), SysBecomeID = entry });
        // The request that ends common levels must not end a surprise, which would go around its
        // count.
        Assert.Equal(ErrorCode.ILLEGAL_REQUEST, _player.Refusal(Rpcs.MPVELevelEnd, new() { LevelId = Level(entry, difficulty), LevelClear = won }));
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        return _player.Ask(Rpcs.BecomeEnd, new() { SysLevelId = Level(entry, difficulty), SysBecomeID = entry, LevelClear = won, TotalCount = 5 });
    }
}
