/*
 * Checks the ways in which code can wait: routines, delayed calls, awaits and fixed steps. Each
 * test starts some waiting work, steps the loop by chosen times and reads from the log what has
 * gone on. The sleeper is the component that owns the work, and switching off or destroying it or
 * its node shows which kinds of waiting end with it. A routine goes on in the loop's steps, apart
 * from its first stretch, which runs inside StartRoutine.
 */
using System.Collections;

namespace Engine.Tests;

public class WaitingTests
{
    private readonly Loop _loop = new();
    private readonly List<string> _log = [];
    private readonly Sleeper _sleeper = new Node("sleeper").Add<Sleeper>();

    [Fact]
    public void A_routine_runs_to_its_first_wait_at_once_and_ends_with_its_nodes_activity()
    {
        _sleeper.StartRoutine(Steps());
        Assert.Equal(["first"], _log);

        _loop.Step(0.05);
        Assert.Equal(["first", "next frame"], _log);

        // 0.1 s is short of the 0.12 s waited for, so "later" comes in the step after, at 0.15 s.
        // That the component is disabled in between doesn't hold the routine up.
        _loop.Step(0.1);
        _sleeper.Enabled = false;
        _loop.Step(0.05);
        Assert.Equal(["first", "next frame", "later", "drawn"], _log);

        _sleeper.Node.SetActive(false);
        // Activity coming back does not revive the routine, which ended when the node was switched
        // off.
        _sleeper.Node.SetActive(true);
        _loop.Step(0.05);
        Assert.DoesNotContain("never", _log);

        IEnumerator Steps()
        {
            _log.Add("first");
            yield return null;
            _log.Add("next frame");
            yield return 0.12f;
            _log.Add("later");
            yield return Routine.EndOfFrame;
            _log.Add("drawn");
            yield return 0.01f;
            _log.Add("never");
        }
    }

    [Fact]
    public void A_routine_gives_back_what_it_uses_also_when_it_fails_or_is_cut_short()
    {
        // Takes the exception thrown on purpose, so that the test can go on.
        _loop.Failed = static _ => { };
        _sleeper.StartRoutine(Steps("failed", static () => throw new InvalidOperationException()));
        _loop.Step(0.05);
        // This routine stops itself in the middle of its own work and then still reaches its
        // second yield. Its finally block has to run exactly once all the same.
        _sleeper.StartRoutine(Steps("stopped", _sleeper.StopRoutines));
        _loop.Step(0.05);
        _sleeper.StartRoutine(Steps("hidden", static () => { }));
        // No step follows, so the finally block must run within SetActive.
        _sleeper.Node.SetActive(false);
        Assert.Equal(["failed", "stopped", "hidden"], _log);

        IEnumerator Steps(string end, Action work)
        {
            try
            {
                yield return null;
                work();
                yield return null;
            }
            finally
            {
                _log.Add(end);
            }
        }
    }

    /// <summary>Two seconds are 2f. A whole number would be one frame.</summary>
    [Fact]
    public void A_routine_fails_where_it_waits_for_something_unknown()
    {
        _loop.Failed = fault => _log.Add(fault.GetType().Name);
        _sleeper.StartRoutine(Steps());
        _loop.Step(0.05);
        // A second step shows that the routine is over after its fault: neither "too early" nor
        // another fault is logged.
        _loop.Step(0.05);
        Assert.Equal([nameof(NotSupportedException)], _log);

        IEnumerator Steps()
        {
            yield return null;
            // Boxed as an int, which is not taken for seconds as a float is.
            yield return 2;
            _log.Add("too early");
        }
    }

    [Fact]
    public void What_another_thread_has_finished_goes_on_between_frames_but_no_time_passes()
    {
        var reading = new TaskCompletionSource();
        _ = Read();
        // Wait makes sure that the other thread has finished the task before GoOn is asked to
        // carry on what awaited it.
        Task.Run(reading.SetResult).Wait();
        _loop.GoOn();
        Assert.Equal(["read"], _log);
        // GoOn is no frame, so Wait.Frame is over only with this step.
        _loop.Step(0.01);
        Assert.Equal(["read", "next frame"], _log);

        async Task Read()
        {
            await reading.Task;
            _log.Add("read");
            await Wait.Frame();
            _log.Add("next frame");
        }
    }

    [Fact]
    public void A_delayed_call_survives_deactivation_but_not_the_component()
    {
        _sleeper.Invoke(() => _log.Add("called"), 0.05f);
        _sleeper.Node.SetActive(false);
        _loop.Step(0.06);
        Assert.Equal(["called"], _log);

        _sleeper.Invoke(() => _log.Add("too late"), 0.05f);
        // Destroying the component cancels its call, though switching off its node did not.
        _sleeper.Destroy();
        _loop.Step(0.06);
        Assert.Equal(["called"], _log);
    }

    [Fact]
    public void Time_can_run_faster_for_routines_while_awaits_keep_real_time()
    {
        Time.Scale = 2;
        _sleeper.Invoke(() => _log.Add("scaled"), 0.1f);
        _ = Await();
        // One step of 0.05 s is 0.1 s of game time, enough for the delayed call. The await needs
        // two.
        _loop.Step(0.05);
        Assert.Equal(["scaled"], _log);
        _loop.Step(0.05);
        Assert.Equal(["scaled", "real"], _log);

        async Task Await()
        {
            await Wait.Real(0.1, _sleeper.Node);
            _log.Add("real");
        }
    }

    [Fact]
    public void An_await_never_goes_on_for_a_destroyed_owner()
    {
        _ = Await();
        _sleeper.Node.Destroy();
        // Longer than the wait of 0.05 s, so the await would have gone on if its owner were alive.
        _loop.Step(0.1);
        Assert.Empty(_log);

        async Task Await()
        {
            await Wait.Real(0.05, _sleeper.Node);
            _log.Add("ghost");
        }
    }

    [Fact]
    public void Fixed_steps_follow_time_and_not_frames()
    {
        var counter = new Node("counter").Add<Counter>();
        for (int i = 0; i < 30; i++)
            _loop.Step(1 / 30.0);
        // One second holds 50 fixed steps of 0.02 s, so a frame of 1/30 s gets one or two of them.
        Assert.Equal(50, counter.Steps);
    }

    private sealed class Sleeper : Component;

    private sealed class Counter : Component
    {
        public int Steps { get; private set; }
        protected override void FixedUpdate() => Steps++;
    }
}
