using System.Globalization;
using System.Text;

namespace Server;

/// <summary>The game as the server knows it: its numbers and those of the game's tables that it needs.</summary>
internal sealed class Rules(ContentPack content)
{
    /// <summary>Stands for all heroes in the table of items.</summary>
    private const int AnyHero = 999;

    private readonly Dictionary<int, RemainsMap> _remains = [];
    private readonly Dictionary<int, WarRules> _wars = [];
    private readonly Dictionary<int, WarMap> _warMaps = [];

    public Economy Economy { get; } = RulesFile.Read<Economy>("server.json", content.ReadText("server.json"));
    public CalendarEvent[] Events { get; } = RulesFile.Read<CalendarEvent[]>("events.json", content.ReadText("events.json"));

    /// <summary>The number that tells this state of the content from others.</summary>
    public int State { get; } = Row.ToNumbers(Table.Lines(content, "HotUpdateVersion")[0].Split(':')[^1])[0];

    public Table Levels => field ??= Data("DataLevel");
    public Table LevelsThatLend => field ??= Data("DataHireHeroStage");
    public Table LentHeroes => field ??= Data("DataHireHero");
    public Table Phases => field ??= Data("DataPhase");
    public Table Storeys => field ??= Data("DataDemonTower");
    public Table AncientLevels => field ??= Data("DataAncientLevel");
    public Table Surprises => field ??= Data("DataBecomeConfig");
    public Table CloisterDrops => field ??= Data("DataCloisterDropItem");
    public Table Items => field ??= Data("DataItem");
    public Table Recipes => field ??= Data("DataItemConfig");
    public Table Chests => field ??= Data("DataChestPool");
    public Table Heroes => field ??= Data("DataActor");
    public Table HeroStyles => field ??= new Table(content, "NHeroInfos");
    public Table Moves => field ??= new Table(content, "NMoveInfos");
    public Table PlayerLevels => field ??= Data("DataRank", isLadder: true);
    public Table HeroLevels => field ??= Data("DataActorRank", isLadder: true);
    public Table Shop => field ??= Data("DataShopPool");
    public Table Mails => field ??= Data("DataStaticMail");
    public Table StarBoxes => field ??= Data("DataChapterStarAward");
    public Table ChapterAwards => field ??= Data("DataChapterAward");
    public Table Tasks => field ??= Data("DataActivity");
    public Table Wishes => field ??= Data("DataWish");
    public Table WellPrices => field ??= Data("DataWishingWell");
    public Table VipAwards => field ??= Data("DataVipAward");
    public Table InvitationAwards => field ??= Data("DataInvitation");
    public Table GrowthPlan => field ??= Data("DataGrowthPlan");
    public Table GrowthFunds => field ??= Data("DataGrowthFoundation");
    public Table WeekGoals => field ??= Data("DataCeremony");
    public Table LastingEvents => field ??= Data("DataEvent");
    public Table Products => field ??= Data("DataProductList");
    public Table VipLevels => field ??= Data("DataVip");
    public Table Calendar => field ??= Data("DataMonthRegister");
    public Table Featured => field ??= Data("DataMonthVipLotto");
    public Table RankingAwards => field ??= Data("DataRankingAward");
    public Table ArenaRanks => field ??= new Table(content, "NSysComptionRankUp");
    public Table RemainsLevels => field ??= Data("DataRemainsLevel");
    public Table RemainsGrounds => field ??= Data("DataRemainsTerrain");
    public Table RemainsGroundKinds => field ??= Data("DataRemainsTerrainInfo");
    public Table RemainsThings => field ??= Data("DataRemainsElement");
    public Table RemainsThingKinds => field ??= Data("DataRemainsElementInfo");
    public Table RemainsEvents => field ??= Data("DataRemainsEvent");
    public Table Features => field ??= Data("DataFunctionOpenConfig");
    public Table Beasts => field ??= Data("DataShenShou");
    public Table BeastLevels => field ??= Data("DataShenShouRankConsume");
    public Table BeastStars => field ??= Data("DataShenShouStarProperty");
    public Table BeastStarPrices => field ??= Data("DataShenShouStarConfig");
    public Table BeastQualities => field ??= Data("DataShenShouQualityProperty");
    public Table BeastQualityPrices => field ??= Data("DataShenShouQualityConsume");
    public Table BeastQualityLevels => field ??= Data("DataShenShouQualityLevelMax");
    public Table Exchanges => field ??= Data("DataItemExchange");
    public Table Weapons => field ??= Data("DataWeaponActorConfig");
    public Table WeaponExperience => field ??= Data("DataWeaponRankSolution");
    public Table WeaponRanks => field ??= Data("DataWeaponRankProperty");
    public Table WeaponRankPrices => field ??= Data("DataWeaponRankConsume");
    public Table WeaponQualities => field ??= Data("DataWeaponQualityProperty");
    public Table WeaponQualityPrices => field ??= Data("DataWeaponQualityConsume");
    public Table WeaponQualityRanks => field ??= Data("DataWeaponQualityLevelMax");
    public Table WeaponStars => field ??= Data("DataWeaponStarProperty");
    public Table WeaponStarPrices => field ??= Data("DataWeaponStarConsume");
    public Table Expeditions => field ??= Data("DataAutoJunglingConfig");
    public Table Habits => field ??= Data("DataExtraPropertyConfig");
    public Table Bonds => field ??= Data("DataInspire");
    public Table Treasures => field ??= Data("DataTreasureRelation");
    public Table TreasureGains => field ??= Data("DataTreasureProperty");
    public Table TreasurePrices => field ??= Data("DataTreasureItemConsume");
    public Table TreasureCoins => field ??= Data("DataTreasureItemBreakDown");
    public Table RuneRanks => field ??= Data("DataRuneAttr");
    public Table RuneSlots => field ??= Data("DataRuneOpenSlot");
    public Table RuneTargets => field ??= Data("DataRuneTarget");
    public Table Talents => field ??= Data("DataTalent");
    public Table TalentKinds => field ??= Data("DataTalentAttribute");
    public Table SkillLevels => field ??= new Table(content, "NSkillRankInfos", isLadder: true);

