namespace Server;

/// <summary>How far a player has come on a map of the remains.</summary>
internal sealed class Exploration
{
    public int Cell { get; set; }
    public int Energy { get; set; }

    public int EnergyBought { get; set; }

    /// <summary>What is left of the team's strength, of its own without the weapon's part.</summary>
    public int Strength { get; set; }
    public int Health { get; set; }

    /// <summary>The events that gave them; 0 for none.</summary>
    public int Weapon { get; set; }
    public int Shoes { get; set; }

    /// <summary>The event done last on each cell.</summary>
    public Dictionary<int, int> Done { get; set; } = [];

    /// <summary>Events that have paid, as "cell:event".</summary>
    public HashSet<string> Paid { get; set; } = [];
    public Dictionary<int, Foe> Foes { get; set; } = [];

    /// <summary>What traders have left, by their cells.</summary>
    public Dictionary<int, Award[]> Goods { get; set; } = [];

    /// <summary>The trader who was spoken to last.</summary>
    public int Trader { get; set; }
    public bool Crossed { get; set; }
}

/// <summary>Somebody to fight, who keeps his wounds.</summary>
internal sealed record Foe(int Strength, int Health);
