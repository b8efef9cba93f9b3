/*
 * Holds the game's data tables as static slots on the global root, so that other code reads a
 * table by name without being handed it. Most slots carry a Table attribute with a constant that
 * ties them to their source; the slots after those have none and depend on separate assignments. A
 * few properties at the end store nothing and pass reads and writes on to whichever list object
 * sits in its slot at that moment. Because a reload swaps the objects, code should go through
 * these properties each time it needs a table; a reference kept from before still points to the
 * old one.
 */
namespace Client.Game;

/// <summary>The tables, each with the file it is loaded from. They are replaced as a whole when the game data is loaded again.</summary>
public sealed partial class NGlobal
{
    /// <summary>
    /// The initializer puts a fresh object in the slot, so a read before loading meets that object
    /// and not null. These initializers run together with those of the other static slots of
    /// NGlobal, before the first of them is used; a constructor that throws there makes the whole
    /// class unusable. The attribute is only metadata and has no effect until some code reads it.
    /// The compiler does not check that the constant fits the property's type, so a swapped
    /// constant still compiles: a new line needs the right constant, the right type and a setter.
    /// </summary>
    [Table(NConstValue.SkillInfo)] public static NSkillInfoList SkillInfoList { get; set; } = new();
    [Table(NConstValue.FSkillInfo)] public static NFSkillInfoList FSkillInfoList { get; set; } = new();
    [Table(NConstValue.ASkillInfo)] public static NASkillInfoList ASkillInfoList { get; set; } = new();
    [Table(NConstValue.PSkillInfo)] public static NPSkillInfoList PSkillInfoList { get; set; } = new();
    [Table(NConstValue.ModelInfo)] public static NModelInfoList ModelInfoList { get; set; } = new();
    [Table(NConstValue.MonsterInfo)] public static NMonsterInfoList MonsterInfoList { get; set; } = new();
    [Table(NConstValue.ShenShouInfo)] public static NShenShouInfoList ShenShouInfoList { get; set; } = new();
    [Table(NConstValue.SummonInfo)] public static NSummonInfoList SummonInfoList { get; set; } = new();
    [Table(NConstValue.SysActorInfo)] public static NSysActorList SysActorList { get; set; } = new();
    [Table(NConstValue.SysActorRank)] public static NSysActorRankList SysActorRankList { get; set; } = new();
    [Table(NConstValue.SysMonsterInfo)] public static NSysMonsterList SysMonsterList { get; set; } = new();
    [Table(NConstValue.SysShenShouInfo)] public static NSysShenShouList SysShenShouList { get; set; } = new();
    [Table(NConstValue.SysShenShouQualityProperty)] public static NSysShenShouQualityPropertyList SysShenShouQualityPropertyList { get; set; } = new();
    [Table(NConstValue.SysShenShouRankConsume)] public static NSysShenShouRankConsumeList SysShenShouRankConsumeList { get; set; } = new();
    [Table(NConstValue.SysShenShouStarConfig)] public static NSysShenShouStarConfigList SysShenShouStarConfigList { get; set; } = new();
    /// <summary>
    /// ShenshouMaxLevel is a slot of its own that starts at 80. Putting a new table here does not
    /// change that number, so the two have to be kept in step by whoever assigns them.
    /// </summary>
    [Table(NConstValue.SysShenShouQualityLevelMax)] public static NSysShenShouQualityLevelMaxList SysShenShouQualityLevelMaxList { get; set; } = new();
    [Table(NConstValue.SysShenShouStarProperty)] public static NSysShenShouStarPropertyList SysShenShouStarPropertyList { get; set; } = new();
    [Table(NConstValue.SysShenShouQualityConsume)] public static NSysShenShouQualityConsumeList SysShenShouQualityConsumeList { get; set; } = new();
    [Table(NConstValue.SysShenShouAttributeConfig)] public static NSysShenShouAttributeConfigList SysShenShouAttributeConfigList { get; set; } = new();
    /// <summary>
    /// Written Shenshou, with a small second s, where the tables above have ShenShou. Names are
    /// case-sensitive, so an exact search for the other spelling passes over this table and
    /// ShenshouMaxLevel.
    /// </summary>
    [Table(NConstValue.ShenshouAgainstPropertyConfig)] public static NShenshouAgainstPropertyConfigList ShenshouAgainstPropertyConfigList { get; set; } = new();
    [Table(NConstValue.MoveInfo)] public static NMoveInfoList MoveInfoList { get; set; } = new();
    [Table(NConstValue.ActorPointInfo)] public static NActorPointInfoList ActorPointInfoList { get; set; } = new();
    /// <summary>
    /// Also the owner of what Skill4ConfigDict returns. Replacing this list changes that dictionary
    /// in the same step, and setting the slot to null would make the next read of Skill4ConfigDict
    /// throw.
    /// </summary>
    [Table(NConstValue.SysSkill4ConfigList)] public static NSysSkill4ConfigList SysSkill4ConfigList { get; set; } = new();
    [Table(NConstValue.LevelInfo)] public static NLevelInfoList LevelInfoList { get; set; } = new();
    [Table(NConstValue.MapInfo)] public static NMapInfoList MapInfoList { get; set; } = new();
    [Table(NConstValue.SysPhaseInfo)] public static NSysPhaseInfoList SysPhaseInfoList { get; set; } = new();
    [Table(NConstValue.PropInfo)] public static NPropInfoList PropInfoList { get; set; } = new();
    [Table(NConstValue.AudioInfo)] public static NAudioInfoList AudioInfoList { get; set; } = new();
    [Table(NConstValue.PlayerRankInfo)] public static NPlayerRankInfoList PlayerRankInfoList { get; set; } = new();
    [Table(NConstValue.ActorItemConfig)] public static NActorItemConfigList ActorItemConfigList { get; set; } = new();
    [Table(NConstValue.SysItemInfo)] public static NSysItemInfoList SysItemInfoList { get; set; } = new();
    [Table(NConstValue.SkillRankInfo)] public static NSkillRankInfoList SkillRankInfoList { get; set; } = new();
    [Table(NConstValue.SysItemConfig)] public static NSysItemConfigList SysItemConfigList { get; set; } = new();
    [Table(NConstValue.SysActivity)] public static NSysActivityInfoList SysActivityList { get; set; } = new();
    [Table(NConstValue.SysTreasureRelation)] public static NSysTreasureRelationInfoList SysTreasureRelationList { get; set; } = new();
    [Table(NConstValue.SysTreasureProperty)] public static NSysTreasurePropertyInfoList SysTreasurePropertyList { get; set; } = new();
    [Table(NConstValue.SysTreasureItemConsume)] public static NSysTreasureItemConsumeList SysTreasureItemConsumeList { get; set; } = new();
    [Table(NConstValue.SysTreasureItemBreakDown)] public static NSysTreasureItemBreakDownList SysTreasureItemBreakDownList { get; set; } = new();
    [Table(NConstValue.SysStaticMail)] public static NSysStaticMail SysStaticMail { get; set; } = new();
    [Table(NConstValue.SysShopPool)] public static NSysShopPool SysShopPool { get; set; } = new();
    [Table(NConstValue.SysPurchase)] public static NSysPurchaseList SysPurchase { get; set; } = new();
    [Table(NConstValue.IntroInfo)] public static NIntroInfoList IntroInfo { get; set; } = new();
    [Table(NConstValue.SysEvent)] public static NSysEvent SysEvent { get; set; } = new();
    [Table(NConstValue.SysChapterStarAward)] public static NSysChapterStarAwardList SysChapterStarAward { get; set; } = new();
    /// <summary>
    /// Bound to the constant BecomeConfig, with the words in another order in the property. It is
    /// not related by type to SysConfig further down, which has no Table attribute and answers
    /// single settings by key.
    /// </summary>
    [Table(NConstValue.BecomeConfig)] public static NSysBecomeConfigList SysconfigBecome { get; set; } = new();
    [Table(NConstValue.SysCloisterDrop)] public static NSysCloisterDropItemList SysCloisterDrop { get; set; } = new();
    [Table(NConstValue.ChapterAward)] public static NSysChapterAwardList SysChapterAward { get; set; } = new();
    [Table(NConstValue.SysCeremony)] public static NSysCeremonyList SysCeremonyList { get; set; } = new();
    [Table(NConstValue.SysVipAward)] public static NSysVipAwardList SysVipAwardList { get; set; } = new();
    [Table(NConstValue.BoltInfo)] public static NBoltInfoList BoltInfoList { get; set; } = new();
    /// <summary>
    /// Also the owner of SpecialBuffDict, which is read through this slot. A new list here
    /// therefore brings its own dictionary, and one that was set on the former list stays behind
    /// with it.
    /// </summary>
    [Table(NConstValue.BuffInfo)] public static NBuffInfoList BuffInfoList { get; set; } = new();
    [Table(NConstValue.RingInfo)] public static NRingInfoList RingInfoList { get; set; } = new();
    /// <summary>
    /// Its Current is what ParameterInfo returns, so a replaced list takes effect for readers of
    /// ParameterInfo at once, without a second assignment.
    /// </summary>
    [Table(NConstValue.ParameterInfo)] public static NParameterInfoList ParameterInfoList { get; set; } = new();
    [Table(NConstValue.SysVip)] public static NSysVipList VipList { get; set; } = new();
    /// <summary>
    /// Not the same as SysVipFunctionData below: the types differ and each has its own storage, so
    /// assigning this list leaves the other as it was. Both have to be renewed for them to agree.
    /// </summary>
    [Table(NConstValue.SysVipFunction)] public static NSysVipFunctionList VipFunctionList { get; set; } = new();
    [Table(NConstValue.ProductList)] public static NProductInfoList ProductList { get; set; } = new();
    [Table(NConstValue.FunctionList)] public static NFunctionInfoList FunctionList { get; set; } = new();
    [Table(NConstValue.AIInfo)] public static NAIInfoList AIInfoList { get; set; } = new();
    [Table(NConstValue.SysTalentInfo)] public static NSysTalentInfoList SysTalentInfoList { get; set; } = new();
    [Table(NConstValue.SysTalentAttrInfo)] public static NSysTalentAttrInfoList SysTalentAttrInfoList { get; set; } = new();
    [Table(NConstValue.SysRankingAward)] public static NSysRankingAwardList SysRankingAwardList { get; set; } = new();
    [Table(NConstValue.SysAutoJungling)] public static NSysAutoJunglingList SysAutoJunglingList { get; set; } = new();
    [Table(NConstValue.SysDemonTower)] public static NSysDemonTowerList SysDemonTowerList { get; set; } = new();
    [Table(NConstValue.LottoAwardNotice)] public static NLottoAwardNoticeList LottoAwardNoticeList { get; set; } = new();
    [Table(NConstValue.SysMonthVipLotto)] public static NSysMonthVipLottoList SysMonthVipLottoList { get; set; } = new();
    /// <summary>
    /// The name ends in List but the type is NGuildRankInfo, so go by that type when looking for
    /// its members.
    /// </summary>
    [Table(NConstValue.SysGuildRankList)] public static NGuildRankInfo SysGuildRankList { get; set; } = new();
    [Table(NConstValue.SysRedPacketList)] public static NSysRedPacket SysRedPacketList { get; set; } = new();
    [Table(NConstValue.SysWeaponActorConfig)] public static NSysWeaponActorConfigList SysWeaponActorConfigList { get; set; } = new();
    [Table(NConstValue.SysWeaponQualityConsume)] public static NSysWeaponQualityConsumeList SysWeaponQualityConsumeList { get; set; } = new();
    /// <summary>
    /// WeaponMaxLevel is stored apart from this table and starts at 80. Loading other limits here
    /// does not move it by itself.
    /// </summary>
    [Table(NConstValue.SysWeaponQualityAndLevelMax)] public static NSysWeaponQualityAndLevelMaxList SysWeaponQualityAndLevelMaxList { get; set; } = new();
    [Table(NConstValue.SysWeaponQualityProperty)] public static NSysWeaponQualityPropertyList SysWeaponQualityPropertyList { get; set; } = new();
    [Table(NConstValue.SysWeaponRankConsume)] public static NSysWeaponRankConsumeList SysWeaponRankConsumeList { get; set; } = new();
    [Table(NConstValue.SysWeaponRankProperty)] public static NSysWeaponRankPropertyList SysWeaponRankPropertyList { get; set; } = new();
    [Table(NConstValue.SysWeaponRankSolution)] public static NSysWeaponRankSolutionList SysWeaponRankSolutionList { get; set; } = new();
    [Table(NConstValue.SysWeaponStarConsume)] public static NSysWeaponStarConsumeList SysWeaponStarConsumeList { get; set; } = new();
    [Table(NConstValue.SysWeaponStarProperty)] public static NSysWeaponStarPropertyList SysWeaponStarPropertyList { get; set; } = new();
    /// <summary>
    /// The constant says Buff where the property says Buffer. These guild tables are separate from
    /// BuffInfoList, and SpecialBuffDict does not look into them.
    /// </summary>
    [Table(NConstValue.SysGuildBuff)] public static NGuildBufferInfoList GuildBufferInfoList { get; set; } = new();
    [Table(NConstValue.SysGuildDonate)] public static NGuildDonateInfoList GuildDonateInfoList { get; set; } = new();
    [Table(NConstValue.SysGuildDonateBuff)] public static NGuildDonateBuffInfoList GuildDonateBuffInfoList { get; set; } = new();
    [Table(NConstValue.SysGuildBuffExp)] public static NGuildBufferExpInfoList GuildBufferExpInfoList { get; set; } = new();
    [Table(NConstValue.SysGuildBattleConfig)] public static NSysGuildBattleConfigList SysGuildBattleConfigList { get; set; } = new();
    [Table(NConstValue.SysGuildBattlePersonReward)] public static NSysGuildBattlePersonRewardList SysGuildBattlePersonRewardList { get; set; } = new();
    [Table(NConstValue.SysGuildBattleGrades)] public static NSysGuildBattleGradesList SysGuildBattleGradesList { get; set; } = new();
    [Table(NConstValue.SysItemExchange)] public static NSysItemExchangeList SysItemExchangeList { get; set; } = new();
    [Table(NConstValue.SysChestPoolList)] public static NSysChestPoolList SysChestPoolList { get; set; } = new();
    [Table(NConstValue.DataRecommendTask)] public static NDataRecommendTaskList DataRecommendTaskList { get; set; } = new();
    [Table(NConstValue.SysGrowthPlan)] public static NSysGrowthPlanList SysGrowthPlanList { get; set; } = new();
    [Table(NConstValue.SysGrowthFoundation)] public static NSysGrowthFoundationList SysGrowthFoundationList { get; set; } = new();
    [Table(NConstValue.SysActorStar)] public static NSysActorStarConfigList SysActorStarConfigList { get; set; } = new();
    [Table(NConstValue.SysInviteAward)] public static NSysInviteAwardList SysInviteAwardList { get; set; } = new();
    [Table(NConstValue.SysGuildFortPath)] public static NGuildFortList SysGuildFortList { get; set; } = new();
    [Table(NConstValue.SysGuildRoadPath)] public static NGuildRoadList SysGuildRoadList { get; set; } = new();
    [Table(NConstValue.SysGuildBattleSeasonPath)] public static NSysGuildBattleSeasonList SysGuildBattleSeasonList { get; set; } = new();
    [Table(NConstValue.SysExtraPropertyInfo)] public static NSysExtraPropertyInfoList SysExtraPropertyInfoList { get; set; } = new();
    [Table(NConstValue.SysExtraPropertyConfig)] public static NSysExtraPropertyConfigList SysExtraPropertyConfigList { get; set; } = new();
    [Table(NConstValue.SysStoryLevel)] public static NSysStoryLevelInfoList SysStoryLevelInfoList { get; set; } = new();
    [Table(NConstValue.EmoticonInfo)] public static NEmoticonInfoList EmoticonInfoList { get; set; } = new();
    [Table(NConstValue.DataWishInfo)] public static NDataWishInfoList DataWishInfoList { get; set; } = new();
    /// <summary>
    /// The names of the remains tables differ in little more than Info: TerrainList and
    /// TerrainInfoList are two types with two constants, and so are ElementList and
    /// ElementInfoList. Assigning the wrong list is a compile error, but the wrong constant in the
    /// attribute is not, so compare both when changing a line.
    /// </summary>
    [Table(NConstValue.SysRemainsTerrainList)] public static NDataRemainsTerrainList DataRemainsTerrainList { get; set; } = new();
    [Table(NConstValue.SysRemainsElementList)] public static NDataRemainsElementList DataRemainsElementList { get; set; } = new();
    [Table(NConstValue.SysRemainsTerrainInfoList)] public static NDataRemainsTerrainInfoList DataRemainsTerrainInfoList { get; set; } = new();
    [Table(NConstValue.SysRemainsElementInfoList)] public static NDataRemainsElementInfoList DataRemainsElementInfoList { get; set; } = new();
    /// <summary>
    /// The property has the same name as its type. C# allows this and decides by context which is
    /// meant, so inside NGlobal the bare name can stand for either. The next two tables are named
    /// in the same way.
    /// </summary>
    [Table(NConstValue.SysRemainsLevelList)] public static NDataRemainsLevelList NDataRemainsLevelList { get; set; } = new();
    [Table(NConstValue.SysRemainsEventInfoList)] public static NDataRemainsEventInfoList NDataRemainsEventInfoList { get; set; } = new();
    [Table(NConstValue.SysPushHeroToMall)] public static NDataPushHeroToMallList NDataPushHeroToMallList { get; set; } = new();
    [Table(NConstValue.SysInspireList)] public static NSysInspireList SysInspireList { get; set; } = new();
    [Table(NConstValue.DataHireHeroStage)] public static NDataHireHeroStageInfoList DataHireHeroStageInfoList { get; set; } = new();
    [Table(NConstValue.DataHireHero)] public static NDataHireHeroInfoList DataHireHeroInfoList { get; set; } = new();
    /// <summary>
    /// The spelling Rgister is part of the public name, while the constant has Register. A rename
    /// must cover every user, including any that finds the property by its name as text, which the
    /// compiler cannot check.
    /// </summary>
    [Table(NConstValue.SysMonthRegister)] public static NSysMonthRegisterList SysMonthRgister { get; set; } = new();
    [Table(NConstValue.SysCompetitonRankUp)] public static NSysComptionRankUp SysComptionrankUp { get; set; } = new();

