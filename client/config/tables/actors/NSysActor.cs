namespace Client.Config;

/// <summary>A hero as it grows: what it starts with, what it gains and how it is presented.</summary>
[Keys("ID", "NAME")]
public sealed partial class NSysActor : NDataElement
{
    public string Name => NManagerLanguage.TextByKeyAndValue(NameKey);
    public string DubName => NManagerLanguage.TextByKeyAndValue($"{NameKey}_extend");

    [Column("TYPE")] public int Type { get; init; }
    [Column("DEFAULT_BLOOD")] public int DefaultBlood { get; init; }
    [Column("DEFAULT_ATTACK")] public int DefaultAttack { get; init; }
    [Column("DEFAULT_STAR")] public int DefaultStar { get; init; }
    [Column("DEFAULT_STR")] public int DefaultStr { get; init; }
    [Column("DEFAULT_DEX")] public int DefaultDex { get; init; }
    [Column("DEFAULT_INTEL")] public int DefaultIntel { get; init; }
    [Column("DEFAULT_SPEED")] public int DefaultSpeed { get; init; }
    [Column("STR_GROWTH")] public FP StrGrowth { get; init; }
    [Column("DEX_GROWTH")] public FP DexGrowth { get; init; }
    [Column("INTEL_GROWTH")] public FP IntelGrowth { get; init; }

    [Column("SKILL_1")] public int Skill1 { get; init; }
    [Column("SKILL_2")] public int Skill2 { get; init; }
    [Column("SKILL_3")] public int Skill3 { get; init; }
    [Column("SKILL_4")] public int Skill4 { get; init; }
    [Column("SKILL_5")] public int Skill5 { get; init; }

    [Column("SLOGAN")] public string Slogan { get; init; } = "";

    /// <summary>The hero speaks, which only the Chinese edition lets it do.</summary>
    public bool Dub => HasVoice && NGameConfig.ClientType == EClientType.China;
    [Column("ACTOR_TYPE")] public int ActorType { get; init; }
    [Column("CAN_USE_MASTER_STONE")] public int CanUseMasterStone { get; init; }
    [Column("DEFAULT_QUALIFICATION")] public int DefaultQualification { get; init; }
    [Column("STAR_LIMIT")] public int StarLimit { get; init; }
    [Column("EXTRA_PROPERTIES", Split = ";")] public int[] ExtraPropertyIds { get; init; } = [];

    /// <summary>What a level's ground goes by when it harms some heroes only: 1 for those who fight close by, 2 for the others.</summary>
    [Column("ACTOR_LABEL", Split = ";", Pieces = Pieces.Strict)] public int[] Actor_Label { get; init; } = [];

    /// <summary>The same for scripts, which go through lists.</summary>
    public List<int> Actor_LabelList => [.. Actor_Label];

    [Column("DUB")] private bool HasVoice { get; init; }
    private int NameKey => NUtils.NumberOffset(ID, 1) + ID;
}
