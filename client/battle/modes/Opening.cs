namespace Client.Battle;

/// <summary>How everybody comes onto the field.</summary>
public enum Opening
{
    /// <summary>The heroes run in; monsters fall onto the field, phase by phase.</summary>
    RunIn,

    /// <summary>The heroes run in, and the others fall onto the field.</summary>
    RunAtOthers,

    /// <summary>Both teams fall onto the field.</summary>
    Fall,

    /// <summary>Both teams fall onto the field while the camera flies round it.</summary>
    Rotate,

    /// <summary>As before, but the later fights of three go without the flight.</summary>
    RotateOnce,

    /// <summary>Nobody watches: all are there at once.</summary>
    None,
}
