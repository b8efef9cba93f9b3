using System.Collections;

namespace Client.Ui;

/// <summary>Lets the content of a scroll view rise. False stops it, no value starts it anew.</summary>
public sealed class NEventScollViewTrans : NTreeLeaf
{
    private const float Step = 0.05f;

    [Authored] public ScrollView m_scrollView { get; set; } = null!;

    /// <summary>How far it rises.</summary>
    [Authored] public float m_height { get; set; }

    /// <summary>Seconds.</summary>
    [Authored] public float m_SpeedTime { get; set; }

    [Authored] public bool startScroll { get; set; } = true;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is bool go)
            startScroll = go;
        if (data is not (null or ""))
            return;

        startScroll = true;
        StopRoutines();
        StartRoutine(Rise());
    }

    private IEnumerator Rise()
    {
        float step = MathF.Abs(m_height * Step / m_SpeedTime);
        // A last step that has begun is made wholly; the tolerance is for what division adds to a whole number.
        int steps = (int)MathF.Ceiling(m_SpeedTime / Step - 0.001f);
        for (int i = 0; i < steps && startScroll; i++)
        {
            m_scrollView.MoveRelative(new(0, step, 0));
            yield return Step;
        }
    }
}
