namespace Client.Ui;

/// <summary>What the scripts answer when a countdown asks them for its time.</summary>
public enum TimeType
{
    /// <summary>Seconds that are left.</summary>
    RemainTime,
    /// <summary>The server time at which it ends.</summary>
    EndTime,
    /// <summary>Seconds that are left, to be shown as a bare number.</summary>
    CDTime,
}
