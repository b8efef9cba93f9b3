using System.Text.Json.Serialization;

namespace Server;

/// <summary>Somebody in a war, with armies that march along until they are stationed.</summary>
internal sealed class Fighter
{
    public long Id { get; set; }
    public int Side { get; set; }
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public int Vip { get; set; }
    public string Icon { get; set; } = "";
    public string Frame { get; set; } = "";

    /// <summary>The server decides what this one does.</summary>
    public bool IsVillager { get; set; }

    /// <summary>How long a moment of a march takes, in seconds.</summary>
    public int Pace { get; set; }

    /// <summary>How long a beaten army is away, in seconds.</summary>
    public int Recovery { get; set; }

    /// <summary>The fort where the fighter stands, or which a march has left.</summary>
    public int Place { get; set; }
    public March? March { get; set; }

    /// <summary>When something comes next: an arrival, or a villager's next thought.</summary>
    public long Next { get; set; } = long.MaxValue;

    /// <summary>The fort that a villager is on the way to.</summary>
    public int Goal { get; set; }

    public List<Army> Armies { get; set; } = [];

    public int Score { get; set; }
    public int Wins { get; set; }
    public int Losses { get; set; }
    public int FortsTaken { get; set; }

    [JsonIgnore]
    public bool HasArmies => Armies.Count > 0;

    public Army? Army(int number) => Armies.Find(army => army.Number == number);
}

internal sealed record March(int To, long Start, long End);
