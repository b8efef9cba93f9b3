using System.Collections;

namespace Client.Ui;

/// <summary>Hands the last value of each frame on to another key when the frame is drawn.</summary>
public sealed class NEventWaitEndOfFrame : NTreeLeaf
{
    [Authored] public string nextEventKey { get; set; } = "";

    public object? eventData { get; private set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        eventData = data;
        StopRoutines();
        StartRoutine(HandOn());
    }

    private IEnumerator HandOn()
    {
        yield return Routine.EndOfFrame;
        Push(nextEventKey, eventData);
    }
}
