namespace Client.Features;

/// <summary>What a talent costs, needs and adds at a quality.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysTalentAttrInfo : NDataElement
{
    /// <summary>The kind of attribute, which talents name.</summary>
    [Column("TYPE")] public ETalentAttrType TalentAttrType { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("OPEN_INTERPRET")] public string OpenCondition { get; init; } = "";

    /// <summary>What each point adds, in percent.</summary>
    [Column("QUALITY_INTERPRET")] public string AttrDiscribe { get; init; } = "";

    /// <summary>The most points at this quality.</summary>
    [Column("RANK")] public int Level { get; init; }

    /// <summary>The quality that other talents must have, by their id.</summary>
    [Column("PRE_TALENT_ADD_POINT_QUALITY")] public Dictionary<int, int>? PreTalentAddPointQualityDict { get; init; }
    [Column("PRE_TALENT_ADVANCED_QUALITY")] public Dictionary<int, int>? PreTalentAdvancedQualityDict { get; init; }
    [Column("ADD_FIGHT_NUM")] public int AddFightNum { get; init; }
    [Column("TOTAL_ADD_FIGHT_NUM")] public int TotalAddFightNum { get; init; }

    /// <summary>What a point and the next quality cost, by item; 0 stands for gold.</summary>
    public Dictionary<int, int>? LevelUpDict { get; private set; }
    public Dictionary<int, int>? QualityUpDict { get; private set; }

    public int GetLevelUpGoldCount() => LevelUpDict?.GetValueOrDefault(0) ?? 0;

    public int GetQualityUpGoldCount() => QualityUpDict?.GetValueOrDefault(0) ?? 0;

    public int GetLevelUpTalentPropCount(int iTalentPropID) => LevelUpDict?.GetValueOrDefault(iTalentPropID) ?? 0;

    public int GetQualityUpPropCount(int iPropID) => QualityUpDict?.GetValueOrDefault(iPropID) ?? 0;

    public List<int> GetQualityUpPropIDs() => [.. (QualityUpDict ?? []).Keys.Where(static item => item != 0)];

    public int GetPreTalentAddPointQuality(int iSysTalentID) => PreTalentAddPointQualityDict?.GetValueOrDefault(iSysTalentID) ?? 0;

    public int GetPreTalentAdvancedQuality(int iSysTalentID) => PreTalentAdvancedQualityDict?.GetValueOrDefault(iSysTalentID) ?? 0;

    public override void LoadData(NCSVElement element)
    {
        LevelUpDict = Costs(element, "STRENGTH");
        QualityUpDict = Costs(element, "ADVANCED");
    }

    private static Dictionary<int, int>? Costs(NCSVElement element, string column) =>
        element.Read<List<NRewardItemData>?>(column, null, CellFormats.ReadList)?.ToDictionary(cost => cost.AwardId, cost => cost.AwardCount);
}
