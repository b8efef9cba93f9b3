namespace Server;

/// <summary>On how many days a player has signed in.</summary>
internal sealed class SignIns
{
    /// <summary>The month that the days are of, as 203005.</summary>
    public int Month { get; set; }
    public int Days { get; set; }
    public int Ever { get; set; }
}
