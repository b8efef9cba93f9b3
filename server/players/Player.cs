using System.Text.Json.Serialization;

namespace Server;

/// <summary>All that the server keeps of a player. It is read anew for each request and written back when the request succeeds.</summary>
internal sealed class Player
{
    [JsonIgnore]
    public long Id { get; set; }

    public string Name { get; set; } = "";
    public int TimesNamed { get; set; }
    public SystemLanguage Language { get; set; }
    public string Icon { get; set; } = "";
    public string Frame { get; set; } = "";
    public long Since { get; set; }
    public long Seen { get; set; }

    /// <summary>Where the player was last, if that was elsewhere.</summary>
    public string? Address { get; set; }

    public string Guide { get; set; } = "";

    /// <summary>Which questions about notifications were asked, as the client writes it.</summary>
    public string Reminders { get; set; } = "";

    public int Level { get; set; } = 1;
    public int Experience { get; set; }

    /// <summary>The features that have opened to the player, by their numbers.</summary>
    public HashSet<int> Features { get; set; } = [];
    public int Gold { get; set; }
    public int Diamonds { get; set; }
    public Refilling Hearts { get; set; } = new();
    public Refilling SkillPoints { get; set; } = new();

    public List<Hero> Heroes { get; set; } = [];
    public SortedSet<int> Skins { get; set; } = [];
    public List<Beast> Beasts { get; set; } = [];
    public Dictionary<int, Talent> Talents { get; set; } = [];
    public Dictionary<int, int> Items { get; set; } = [];

    /// <summary>The teams for expeditions, by where they go.</summary>
    public Dictionary<int, Expedition> Expeditions { get; set; } = [];

    /// <summary>The levels of the treasures and of their parts.</summary>
    public Dictionary<int, int> Treasures { get; set; } = [];
    public Dictionary<int, Team> Teams { get; set; } = [];

    /// <summary>The best stars of each level that was won.</summary>
    public Dictionary<int, int> Stars { get; set; } = [];
    public HashSet<int> StarBoxes { get; set; } = [];
    public HashSet<int> ChapterAwards { get; set; } = [];
    public Battle? Battle { get; set; }
    public Flight? Flight { get; set; }
    public int LevelsSinceFlight { get; set; }

    /// <summary>Has fought a level of the campaign with a hero whom the level lent.</summary>
    public bool HasHired { get; set; }

    /// <summary>The highest storey of the tower that the player has won.</summary>
    public int HighestStorey { get; set; }

    /// <summary>The furthest stop on the road above the clouds.</summary>
    public int HighestStop { get; set; }

    public Abroad Abroad { get; set; } = new();
    public Dungeon Dungeon { get; set; } = new();
    public CloisterWeek Cloister { get; set; } = new();

    /// <summary>The highest level of the cloister that the player has passed in any week.</summary>
    public int HighestRank { get; set; }

    /// <summary>The maps of the remains that were entered.</summary>
    public Dictionary<int, Exploration> Remains { get; set; } = [];

    public Circle Circle { get; set; } = new();
    public TaskRecord Tasks { get; set; } = new();
    public SignIns SignIns { get; set; } = new();
    public BoxWish? Wish { get; set; }

    /// <summary>What was taken of the rewards for ranks and long presence.</summary>
    public HashSet<int> RankingAwards { get; set; } = [];
    public Dictionary<LevelType, ArenaRecord> Arenas { get; set; } = [];

    /// <summary>Until when the shop for VIPs is or was open to this player.</summary>
    public long VipShopEnd { get; set; }
    public int DiamondTurns { get; set; }
    public int DiamondTens { get; set; }
    public int WeaponTurns { get; set; }
    public int WeaponTens { get; set; }
    public int TreasureTurns { get; set; }

    /// <summary>The number of the player's guild, or 0.</summary>
    public int Guild { get; set; }

