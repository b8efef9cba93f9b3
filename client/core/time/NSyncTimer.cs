namespace Client.Core;

/// <summary>The server's clock.</summary>
public sealed partial class NSyncTimer
{
    /// <summary>What the server's wall clock is ahead of universal time.</summary>
    public static int ServerTimeZoneSeconds { get; set; }
}
