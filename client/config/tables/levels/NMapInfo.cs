namespace Client.Config;

/// <summary>A level: who waits in it, who may enter, what it costs and what it gives.</summary>
[Keys("ID", "ID")]
public sealed partial class NMapInfo : NDataElement
{
    private const int ClassLimit = 1000;
    private const int ItemAward = 10;

    private List<NRewardItemData>? _drops;

    [Column("BECOME_TEXTURE")] public string BecomeTexture { get; init; } = "";

    /// <summary>The scenery it is fought in.</summary>
    [Column("LEVEL_SCENE_ID")] public int LevelSceneID { get; init; }

    /// <summary>The ladder it belongs to, a <see cref="LevelType"/>.</summary>
    [Column("TYPE")] public int type { get; init; }
    [Column("CHARPTER")] public int chapter { get; init; }
    [Column("LEVEL")] public int level { get; init; }

    /// <summary>Heroes that may not be taken along: ways to move, and classes counted from 1000.</summary>
    [Column("CAREER_LIMIT", Split = ";", Pieces = Pieces.SkipBad)] public int[] CareerLimit { get; init; } = [];

    /// <summary>Level, stars and quality of the monsters and of the boss.</summary>
    [Column("MONSTER_RANK")] public int monsterRank { get; init; }
    [Column("MONSTER_STAR")] public int monsterStar { get; init; }
    [Column("MONSTER_QUALITY")] public int monsterQuality { get; init; }
    [Column("BOSS_RANK")] public int bossRank { get; init; }
    [Column("BOSS_STAR")] public int bossStar { get; init; }
    [Column("BOSS_QUALITY")] public int bossQuality { get; init; }
    [Column("LIMIT_RANK_NUM")] public int Limit_Rank_Num { get; init; }

    /// <summary>Elements in the preview, one for each monster and the last for the boss.</summary>
    [Column("MONSTERADNBOSS_ATTRIBUTE", Split = ";", Pieces = Pieces.Strict)] public int[]? MonsterAndBossAttribute { get; init; }

    /// <summary>The soft sides of the boss.</summary>
    [Column("BOSS_WEAK")] public int[][]? BossWeak { get; init; }
    [Column("NORMAL_BGM")] public string NormalBGM { get; init; } = "";
    [Column("BOSS_BGM")] public string BossBGM { get; init; } = "";

    /// <summary>The monsters that the preview shows.</summary>
    [Column("MONSTER_INFO", Split = ";", Pieces = Pieces.SkipZero)] public int[] monsterList { get; init; } = [];
    [Column("RECOMMENT_PRACTICE_ACTORS")] public string RecommentPracticeActor { get; init; } = "";

    /// <summary>The phases, in the order in which they are fought.</summary>
    [Column("PHASES", Split = ";", Pieces = Pieces.SkipZero)] public int[] phaseList { get; init; } = [];

    /// <summary>The bosses; the preview shows the first.</summary>
    [Column("MONSTER_BOSS", Split = ";", Pieces = Pieces.SkipZero)] public int[] monsterBoss { get; init; } = [];

    /// <summary>The items that may drop.</summary>
    [Column("DROP_INFO")] public string dropInfo { get; init; } = "";
    [Column("DROP_INFO", Split = ";", Pieces = Pieces.SkipZero)] public int[] dropInfoList { get; init; } = [];
    [Column("DROP_INFO_REAL")] public string dropInfoReal { get; init; } = "";

    /// <summary>The player level needed to enter.</summary>
    [Column("RANK_LIMIT")] public int rankLimit { get; init; }
    [Column("HEART_REQ")] public int heartReq { get; init; }
    [Column("DAILY_FREE_COUNT")] public int dailyFreeCount { get; init; }

    /// <summary>The most rounds that the battle may take.</summary>
    [Column("FAST_CLEAR_COUNT")] public int fastClean { get; init; }
    [Column("RESOURCE_CHAPTER")] public string ChapterRes { get; init; } = "";
    [Column("RESOURCE_LEVEL")] public string LevelRes { get; init; } = "";
    [Column("SEQUENCE")] public int Sequence { get; init; }

    /// <summary>How the boss is drawn on the map of the chapter.</summary>
    [Column("BOSS_TYPE")] public int BossType { get; init; }
    [Column("EXP")] public int Exp { get; init; }

    /// <summary>Shared among the monsters.</summary>
    [Column("GOLD")] public int Gold { get; init; }
    [Column("OTHER_HEART_REQ")] public int OtherHeartReq { get; init; }
    [Column("RECOMMEND_FIGHT_NUM")] public int Recommemd_fight_num { get; init; }

    /// <summary>The floor, in the demon tower.</summary>
    [Column("SORT_LINE")] public int Sort_Line { get; init; }
    [Column("IS_DEMON_NODE")] public int Is_Demon_Node { get; init; }

    /// <summary>Items that drop as the health of the boss falls, and how many.</summary>
    public Dictionary<int, int>? HPRatioDrop { get; set; }

