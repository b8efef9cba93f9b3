using System.Collections;

namespace Client.Ui;

/// <summary>Moves the content of a scroll view by a distance that grows with the value.</summary>
public sealed class NEventScollViewAutoMove : NTreeLeaf
{
    private const float Step = 0.02f;

    /// <summary>Above this value it moves twice as fast.</summary>
    private const int Many = 20;

    /// <summary>0 for sideways.</summary>
    [Authored] public int m_arragement { get; set; }

    [Authored] public ScrollView m_scrollView { get; set; } = null!;

    /// <summary>Seconds for each unit of the value.</summary>
    [Authored] public float m_speedTime { get; set; } = 1;

    /// <summary>Seconds before it begins.</summary>
    [Authored] public float m_waitTime { get; set; }

    /// <summary>The way for each unit of the value.</summary>
    [Authored] public float m_offset { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        double value = data.AsNumber() ?? 0;
        StopRoutines();
        StartRoutine(Move((float)Math.Abs(m_offset * value), (float)(m_speedTime * value * (value > Many ? 0.5 : 1))));
    }

    private IEnumerator Move(float way, float seconds)
    {
        yield return m_waitTime;
        int steps = (int)MathF.Ceiling(seconds / Step);
        float by = -way * Step / seconds;
        double start = Time.Now;
        int done = 0;
        while (done < steps)
        {
            // A frame may be longer than a step.
            for (; done < steps && start + done * Step <= Time.Now; done++)
                m_scrollView.MoveRelative(m_arragement == 0 ? new(by, 0, 0) : new(0, by, 0));
            yield return null;
        }
    }
}
