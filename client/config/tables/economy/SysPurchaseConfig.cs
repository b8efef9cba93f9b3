namespace Client.Config;

/// <summary>What one more purchase on the same day costs.</summary>
[Keys("ID", "")]
public sealed partial class SysPurchaseConfig : NDataElement
{
    [Column("TYPE")] public int Type { get; init; }

    /// <summary>The number of the purchase, from 1.</summary>
    [Column("COUNT")] public int Count { get; init; }

    /// <summary>Diamonds.</summary>
    [Column("COST")] public int Cost { get; init; }
}
