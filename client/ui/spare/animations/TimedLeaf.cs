namespace Client.Ui;

/// <summary>Base of leaves that lead something from one value to another whenever their key is pushed, each time from the start.</summary>
public abstract class TimedLeaf : NTreeLeaf
{
    /// <summary>Seconds.</summary>
    [Authored] public float m_timeInterval { get; set; } = 1;

    protected abstract (float From, float To) Way { get; }

    protected override void TreeData(string? eventKey, object? data)
    {
        StopRoutines();
        StartRoutine(Sweep.Steps(Way.From, Way.To, m_timeInterval, Show));
    }

    protected abstract void Show(float value);
}
