using System.Text.Json.Serialization;

namespace Server;

/// <summary>How far a player has come today on the road above the clouds.</summary>
internal sealed class Road
{
    /// <summary>The one that waits; all before it are won.</summary>
    public int Stop { get; set; } = 1;

    /// <summary>The share of health that its team has left.</summary>
    public float FoesLeft { get; set; } = 1;

    /// <summary>Heroes who aren't fresh any more.</summary>
    public Dictionary<int, Condition> Heroes { get; set; } = [];

    /// <summary>The shares of strength that guardian beasts have left, by their kinds.</summary>
    public Dictionary<int, float> Beasts { get; set; } = [];

    /// <summary>The chests of the stops up to this one are open.</summary>
    public int Opened { get; set; }
    public int Resets { get; set; }

    /// <summary>Nobody has fought on it yet, so a new beginning costs nothing.</summary>
    [JsonIgnore]
    public bool IsFresh => Stop == 1 && Heroes.Count == 0;
}
