namespace Client.Features;

/// <summary>What becomes of an entry of a growing fund.</summary>
internal enum FundState
{
    /// <summary>The fund wasn't bought.</summary>
    Open,
    Pays,
    Over,

    /// <summary>It was bought, and pays later.</summary>
    Waits,
}
