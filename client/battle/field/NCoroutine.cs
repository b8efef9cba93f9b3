namespace Client.Battle;

/// <summary>A callback that runs once, after some simulated battle time.</summary>
public sealed class NCoroutine(FP waitTime, Callback callback, bool needStop)
{
    public FP Time { get; set; }
    public FP WaitTime { get; } = waitTime;
    public Callback Callback { get; } = callback;

    /// <summary>Belongs to work that may be cancelled as a group, such as a skill's steps.</summary>
    public bool NeedStop { get; } = needStop;
}
