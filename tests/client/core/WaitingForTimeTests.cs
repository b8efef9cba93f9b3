/*
 * Checks the two services that act when a time comes: countdowns, which call back once at their
 * end, and the timer for spans of time. Both are components on a node, driven by stepping the
 * loop, and both judge by the game's server time where there is one. Callbacks write names into
 * _heard, so the tests compare order as well as number.
 */
namespace Client.Tests.Core;

public class WaitingForTimeTests
{
    private const int Now = 1_000_000;

    private readonly Loop _loop = new();
    private readonly List<string> _heard = [];
    private readonly Node _node = new("timers");
    private readonly NManagerCountdown _countdowns;

    public WaitingForTimeTests()
    {
        NGlobal.MGame = new() { syncHeart = new() { CurrentTime = Now } };
        _countdowns = _node.Add<NManagerCountdown>();
    }

    [Fact]
    public void Countdowns_end_in_their_order_whenever_they_were_added()
    {
        Add("late", 100);
        Add("b", 10);
        // It ends together with "b" and was added later, yet it is heard first.
        Add("a", 10);
        Add("never", 10);
        // A name in use is refused, even with an earlier end, and the countdown under it stays as
        // it was.
        Assert.False(_countdowns.AddCountdownEventByEndTime("late", Now + 1, null));
        _countdowns.RemoveCountdownEvent("never");

        // The server's clock may be just before its next second when this begins.
        Pass(8);
        Assert.Empty(_heard);
        Pass(2);
        Assert.Equal(["a", "b"], _heard);
        // Asleep.
        _loop.Step(90);
        Assert.Equal(["a", "b", "late"], _heard);
    }

    [Fact]
    public void A_countdown_may_end_at_once_fail_and_change_the_others()
    {
        Add("left over", 5);
        // The end has already come, so the callback runs within this call. It clears the list,
        // adds to it and throws; the call must still return true, and "now" must not remain.
        Assert.True(_countdowns.AddCountdownEventByEndTime("now", Now, _ =>
        {
            _countdowns.RemoveAllCountdownEvent();
            Add("new", 3);
            throw new InvalidOperationException("broken");
        }));
        Assert.False(_countdowns.IsExistCountdownEventByName("now"));
        Pass(10);
        Assert.Equal(["new"], _heard);
    }

    [Fact]
    public void Countdowns_from_before_the_first_login_take_their_own_time_also_after_it()
    {
        const int today = 1_800_000_000;
        NGlobal.MGame = new();
        Add("early", 5);
        Add("long", 60);
        // This end is a moment on the server's clock, unlike the two spans above, so it can't be
        // judged before the login.
        Assert.True(_countdowns.AddCountdownEventByEndTime("today", today + 20, _ => _heard.Add("today")));
        Pass(4);
        Assert.Empty(_heard);
        Pass(1);
        Assert.Equal(["early"], _heard);

        // The clock jumps by decades here, which must not finish "long". It has 55 seconds to go,
        // so it ends in the last Pass, while "after" and "today" end 10 and 20 seconds from now.
        NGlobal.MGame.syncHeart = new() { CurrentTime = today };
        Add("after", 10);
        Pass(30);
        Assert.Equal(["early", "after", "today"], _heard);
        Pass(30);
        Assert.Equal(["early", "after", "today", "long"], _heard);
    }

    [Fact]
    public void Spans_of_time_are_told_once_when_the_clock_comes_into_them()
    {
        int day = NGlobal.MGame.ServerDayTime();
        var timer = _node.Add<NManagerTimerEvent>();
        // A span includes its end, so this one is told as soon as the worker starts. The listener
        // that throws must not keep the others from being told, and "missed" is over already.
        timer.AddEventListener("running", Now - 5, Now, _heard.Add);
        timer.AddEventListener("broken", Now - 5, Now, _ => throw new InvalidOperationException("broken"));
        timer.AddEventListener("later", Now + 30, int.MaxValue, _heard.Add);
        timer.AddEventListener("missed", Now - 20, Now - 10, _heard.Add);
        timer.AddDayEventListener("daily", day + 50, day + 150, _heard.Add);
        timer.StartWorker();
        Assert.Equal(["running"], _heard);

        // "later" begins after 30 seconds and "daily" after 50. Many steps fall into both spans,
        // yet each name is heard once.
        Pass(130);
        Assert.Equal(["running", "later", "daily"], _heard);

        // The worker stops before its next step, so this span goes unheard although it has begun.
        timer.AddEventListener("ended", Now, int.MaxValue, _heard.Add);
        timer.EndWorker();
        Pass(130);
        Assert.Equal(3, _heard.Count);
    }

    private void Add(string name, int seconds) => Assert.True(_countdowns.AddCountdownEventByRemainSecond(name, seconds, _ => _heard.Add(name)));

    private void Pass(int seconds)
    {
        // One step more, since tenths add up to a little less than whole seconds.
        for (int i = 0; i <= seconds * 10; i++)
            _loop.Step(0.1);
    }
}
