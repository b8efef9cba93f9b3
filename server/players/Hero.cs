using System.Text.Json.Serialization;

namespace Server;

internal sealed class Hero
{
    /// <summary>Hired heroes are numbered above all that a player can own.</summary>
    private const int Guests = 1_000_000;

    public int Id { get; set; }
    public int Kind { get; set; }
    public int Level { get; set; } = 1;
    public int Experience { get; set; }
    public int Star { get; set; } = 1;
    public int Quality { get; set; } = 10;

    /// <summary>What the hero wears; 0 for its own look.</summary>
    public int Skin { get; set; }

    /// <summary>What the hero wore when its row went.</summary>
    public int SkinAside { get; set; }

    public int[] Skills { get; set; } = [1, 1, 1, 1];

    /// <summary>The levels of the hero's extra properties.</summary>
    public int[] Habits { get; set; } = [0, 0, 0];

    /// <summary>The filled slots, from 1.</summary>
    public SortedSet<int> Worn { get; set; } = [];

    public Dictionary<WeaponKind, Weapon> Weapons { get; set; } = [];
    public List<WornRune> Runes { get; set; } = [];
    public List<WornRune> RunesAside { get; set; } = [];

    /// <summary>Each quality opens one more skill.</summary>
    [JsonIgnore]
    public int OpenSkills => Math.Min(Skills.Length, Quality / 10);

    [JsonIgnore]
    public bool IsGuest => Id >= Guests;

    /// <summary>The same hero as he stands in the team of somebody who has hired him.</summary>
    public Hero AsGuest()
    {
        var guest = (Hero)MemberwiseClone();
        guest.Id += Guests;
        return guest;
    }
}