    public Table GuildLevels => field ??= Data("DataGuildRank", isLadder: true);
    public Table GuildDonations => field ??= Data("DataGuildDonate");
    public Table GuildBuffs => field ??= Data("DataGuildBuff");
    public Table GuildBuffLines => field ??= Data("DataGuildBuffExp", isLadder: true);
    public Table GuildOfferings => field ??= Data("DataGuildDonateBuff");
    public Table Monsters => field ??= Data("DataMonster");
    public Table RedPackets => field ??= Data("DataRedPacket");
    public Table WarSeasons => field ??= Data("DataGuildBattleSeasonConfig");
    public Table WarGrades => field ??= Data("DataGuildBattleGrades");
    public Table WarRewards => field ??= Data("DataGuildBattlePersonalRewards");

    public GameLines Lines => field ??= new(content);

    /// <summary>The ids of all heroes that there are.</summary>
    public int[] HeroKinds => field ??= [.. Heroes.Select(static hero => hero.Id)];

    private int[] StarStones => field ??= SettingList("hero_star_stones");
    private int[] StarGold => field ??= SettingList("hero_star_gold");

    /// <summary>The stone that stands in for any hero's.</summary>
    public int AnyHerosStone => StoneOf(AnyHero);

    /// <summary>The share of itself by which a strength grows with each star.</summary>
    public float PerStar => Setting("hero_star_percent") / 100f;

    private Table WarNumbers => field ??= Data("DataGuildBattleConfig");
    private Table WarForts => field ??= Data("DataGuildBattleMapPoint");
    private Table WarRoads => field ??= Data("DataGuildBattleMapRoad");
    private Table Wardrobe => field ??= Data("DataPlayerActorItemConfig");
    private Table Privileges => field ??= Data("DataVipFunction");
    private Table Prices => field ??= Data("DataPurchaseConfig");

    private Dictionary<string, string> Settings => field ??= Table.Lines(content, "config")
        .Where(line => !line.StartsWith('#') && line.Contains(':')).Select(line => line.Split(':', 2)).ToDictionary(pair => pair[0], pair => pair[1]);

    private string[][] EnglishNames => field ??= NameParts("randomname_English");
    private string[][] ChineseNames => field ??= NameParts("randomname_Chinese");

    /// <summary>The stones, counted from the first star, and the gold that reaching a star takes. The last figure holds for all further ones, as the game shows.</summary>
    public int StonesOfStar(int star) => StarStones[Math.Min(star, StarStones.Length) - 1];
    public int GoldOfStar(int star) => StarGold[Math.Min(star, StarGold.Length) - 1];

    /// <summary>A number that the client knows too.</summary>
    public int Setting(string key) => int.Parse(Settings[key], CultureInfo.InvariantCulture);

