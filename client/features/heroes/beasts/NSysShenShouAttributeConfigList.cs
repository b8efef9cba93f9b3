namespace Client.Features;

/// <summary>The effects of all beasts. A beast is asked by its id; the first row that fits answers.</summary>
public sealed class NSysShenShouAttributeConfigList : NData<NSysShenShouAttributeConfig>
{
    public List<NSysShenShouAttributeConfig> GetAllShenShouAttributeConfig() => ElementList;

    /// <summary>The value of an effect for one of its keys. An element's damage is the same against all.</summary>
    public FP GetShenShouValueByhenShouIdAndTypeAndSubType(int shenShouId, EShenShouAttributeType attributeType, int subType)
    {
        foreach (var row in RowsOf(shenShouId, attributeType))
        {
            if (attributeType == EShenShouAttributeType.ESSAT_Restrain)
                return row.Value_1 is [[var same, ..], ..] ? same : FP.Zero;

            for (int group = 0; group < row.Sub_Type?.Length; group++)
            {
                int place = Array.IndexOf(row.Sub_Type[group], subType);
                if (place >= 0 && place < row.Value_1?.ElementAtOrDefault(group)?.Length)
                    return row.Value_1[group][place];
            }
        }

        return FP.Zero;
    }

    /// <summary>The beast's element, 0 for none.</summary>
    public int GetShenShouAttributeByShenShouId(int shenshouId) =>
        RowsOf(shenshouId, EShenShouAttributeType.ESSAT_Restrain).FirstOrDefault()?.Sub_Type is [[var element, ..], ..] ? element : 0;

    public int GetShenShouStarByAttribute(int shenshouId) =>
        RowsOf(shenshouId, EShenShouAttributeType.ESSAT_Restrain).FirstOrDefault()?.Star ?? 0;

    /// <summary>The effect that a star awakens.</summary>
    public NSysShenShouAttributeConfig? GetShenShouStarByAttribute(int shenshouId, int star) =>
        RowsOf(shenshouId).FirstOrDefault(row => row.Star == star);

    /// <summary>The places whose heroes get a bonus.</summary>
    public List<int>? GetShenShouStationAddition(int shenShouId, int star) =>
        RowsOf(shenShouId, EShenShouAttributeType.ESSAT_Index).FirstOrDefault(row => row.Star <= star)?.Limit?.ToList();

    /// <summary>The star that awakens an effect, -1 for one that needs none.</summary>
    public int LockShenShouAwakeStarLvByAttributeType(int shenShouId, EShenShouAttributeType eShenShouAttributeType) =>
        RowsOf(shenShouId, eShenShouAttributeType).FirstOrDefault()?.Star ?? -1;

    public int LockShenShouAwakeSkillStarLv(int shenShouId) =>
        LockShenShouAwakeStarLvByAttributeType(shenShouId, EShenShouAttributeType.ESSAT_Skill);

    public bool IsLockShenShouAwakeSkill(int shenShouId, int star) => star >= LockShenShouAwakeSkillStarLv(shenShouId);

    private IEnumerable<NSysShenShouAttributeConfig> RowsOf(int beast, EShenShouAttributeType type) =>
        RowsOf(beast).Where(row => row.Type == (int)type);

    private IEnumerable<NSysShenShouAttributeConfig> RowsOf(int beast) =>
        NGlobal.SysShenShouList[beast] is { } known ? ElementList.Where(row => row.Solution_Id == known.Attribute_Solution_Id) : [];
}
