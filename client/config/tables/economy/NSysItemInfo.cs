namespace Client.Config;

/// <summary>An item: a thing to wear, a stone, a chip, a potion, a rune or another kind that a player can hold.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysItemInfo : NDataElement
{
    private const int NotForSale = 999_999;
    private const int FreeFragment = 3;
    private const int FirstStatName = 106;
    private const int FirstStatLine = 153;

    private string? _description;

    [Column("RESOURCE_NAME")] public string ResourceName { get; init; } = "";

    /// <summary>An <see cref="EItemType"/>.</summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("SOLD_GOLD")] public int SoldGold { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("STR")] public int STR { get; init; }
    [Column("DEX")] public int DEX { get; init; }
    [Column("INTEL")] public int INTEL { get; init; }
    [Column("BLOOD")] public int Blood { get; init; }
    [Column("PHYSICAL_ATTACK")] public int PhysicalAttack { get; init; }
    [Column("MAGIC_ATTACK")] public int MagicAttack { get; init; }
    [Column("PHYSICAL_DEFENCE")] public int PhysicalDefence { get; init; }
    [Column("MAGIC_DEFENCE")] public int MagicDefence { get; init; }
    [Column("PHYSICAL_CRITICAL")] public int PhysicalCritical { get; init; }
    [Column("MAGIC_CRITICAL")] public int MagicCritical { get; init; }
    [Column("PHYSICAL_PENETRATE")] public int PhysicalPenetrate { get; init; }
    [Column("MAGIC_PENETRATE")] public int MagicPenetrate { get; init; }
    [Column("PHYSICAL_STEAL_LIFE")] public int PhysicalStealLife { get; init; }
    [Column("MAGIC_STEAL_LIFE")] public int MagicStealLife { get; init; }
    [Column("SPEED")] public int Speed { get; init; }
    [Column("RECOVER_BLOOD")] public int RecoverBlood { get; init; }
    [Column("RECOVER_ANGER")] public int RecoverAnger { get; init; }

    /// <summary>What it becomes: a hero for a soul stone, an item for a chip.</summary>
    [Column("COMPOSE_TO")] public string ComposeTo { get; init; } = "";
    [Column("COMPOSE_TO", Split = ";", Pieces = Pieces.SkipZero)] public int[] ComposeIdList { get; private set; } = [];

    /// <summary>Who may wear it: "hero,quality;hero,quality".</summary>
    [Column("EQUIP_TO")] public string EquipTo { get; init; } = "";
    [Column("EQUIP_TO")] public NItemEquipData[] EquipIdList { get; private set; } = [];

    /// <summary>The levels where it drops, and other ways to get it, which content/Lua/Game/Places.lua lists.</summary>
    [Column("DROP_LEVEL")] public string DropLevel { get; init; } = "";
    [Column("DROP_LEVEL", Split = ";", Pieces = Pieces.SkipZero)] public int[] DropIdList { get; private set; } = [];
    [Column("CHIP_TYPE")] public int ChipType { get; init; }
    [Column("CHIP_REQ")] public int ChipReq { get; init; }

    /// <summary>What using it does, an <see cref="EConsumeType"/>, and how much of it.</summary>
    [Column("COMSUME_TYPE")] public int ConsumeType { get; init; }
    [Column("COMSUME_VALUE")] public int ConsumeValue { get; init; }

    /// <summary>The hero level needed to wear it.</summary>
    [Column("RANK_LIMIT")] public int RankLimit { get; init; }
    [Column("STAR")] public int RuneStar { get; init; }
    [Column("SUB_TYPE")] public int SubType { get; init; }
    [Column("RUNE_EXP_ADD")] public int RuneExpAdd { get; init; }
    [Column("PREFAB_NAME")] public string PrefabName { get; init; } = "";
    [Column("RMB_VALUE")] public int RMBValue { get; init; }
    [Column("GUILD_BUFF_ADD")] public int GuildBuffAdd { get; init; }

    /// <summary>Prices of the traders on the way.</summary>
    [Column("NPC_PRICE")] public int NPC_Price { get; init; }
    [Column("NPC_BUY")] public int NPC_Buy { get; init; }

    /// <summary>The chest that can hold it.</summary>
    [Column("QUICK_USE_ITEM_ID")] public int QUICK_USE_ITEM_ID { get; init; }

    public int ItemType => Type;
    public bool CanBuy => RMBValue != NotForSale;

    /// <summary>What it costs to make one thing of this fragment.</summary>
    public int ComposeGold => ChipType == FreeFragment ? 0 : NConstValue.ComposePrice * ChipReq;
    public string Name => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 1) + ID);

    public string Introduce => NManagerLanguage.TextByKeyAndValue(NUtils.NumberOffset(ID, 2) + ID, (EItemType)Type switch
    {
        EItemType.EST_Chip => [ChipReq],
        EItemType.EST_Equipment => [NManagerGame.QualityDescribe(Quality), RankLimit],
        _ => [],
    });

    /// <summary><see cref="Desc"/> as it was when first asked for.</summary>
    public string Description => _description ??= Desc();

    /// <summary>A thing to wear as a record, nothing for other items.</summary>
    public EquipmentInfo? EquipInfo => Type != (int)EItemType.EST_Equipment ? null : new EquipmentInfo
    {
        Id = ID,
        Name = Name,
        Description = Description,
        Type = Type,
        SoldGold = SoldGold,
        Quality = Quality,
        Str = STR,
        Dex = DEX,
        Intel = INTEL,
        Blood = Blood,
        PhysicalAttack = PhysicalAttack,
        MagicAttack = MagicAttack,
        PhysicalDefence = PhysicalDefence,
        MagicDefence = MagicDefence,
        PhysicalCritical = PhysicalCritical,
        MagicCritical = MagicCritical,
        PhysicalPenetrate = PhysicalPenetrate,
        MagicPenetrate = MagicPenetrate,
        PhysicalStealLife = PhysicalStealLife,
        MagicStealLife = MagicStealLife,
        Speed = Speed,
        RecoverBlood = RecoverBlood,
        RecoverAnger = RecoverAnger,
        RankLimit = RankLimit,
    };

    private int[] Stats =>
    [
        STR, DEX, INTEL, Blood, PhysicalAttack, MagicAttack, PhysicalDefence, MagicDefence, PhysicalCritical, MagicCritical,
        PhysicalPenetrate, MagicPenetrate, PhysicalStealLife, MagicStealLife, Speed, RecoverBlood, RecoverAnger,
    ];

    /// <summary>What a thing to wear adds, a line for each stat; for other items what they are.</summary>
    public string Desc() => Type != (int)EItemType.EST_Equipment
        ? Introduce
        : string.Join('\n', Added(FirstStatLine).Select(stat => FormattableString.Invariant($"{stat.Text}  {stat.Value:0.0}")));

    public override string ToString() => nameof(NSysItemInfo);

    /// <summary>The names and the values of the stats that it adds.</summary>
    public void PropertyAdd(List<string> propertyNameList, List<float> propertyValueList)
    {
        propertyNameList.Clear();
        propertyValueList.Clear();

        foreach (var (text, value) in Added(FirstStatName))
        {
            propertyNameList.Add(text);
            propertyValueList.Add(value);
        }
    }

    /// <summary>Whether it can be composed of other items.</summary>
    public bool HasComposeFormula() => NGlobal.SysItemConfigList[ID]?.SubItem.Count > 0;

    /// <summary>The hero, beast or item that it becomes, or 0.</summary>
    public int ComposeToOne() => ComposeIdList.FirstOrDefault();

    private IEnumerable<(string Text, int Value)> Added(int firstKey) =>
        Stats.Select((value, i) => (Key: firstKey + i, value)).Where(stat => stat.value > 0)
            .Select(stat => (NManagerLanguage.TextByKeyAndValue(stat.Key), stat.value));
}

/// <summary>A hero, from a quality on.</summary>
public sealed record NItemEquipData(int ActorId, int Quality);
