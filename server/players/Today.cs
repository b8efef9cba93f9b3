namespace Server;

/// <summary>What starts from nothing at midnight.</summary>
internal sealed class Today
{
    public long Day { get; set; }
    public Dictionary<int, int> Plays { get; set; } = [];
    public Dictionary<int, int> PlaysBought { get; set; } = [];
    public TaskRecord Tasks { get; set; } = new();

    /// <summary>What the player had done to the end at some time today.</summary>
    public HashSet<ActivityType> Mastered { get; set; } = [];

    /// <summary>What the day's tasks have brought towards its chests.</summary>
    public int Points { get; set; }
    public Climb Tower { get; set; } = new();
    public Road Road { get; set; } = new();

    /// <summary>The levels of the ancient dungeon that have paid today.</summary>
    public HashSet<int> AncientLevels { get; set; } = [];
    public CloisterDay Cloister { get; set; } = new();
    public bool SignedIn { get; set; }

    /// <summary>The gift for that was taken a second time, as VIPs may.</summary>
    public bool SignedInTwice { get; set; }

    /// <summary>The battles that were won with others, and what was taken of the rewards for them.</summary>
    public int FoughtTogether { get; set; }
    public HashSet<int> TogetherAwards { get; set; } = [];
    public int FairMatches { get; set; }
    public Dictionary<LevelType, ArenaDay> Arenas { get; set; } = [];
    public AbroadDay Abroad { get; set; } = new();

    /// <summary>The VIP level whose gift of the day was taken.</summary>
    public int VipGift { get; set; }
    public int HeartsBought { get; set; }
    public int HeartsSpent { get; set; }
    public int SkillPointsBought { get; set; }
    public int FreeGoldTurns { get; set; }
    public long NextFreeGoldTurn { get; set; }
    public int FreeDiamondTurns { get; set; }
    public int FreeWeaponTurns { get; set; }
    public int FreeTreasureTurns { get; set; }
    public int GoldExchanges { get; set; }

    /// <summary>How often the wishing well has granted each money.</summary>
    public Dictionary<CommonAwardType, int> Wishes { get; set; } = [];

    /// <summary>The player has told others what he wishes for, and whose wishes he has wished along.</summary>
    public bool WishTold { get; set; }
    public HashSet<long> WishesBlessed { get; set; } = [];

    public GuildDay Guild { get; set; } = new();

    /// <summary>The pages of the shop that the player has seen.</summary>
    public Dictionary<ShopPageType, Shelf> Shelves { get; set; } = [];

    /// <summary>The last of them, which a bell changes.</summary>
    public ShopPageType ShopPage { get; set; }

    /// <summary>The friends who were given a heart, and the hearts that were taken.</summary>
    public HashSet<long> HeartsSent { get; set; } = [];
    public int HeartsTaken { get; set; }
}
