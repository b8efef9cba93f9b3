using System.Text.Json.Serialization;

namespace Server;

/// <summary>Something that the player has asked the store for.</summary>
internal sealed class Order
{
    public string Product { get; set; } = "";

    /// <summary>What the pack held when it was ordered; null for other products.</summary>
    public Award[]? Gains { get; set; }

    /// <summary>Who gets the pack; 0 for whoever buys it.</summary>
    public long Friend { get; set; }
    public bool Paid { get; set; }

    /// <summary>When it was paid, in seconds. Older records don't tell.</summary>
    public long? PaidAt { get; set; }

    /// <summary>When it was delivered, in seconds; 0 before.</summary>
    public long Delivered { get; set; }

    [JsonIgnore]
    public bool Waits => Paid && Delivered == 0;
}
