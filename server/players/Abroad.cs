namespace Server;

/// <summary>What a player has done this week against people of other servers.</summary>
internal sealed class Abroad
{
    public long Week { get; set; }
    public int Score { get; set; }
    public Rival[] Rivals { get; set; } = [];

    /// <summary>Whom the player fights at the moment, and since when; 0 for nobody.</summary>
    public long Fight { get; set; }
    public long Began { get; set; }

    /// <summary>The cards of the last victory that still lie face down, and how many were bought.</summary>
    public int[] Cards { get; set; } = [];
    public int CardsBought { get; set; }

    /// <summary>The scores whose reward was taken.</summary>
    public HashSet<int> Taken { get; set; } = [];
}

/// <summary>Somebody to challenge.</summary>
/// <param name="State">One of those below, as the client knows them.</param>
internal sealed record Rival(long Id, int Score, int State)
{
    public const int Open = 1, Beaten = 2, LostTo = 3;
}
