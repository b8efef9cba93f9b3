namespace Protocol;

/// <summary>What opens with the player's level, by its number in the table. Scripts and templates use these names.</summary>
public enum EFunctionType
{
    SignIn = 1,
    Mail,
    Backpack,
    PVE,
    Lottery,
    NormalShop,
    Skill,
    Arena,
    PVEElite,

    /// <summary>The trials.</summary>
    HeroExam,

    /// <summary>Surprises.</summary>
    ComingLevel,

    /// <summary>Playing together.</summary>
    OnLine,
    DragonVale,

    /// <summary>The Sky Road.</summary>
    SupperRoad,
    RuneStone,

    /// <summary>Guilds.</summary>
    Society,
    BuyGold,
    Ranking,
    Raids,
    Activity,

    /// <summary>The tower.</summary>
    Pata,
    BuyDiamond,
    Rune,

    /// <summary>The cloister.</summary>
    Coister,
    Talent,

    /// <summary>The remains.</summary>
    Jungling,
    FirstCharse,
    First8Day,
    Ceremony,
    IntroHelper,
    WishingWell,
    QuickEquipItem = 37,
    QuickRunne,
    QuickTalent,
    APVP,
    GuildLevel,
    GuildWorship,
    Weapon = 44,
    GhostStoneShop,
    WeaponLotto,
    Ribbon,
    GuildWar,
    HeroRibbon,
    Reborn,
    Invite,
    Treasure,
    Treasure_Decompose,

    /// <summary>Arenas of other servers.</summary>
    CRS_PVP,

    /// <summary>Guardian beasts.</summary>
    ShenShou,
    Treasure_Lotto,
    Treasure_Shop,
    TargetList,
    Friend,
    WishingBox = 61,
    RewardedVideo,
    HeroFinder,
    StormLand,
    Ancient,
    TimerGetSupperHero,
    Hero,
    Growing,

    /// <summary>Expeditions.</summary>
    Supply,
    Mession,
    HolyGhost,
    Store,
    BattlePass,
    SiegeBattle,
}
