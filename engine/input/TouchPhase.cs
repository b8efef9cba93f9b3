namespace Engine;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,

    /// <summary>Taken away by the system; it counts as neither a tap nor a drag.</summary>
    Cancelled,
}
