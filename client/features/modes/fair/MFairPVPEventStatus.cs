namespace Client.Features;

/// <summary>What happens while a player waits for a fair match.</summary>
public enum MFairPVPEventStatus
{
    None,

    /// <summary>An opponent was found.</summary>
    MatchSuccess,
}
