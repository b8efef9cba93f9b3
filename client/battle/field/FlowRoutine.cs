/*
 * Steps through a sequence of waits in which one routine may yield another, kept as a stack with
 * the innermost on top. Due is to be asked once a step, since it counts the steps waited; when it
 * says yes, Advance runs on to the next wait and starts the count anew.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>One sequence of the battle's flow with the sequences it has called.</summary>
internal sealed class FlowRoutine
{
    /// <summary>Something is wrong when a battle isn't quiet after ten seconds; it goes on and says so.</summary>
    private const int LongestUnrest = 500;

    private readonly Stack<IEnumerator> _calls = new();
    private readonly NManagerUpdate _clock;
    private int _waited;
    private int _steps;

    public FlowRoutine(IEnumerator routine, NManagerUpdate clock)
    {
        _calls.Push(routine);
        _clock = clock;
    }

    public bool Finished => _calls.Count == 0;

    public bool Due()
    {
        if (Finished)
            return false;

        // Counted before the test, so a wait of one step is over at the next question. A fresh
        // routine has _steps at 0 and is due at once.
        _waited++;
        return _calls.Peek().Current switch
        {
            Func<bool> condition => condition(),
            var what when ReferenceEquals(what, Flow.Quiet) => _clock.Quiet || GiveUp(),
            _ => _waited >= _steps,
        };
    }

    /// <summary>Runs to the next wait; false at the end.</summary>
    public bool Advance()
    {
        while (_calls.TryPeek(out var top))
        {
            if (!top.MoveNext())
            {
                // The caller goes on within the same step, so calling a sequence costs no time of
                // its own.
                _calls.Pop();
                continue;
            }

            if (top.Current is IEnumerator call)
            {
                _calls.Push(call);
                continue;
            }

            _waited = 0;
            _steps = top.Current switch
            {
                FP seconds => StepsOf(seconds),
                null or Func<bool> => 1,
                var what when ReferenceEquals(what, Flow.Quiet) => 1,
                var what => throw new NotSupportedException($"The battle can't wait for {what}, a {what.GetType().Name}."),
            };
            return true;
        }

        return false;
    }

    public override string ToString() => string.Join(" < ", _calls.Select(static c => c.GetType().Name));

    /// <summary>
    /// Rounds up to whole steps: with a raw step of 20, a raw 50 gives 69 / 20 = 3. Zero still
    /// waits one step.
    /// </summary>
    private static int StepsOf(FP seconds) =>
        (int)Math.Max(1, (seconds.Raw + FP.DeltaTime.Raw - 1) / FP.DeltaTime.Raw);

    private bool GiveUp()
    {
        if (_waited < LongestUnrest)
            return false;

        Log.Warning($"The battle goes on without being quiet: {_clock.Pending()}");
        return true;
    }
}