    public Row Product(string id) => Products.First(row => row["PRODUCT_ID"] == id);

    public string ClassOf(Hero hero) => HeroStyles[hero.Kind]["ClassType"];

    public int[] SettingList(string key) => Row.ToNumbers(Settings[key]);

    /// <summary>What a hero can wear, by slot from 1.</summary>
    public int[] WearableBy(Hero hero) => WardrobeOf(hero)?.Numbers("ITEMS_ID") ?? [];

    /// <summary>The things that have gone into a hero with each quality behind it.</summary>
    public IEnumerable<int> TakenInBy(Hero hero) =>
        Wardrobe.Where(row => row.Number("ACTOR_ID") == hero.Kind && row.Number("QUALITY") < hero.Quality).SelectMany(static row => row.Numbers("ITEMS_ID"));

    /// <summary>What rising from a quality costs; null for the highest.</summary>
    public int? QualityGold(int quality) => SettingList("hero_quality_gold") is var prices && quality / 10 <= prices.Length ? prices[quality / 10 - 1] : null;

    /// <summary>The star without which a hero's quality doesn't rise.</summary>
    public int StarToRise(Hero hero) => WardrobeOf(hero)?.Number("PROMOTE_STAR") ?? 0;

    /// <summary>What the next purchase costs after so many on the same day. The last price holds for all further ones, as the client tells.</summary>
    public int Price(PurchaseCountType what, int bought) =>
        Prices.Last(row => row.Number("TYPE") == (int)what && row.Number("COUNT") <= bought + 1).Number("COST");

    /// <summary>How often a VIP level may do something.</summary>
    public int Privilege(int vip, Privilege what) =>
        Privileges.First(row => row.Number("VIP_LEVEL") == vip && row.Number("TYPE") == (int)what).Number("COUNT_1");

    public WarRules War(int map) => _wars.TryGetValue(map, out var rules) ? rules : _wars[map] = WarRules.Read(WarNumbers, map);

    public WarMap WarMap(int map) => _warMaps.TryGetValue(map, out var forts) ? forts : _warMaps[map] = Server.WarMap.Read(WarForts, WarRoads, map);

    /// <summary>What a fort of the guild war is called in the language of who reads it.</summary>
    public string FortName(int fort, SystemLanguage reader)
    {
        string key = WarForts[fort]["POINT_NAME_CN_KEY"] + ",";
        return Table.Lines(content, reader == SystemLanguage.Chinese ? "Chinese" : "English")
            .First(line => line.StartsWith(key, StringComparison.Ordinal))[key.Length..];
    }

    public RemainsMap RemainsMap(int level) => _remains.TryGetValue(level, out var map) ? map : _remains[level] = new(this, level);

    /// <summary>Says what the tables lack for this hero, or for this award; null if nothing.</summary>
    public string? Lack(Hero hero) => Heroes.Lack(hero.Kind) ?? HeroStyles.Lack(hero.Kind);

    public string? Lack(Award award) => award.Type switch
    {
        CommonAwardType.ITEM => Items.Lack(award.Id),
        CommonAwardType.ACTOR => Heroes.Lack(award.Id),
        CommonAwardType.SKIN => HeroStyles.Lack(award.Id),
        _ => null,
    };

    /// <summary>The stone that calls a hero or a guardian beast.</summary>
    public int StoneOf(int kind) =>
        Items.First(item => item.ItemKind() is ItemType.Stone or ItemType.BeastStone && item.Number("COMPOSE_TO") == kind).Id;

    /// <summary>A name in the language of who reads it.</summary>
    public string Name(SystemLanguage reader, Random dice)
    {
        bool chinese = reader == SystemLanguage.Chinese;
        return string.Join(chinese ? "" : " ", (chinese ? ChineseNames : EnglishNames).Select(parts => parts[dice.Next(parts.Length)]));
    }

    /// <summary>One of each makes a name.</summary>
    private string[][] NameParts(string file) =>
        [.. Table.Lines(content, file).Select(static line => line.Split(';', StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>What players read when something is new; null in languages that it isn't written in.</summary>
    public string? Notice(string language) => content.Read($"notice/{language}.txt") is { } page ? Encoding.UTF8.GetString(page) : null;

    private Table Data(string name, bool isLadder = false) => new(content, "Data/" + name, isLadder);

    private Row? WardrobeOf(Hero hero) => Wardrobe.FirstOrDefault(row => row.Number("ACTOR_ID") == hero.Kind && row.Number("QUALITY") == hero.Quality);
}