    /// <summary>Items for each health bar of the boss.</summary>
    public Dictionary<int, int>[]? HPCountDrop { get; set; }

    [Column("BECOME_GHOST_STONE_ACTOR_ID")] public int BecomeGhostActorId { get; init; }
    [Column("GUILD_DROP")] public List<NRewardItemData> GuildDrop { get; init; } = [];
    [Column("GUILD_SCORE")] public int GuildScore { get; init; }
    [Column("LEVEL_LIMIT_NUM")] public int Level_Limit_Num { get; init; }
    public int[] Level_Limit_Career { get; set; } = [];
    [Column("LEVEL_LIMIT_FEATURE", Split = ";", Pieces = Pieces.SkipZero)] public int[] Level_Limit_Feature { get; init; } = [];
    [Column("TERRAIN")] public int Terrain { get; init; }
    [Column("BOSS_COUNT")] public int Boss_Count { get; init; }

    /// <summary>1: a boss only falls down while another one stands.</summary>
    [Column("BOSS_REVIVE_SKILL")] public int Boss_Revive_Skill { get; init; }
    [Column("BOSS_REVIVE_SKILL_PLAY")] public int Boss_Revive_Skill_Play { get; init; }

    /// <summary>Buffs that the boss keeps while it lives.</summary>
    [Column("BOSS_ALIVE_BUFF", Pieces = Pieces.SkipZero)] public int[] Boss_Alive_Buff { get; init; } = [];

    /// <summary>What the ground does to the heroes: its skills, the chance in percent, the first round and the rounds between, and whom it meets.</summary>
    [Column("TERRAIN_SKILL_ID", Pieces = Pieces.Strict)] public int[][]? TFSkillIDs { get; init; }
    [Column("TERRAIN_TIGGER")] public int Tarrain_Tigger { get; init; }
    [Column("TERRAIN_EFFECT")] public string Tarrain_Effect { get; init; } = "";
    [Column("TERRAIN_ROUND", Split = ";", Pieces = Pieces.Strict)] public int[] Tarrain_Round { get; init; } = [];
    [Column("TERRAIN_LABEL", Split = ";", Pieces = Pieces.Strict)] public int[] Tarrain_Label { get; init; } = [];
    [Column("TERRAIN_ATTACK")] public int Tarrain_Attack { get; init; }
    [Column("TERRAIN_DAMAGE_PROPORTION")] public FP Tarrain_Damage_Proportion { get; init; }

    /// <summary>The names that scripts use.</summary>
    public int[] MonsterList => monsterList;
    public int[] MonsterListBoss => monsterBoss;

    public string Name => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 1) + ID);
    public string Description => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 2) + ID);

    public override void LoadData(NCSVElement element)
    {
        HPRatioDrop = Drops(element, "BOSS_HP_RATIO_DROP")?.ToDictionary(drop => drop.AwardId, drop => drop.AwardCount);
        HPCountDrop = Drops(element, "BOSS_HP_COUNT_DROP")?.Select(drop => new Dictionary<int, int> { [drop.AwardId] = drop.AwardCount }).ToArray();

        if (element.Value("LEVEL_LIMIT_CAREER") is { Length: > 0 } careers)
            Level_Limit_Career = [.. careers.Split(';').Select(piece => piece.AsInt() ?? 0).Where(career => career >= 0)];
    }

    public bool HaveCareerLimit() => CareerLimit.Length > 0;

    /// <summary>Whether this hero may not be taken along.</summary>
    public bool IsCareerLimit(NActorInfo actorInfo) =>
        BeClassTypeLimit((int)actorInfo.ClassType + ClassLimit)
        || NGlobal.MoveInfoList[actorInfo.MoveID] is { } move && BeMoveTypeLimit((int)move.MoveType);

    public bool BeMoveTypeLimit(int moveType) => CareerLimit.Contains(moveType);

    public bool BeClassTypeLimit(int classLimit) => CareerLimit.Contains(classLimit);

    public int[] GetCareerLimitArray() => CareerLimit;

    public string GetLevelLimitString() => LimitTexts(CareerLimit);

    public string GetMoveTypeLimitString() =>
        CareerLimit.Where(limit => limit < ClassLimit).ToArray() is { Length: > 0 } moves
            ? LimitTexts(moves)
            : NManagerLanguage.TextByKeyAndValue("level_limit_movetype_tip_none");

    /// <summary>The items that may drop, for a list of rewards.</summary>
    public List<NRewardItemData> GetDropInfoArrayList() => _drops ??=
        [.. dropInfoList.Where(id => NGlobal.SysItemInfoList[id] != null).Select(id => new NRewardItemData { AwardType = ItemAward, AwardId = id })];

    private static string LimitTexts(IEnumerable<int> limits) =>
        string.Join(',', limits.Select(limit => NManagerLanguage.TextByKeyAndValue($"level_limit_type_{limit}")));

    private static List<NRewardItemData>? Drops(NCSVElement element, string column) => element.Read<List<NRewardItemData>?>(column, null, CellFormats.ReadList);
}
