/*
 * Checks the client's idea of the server's time and what is reckoned from it: the day, points that
 * grow back, waits, and dates in tables. The game keeps the last time that the server sent and
 * lets it run on with the loop, so the tests set syncHeart and then step the loop through Pass.
 * NSyncTimer.ServerTimeZoneSeconds is static and is set back to 0 by the test that changes it.
 */
namespace Client.Tests.Core;

public class ServerTimeTests
{
    private readonly Loop _loop = new();
    private readonly NManagerGame _game = NGlobal.MGame = new();

    [Fact]
    public void The_servers_clock_runs_on_from_the_last_record()
    {
        NSyncTimer.ServerTimeZoneSeconds = 28800;
        Assert.Equal(-1, _game.ServerTime());

        _game.syncHeart = new() { CurrentTime = 1_000_000 };
        // 1,000,000 + 28,800 seconds are 11 days and 78,400 seconds. The eleventh day after
        // Thursday, 1 January 1970, is a Monday.
        Assert.Equal((78400, false), (_game.ServerDayTime(), _game.IsSecondDay()));
        Assert.Equal(DayOfWeek.Monday, _game.ServerDayOfWeek());

        Pass(10);
        Assert.Equal(1_000_010, _game.ServerTime());

        // Most replies bring none.
        NRequest.Take(player: new());
        Assert.Equal(1_000_010, _game.ServerTime());

        // A record without a time mustn't throw the clock back by decades.
        _game.syncHeart = new() { Heart = 5 };
        Pass(1);
        Assert.Equal((1_000_011, 5), (_game.ServerTime(), _game.syncHeart.Heart));

        // Summer time has begun.
        _game.syncHeart = new() { CurrentTime = 1_000_020, ServerTimeZoneSeconds = 32400 };
        Assert.Equal(82020, _game.ServerDayTime());
        NSyncTimer.ServerTimeZoneSeconds = 0;
    }

    [Fact]
    public void The_clock_keeps_pace_while_points_grow_back()
    {
        // Hearts take 360 seconds, so 18,010 seconds give 50, with 10 seconds left over towards
        // the next.
        const int begin = 1_000_000, hours = 5 * 3600 + 10;
        _game.syncHeart = new() { CurrentTime = begin, MaxHeart = 100, HeartFullTime = begin + 100 * NConstValue.HeartCDTime };
        _game.syncSkill = new() { CurrentTime = begin, SkillFullTime = begin + 100 * NConstValue.HeartCDSkillTime };
        // Both components move their records' times on while points grow; neither may make the
        // clock gain or lose.
        new Node("growing").Add<NEventRecoverHeart>().Node.Add<NSkillPoint>();
        for (double passed = 0; passed < hours; passed += 0.7)
            Pass(0.7);
        // The last step of 0.7 may go past the end, hence the second of tolerance.
        Assert.InRange(_game.ServerTime() - begin, hours, hours + 1);
        Assert.Equal(hours / NConstValue.HeartCDTime, _game.syncHeart.Heart);
        Assert.InRange(_game.syncHeart.CurrentTime - begin, hours / NConstValue.HeartCDTime * NConstValue.HeartCDTime, hours);
    }

    [Fact]
    public void A_wait_is_never_over_before_the_server_thinks_so()
    {
        NSyncTimer.GetLocalTime();
        // Lets the timer start late within a second. If times were cut to whole seconds, 0.9 + 9.9
        // would pass for ten seconds and the wait would end early.
        Pass(0.9);
        var timer = new NSyncTimer();
        timer.Start();
        Pass(9.9);
        Assert.Equal(1, timer.FullTime(10));
        Pass(0.1);
        Assert.Equal(0, timer.FullTime(10));
    }

    /// <summary>
    /// With 360 seconds a point, 361 seconds until full mean that two are lacking, the next due in
    /// 1. At exactly 360 one is lacking and the remainder is 0; past the end the value stays 100
    /// and the remainder turns negative.
    /// </summary>
    [Theory]
    [InlineData(361, 98, 1)]
    [InlineData(360, 99, 0)]
    [InlineData(1, 99, 1)]
    [InlineData(0, 100, 0)]
    [InlineData(-5, 100, -5)]
    public void A_value_grows_back_one_by_one(int secondsUntilFull, int value, int untilNext)
    {
        var timer = new NSyncTimer();
        timer.Start();
        Pass(3);
        // The record's time is 5000 and 3 seconds have passed since the timer started, so the wait
        // counts from 5003.
        int full = 5000 + 3 + secondsUntilFull;
        Assert.Equal(value, timer.NowValue(full, 5000, NConstValue.HeartCDTime, 100));
        Assert.Equal(untilNext, timer.NowResidueTime(full, 5000, NConstValue.HeartCDTime));
    }

    /// <summary>
    /// Dates with dashes count from 1970 in UTC. A bare time, or a date with slashes, gives the
    /// seconds since midnight, and unreadable text gives 0.
    /// </summary>
    [Theory]
    [InlineData("2020-01-01 00:00:00", 1577836800)]
    [InlineData("2020-01-01", 1577836800)]
    [InlineData("01:30", 5400)]
    [InlineData("2020/01/01 10:00", 36000)]
    [InlineData("soon", 0)]
    public void Dates_of_tables_mean_the_same_in_every_time_zone(string text, int seconds) =>
        Assert.Equal(seconds, NUtils.GetTimestampsByString(text));

    [Theory]
    [InlineData(8, 0, "8.0")]
    [InlineData(5, 30, "5.0")]
    [InlineData(0, 0, "0.0")]
    [InlineData(-5, 0, "-5.0")]
    [InlineData(-3, -30, "-3.30")]
    public void The_server_list_hears_of_the_devices_time_zone(int hours, int minutes, string text)
    {
        // Hours and minutes need the same sign: -3 and -30 make three and a half hours behind.
        var offset = new TimeSpan(hours, minutes, 0);
        Assert.Equal(text, NUtils.GetTimeZoneHour(TimeZoneInfo.CreateCustomTimeZone("here", offset, "here", "here")));
    }

    /// <summary>A long frame, as after the computer has slept.</summary>
    private void Pass(double seconds) => _loop.Step(seconds);
}