    /// <summary>The money of single features, such as the arena's.</summary>
    public Dictionary<CommonAwardType, int> Coins { get; set; } = [];

    public List<Letter> Letters { get; set; } = [];
    public int LastLetter { get; set; }
    public Today Today { get; set; } = new();
    public Store Store { get; set; } = new();

    /// <summary>The days on which the player was here.</summary>
    public int DaysHere { get; set; }
    public DayBook DiamondsSpent { get; set; } = new();
    public Dictionary<int, EventRun> Events { get; set; } = [];

    public GoalWeek Week { get; set; } = new();
    public GoalWeek? Comeback { get; set; }

    public HashSet<int> GrowthPlan { get; set; } = [];

    /// <summary>Who has brought the player here, whom the player has brought, and the rewards taken for that.</summary>
    public long InvitedBy { get; set; }
    public HashSet<long> Invited { get; set; } = [];
    public HashSet<int> InvitationAwards { get; set; } = [];

    /// <summary>The lasting events whose gifts were taken.</summary>
    public HashSet<int> EventGifts { get; set; } = [];

    public PutAside Aside { get; set; } = new();

    /// <summary>The items whose count this request has changed.</summary>
    [JsonIgnore]
    public HashSet<int> Touched { get; } = [];

    /// <summary>The heroes that this request has brought, with the stones in their place for those who were there.</summary>
    [JsonIgnore]
    public List<ShowNewCard> NewHeroes { get; } = [];

    [JsonIgnore]
    public List<PlayerGetActorSkinInfo> NewSkins { get; } = [];

    [JsonIgnore]
    public bool HasNewMail { get; set; }

    public Hero Hero(int id) => Heroes.Find(hero => hero.Id == id) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no hero {id}");

    public int Count(int item) => Items.GetValueOrDefault(item);

    public void Add(int item, int count)
    {
        // Of what waits for its row, more may come from a battle or a letter of before.
        var items = Aside.Items.ContainsKey(item) ? Aside.Items : Items;
        items[item] = items.GetValueOrDefault(item) + count;
        if (items[item] == 0)
            items.Remove(item);
        Touched.Add(item);
    }

    public void Take(int item, int count)
    {
        if (count < 0 || Count(item) < count)
            throw new RefusedException(ErrorCode.ITEM_NOT_ENOUGH, $"item {item}");

        Add(item, -count);
    }

    public void SpendHearts(int count)
    {
        Hearts.Points -= count;
        Today.HeartsSpent += count;
    }

    public void PayGold(int price) =>
        Gold = Gold >= price ? Gold - price : throw new RefusedException(ErrorCode.GOLD_NOT_ENOUGH);

    public static bool IsCoin(CommonAwardType money) => money is CommonAwardType.ARENA_CURRENCY or CommonAwardType.REMOTE_CURRENCY
        or CommonAwardType.BECOME_CURRENCY or CommonAwardType.DEMON_TOWER_CURRENCY or CommonAwardType.APVP_CURRENCY or CommonAwardType.GHOST_CURRENCY
        or CommonAwardType.GUILD_CURRENCY or CommonAwardType.PRIMITIVE_CURRENCY or CommonAwardType.CSPVP_GOLD_CURRENCY or CommonAwardType.TREASURE_CURRENCY;

    public void Pay(CommonAwardType money, int price)
    {
        if (money == CommonAwardType.RMB)
            PayDiamonds(price);
        else if (money == CommonAwardType.GOLD)
            PayGold(price);
        else
            Coins[money] = Coins.GetValueOrDefault(money) is var held && held >= price ? held - price : throw new RefusedException(ErrorCode.GOLD_NOT_ENOUGH);
    }

    public void PayDiamonds(int price)
    {
        Diamonds = Diamonds >= price ? Diamonds - price : throw new RefusedException(ErrorCode.RMB_NOT_ENOUGH);
        DiamondsSpent.Add(Today.Day, price);
    }
}
