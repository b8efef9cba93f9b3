namespace Server;

/// <summary>What the player has bought for money, and got for it.</summary>
internal sealed class Store
{
    public Dictionary<string, Order> Orders { get; set; } = [];

    /// <summary>How often each product was bought.</summary>
    public Dictionary<string, int> Bought { get; set; } = [];

    /// <summary>The diamonds of all purchases, which make a VIP.</summary>
    public int Diamonds { get; set; }

    public DayBook DiamondsByDay { get; set; } = new();

    /// <summary>When the month's pass ends, in seconds. That is always a midnight, when the player signs in again.</summary>
    public long MonthPass { get; set; }
    public bool LifePass { get; set; }

    /// <summary>The entries of growing funds that were paid.</summary>
    public HashSet<int> FundsPaid { get; set; } = [];

    /// <summary>When each pack that was offered to the player ends, in seconds.</summary>
    public Dictionary<string, long> PackEnds { get; set; } = [];

    /// <summary>The hero whom the player has last won with on loan.</summary>
    public int LentHero { get; set; }

    /// <summary>The packs bought with the hero who came on a day.</summary>
    public long HeroPacksSince { get; set; }
    public Dictionary<string, int> HeroPacks { get; set; } = [];

    /// <summary>The packs that pay every day, by their products.</summary>
    public Dictionary<string, MonthPacket> MonthPackets { get; set; } = [];

    /// <summary>The codes that were entered.</summary>
    public HashSet<string> Codes { get; set; } = [];

    /// <summary>The VIP levels whose gifts were taken.</summary>
    public HashSet<int> Gifts { get; set; } = [];
}
