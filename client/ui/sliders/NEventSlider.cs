using System.Collections;

namespace Client.Ui;

/// <summary>
/// Fills a bar as often as something was gained and then up to what is left over. Requests that come meanwhile wait for their turn.
/// </summary>
public sealed class NEventSlider : Component
{
    private readonly Queue<NValue> m_runQuene = [];
    private Callback? m_fullCallback;
    private Callback? m_overCallback;

    [Authored] public Bar m_slider { get; set; } = null!;

    /// <summary>Seconds for one filling.</summary>
    [Authored] public float m_timeInterval { get; set; }

    /// <summary>Whether a request is under way. It ends unfinished when the bar is hidden.</summary>
    public bool IsRunning { get; private set; }

    public float Value
    {
        get => m_slider.Value;
        set => m_slider.Value = value;
    }

    /// <param name="count">How often the bar gets full before it stops at <paramref name="toValue"/>.</param>
    /// <param name="fullCallback">Called each time that the bar is full.</param>
    /// <param name="overCallback">Called once when all requests are done.</param>
    public void Play(int count, float toValue, Callback? fullCallback, Callback? overCallback)
    {
        // What a hidden bar has left undone would fill it once too often.
        if (!IsRunning)
            m_runQuene.Clear();
        m_runQuene.Enqueue(new(toValue, count));
        (m_fullCallback, m_overCallback) = (fullCallback, overCallback);
        if (IsRunning)
            Log.Error("has running ...");
        else
            StartRoutine(Run());
    }

    protected override void OnDisable() => IsRunning = false;

    private IEnumerator Run()
    {
        IsRunning = true;
        while (m_runQuene.TryPeek(out var next))
        {
            bool fills = next.Count > 0;
            var sweep = Sweep.Steps(Value >= 1 ? 0 : Value, fills ? 1 : next.ToValue, m_timeInterval, v => Value = v);
            while (sweep.MoveNext())
                yield return null;

            if (fills)
            {
                next.Count--;
                m_fullCallback?.Invoke();
            }
            else
            {
                m_runQuene.Dequeue();
            }
        }

        IsRunning = false;
        // It may ask for more, with callbacks of its own.
        var over = m_overCallback;
        (m_fullCallback, m_overCallback) = (null, null);
        over?.Invoke();
    }

    private sealed class NValue(float toValue, int count)
    {
        public float ToValue => toValue;
        public int Count { get; set; } = count;
    }
}