    /// <summary>These need tables of the list above, or may be missing, so they are loaded after it.</summary>
    public static NHeroInfoList HeroInfoList { get; set; } = new();
    /// <summary>
    /// Starts from two empty collections and a zero because this constructor call takes arguments,
    /// unlike the plain new() of its neighbours. Until real data is assigned, a reader gets this
    /// object and not null.
    /// </summary>
    public static NSysVipFunctionData SysVipFunctionData { get; set; } = new([], [], 0);
    /// <summary>
    /// Without a Table attribute, a pass over the attributes does not find this slot or the ones
    /// below it. Each needs its own assignment at a reload, or it keeps the former object.
    /// </summary>
    public static NSysRuneAttrList SysRuneAttrList { get; set; } = new();
    public static NSysRuneOpenSlotList SysRuneOpenSlotList { get; set; } = new();
    public static NSysRuneTargetList SysRuneTargetList { get; set; } = new();
    public static NSysWishingWellList SysWishingWellList { get; set; } = new();
    /// <summary>
    /// If its data is missing and nothing is assigned, the initial object stays in place. Readers
    /// must therefore be ready for a table without the entry they want, not for null.
    /// </summary>
    public static NSysAncientLevelList SysAncientLevel { get; set; } = new();

    /// <summary>
    /// NGlobal reads this when the program comes back from the background, so it must not be null
    /// even if the data has not been loaded. There, chat_leancloud_reconnection_minute is compared
    /// with the minutes away: with a value of 5, an absence of 6 minutes writes a warning and one
    /// of exactly 5 does not. The chat connection is recovered in both cases.
    /// </summary>
    public static NSysConfig SysConfig { get; set; } = new();
    /// <summary>
    /// Nothing is stored here: get and set both work on the Current of the list now in
    /// ParameterInfoList. A value set before that list is replaced stays with the old list, so set
    /// it after the replacement if it shall last.
    /// </summary>
    public static NParameterInfo ParameterInfo { get => ParameterInfoList.Current; set => ParameterInfoList.Current = value; }
    /// <summary>
    /// Leads each number to a list of numbers and lives in the present BuffInfoList. Indexing with
    /// a key that is not there throws, so use TryGetValue where a buff may have no entry. Set on
    /// list A and then replace A by B, and the next read gives B's dictionary.
    /// </summary>
    public static Dictionary<int, List<int>> SpecialBuffDict { get => BuffInfoList.SpecialBuffDict; set => BuffInfoList.SpecialBuffDict = value; }

    /// <summary>
    /// Takes two whole numbers as the key and gives an array, so both are needed, in the same order
    /// as when the entry was stored. The property is a shortcut without storage of its own.
    /// </summary>
    public static MultiKeyDictionary<int, int, FP[]> Skill4ConfigDict
    {
        // Looks up the list anew on each read, which is why a reload needs no extra step to
        // refresh this.
        get => SysSkill4ConfigList.Skill4ConfigDict;
        // Writes into the list that is there now and leaves the slot SysSkill4ConfigList itself
        // alone. Load or replace the list first: the other way round, the dictionary set here is
        // dropped together with the old list.
        set => SysSkill4ConfigList.Skill4ConfigDict = value;
    }

    /// <summary>Empty, since the storm land has no tables in the game data yet.</summary>
    public static NSysStormLandMarketList? SysStormLandMarketList { get; set; }
}
