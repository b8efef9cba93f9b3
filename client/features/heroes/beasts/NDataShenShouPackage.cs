using Google.Protobuf.Reflection;

namespace Client.Features;

/// <summary>The player's guardian beasts.</summary>
public sealed partial class NDataShenShouPackage : NDataPackage
{
    /// <summary>What a beast adds to heroes, in the order in which the tables count it.</summary>
    private static readonly FieldDescriptor[] Strengths =
        [.. OwnedShenShouInfo.Descriptor.Fields.InFieldNumberOrder().Where(static field => field.FieldType == FieldType.Float)];

    private readonly List<OwnedShenShouInfo> m_shenShouInfoList = [];

    /// <summary>The list is there.</summary>
    public bool isLoad { get; set; }

    public void InitData(byte[] buffer) => InitData(Wire.Decode<ShenShouInfoResponse>(buffer));

    public void InitData(ShenShouInfoResponse response)
    {
        m_shenShouInfoList.Clear();
        m_shenShouInfoList.AddRange(response.OwnedShenShouInfo);
        isLoad = true;
    }

    /// <summary>The strongest first; nothing without a beast.</summary>
    public List<OwnedShenShouInfo>? GetOwnedShenShouInfos()
    {
        m_shenShouInfoList.Sort(static (a, b) => (b.FightNum, b.ShenshouId).CompareTo((a.FightNum, a.ShenshouId)));
        return m_shenShouInfoList.Count == 0 ? null : [.. m_shenShouInfoList];
    }

    public bool IsHaveShenShou(int shenShouId) => GetOwnedShenShouInfoById(shenShouId) != null;

    public int GetShenShouStar(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.Star ?? 0;

    public int GetShenShouQuality(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.Quality ?? 0;

    public bool GetOwnedShenShouCanJoinGuildBoss(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.CanJoinGuildBoss ?? false;

    public int GetShenShouAddFightNum(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.FightNum ?? 0;

    /// <summary>The places whose heroes the beast strengthens with the stars that it has.</summary>
    public List<int>? GetShenShouStationAddition(int shenShouId) =>
        NGlobal.SysShenShouAttributeConfigList.GetShenShouStationAddition(shenShouId, GetShenShouStar(shenShouId));

    public FP GetShenShouValueByhenShouIdAndType(int shenShouId, int attributeType, int subType) =>
        NGlobal.SysShenShouAttributeConfigList.GetShenShouValueByhenShouIdAndTypeAndSubType(shenShouId, (EShenShouAttributeType)attributeType, subType);

    /// <summary>What a beast adds to the power of each hero of its team.</summary>
    public FP GetShenShouFightAddition(int shenShouId) => Gains(GetOwnedShenShouInfoById(shenShouId)).Power;

    public float GetShenShouFightAddition(OwnedShenShouInfo? beast) => Gains(beast).Power.AsFloat();

    public OwnedShenShouInfo? GetOwnedShenShouInfoById(int shenShouId) =>
        shenShouId > 0 ? m_shenShouInfoList.Find(beast => beast.ShenshouId == shenShouId) : null;

    /// <summary>The share of its strength that a beast has left in a mode that keeps it.</summary>
    public FP GetOwnedShenShouHpRateByIdAndType(OwnedShenShouInfo? beast, LevelType mode) =>
        beast?.HpRate.FirstOrDefault(left => left.LevelType == mode) is { } left ? FP.FromFloat(left.HpRate) : 1;

    public FP GetOwnedShenShouHpRateByIdAndType(int shenShouId, int mode) => GetOwnedShenShouHpRateByIdAndType(GetOwnedShenShouInfoById(shenShouId), (LevelType)mode);

    /// <summary>Lets every beast that a mode has worn out begin anew there.</summary>
    public void ResetShenShouInfoRate(int mode, float hp)
    {
        for (int i = 0; i < m_shenShouInfoList.Count; i++)
        {
            var beast = m_shenShouInfoList[i];
            int place = beast.HpRate.Select(static left => (int)left.LevelType).ToList().IndexOf(mode);
            if (place >= 0)
                m_shenShouInfoList[i] = beast.With(b => b.HpRate[place] = b.HpRate[place].With(left => left.HpRate = hp));
        }
    }

    public void AddOwnedShenShou(byte[] buffer, bool _) => AddOwnedShenShou(Wire.Decode<OwnedShenShouInfo>(buffer));

    /// <summary>Adds a beast, or its new record.</summary>
    public void AddOwnedShenShou(OwnedShenShouInfo? info)
    {
        if (info is null or { ShenshouId: 0 })
            return;

        int place = m_shenShouInfoList.FindIndex(beast => beast.ShenshouId == info.ShenshouId);
        if (place < 0)
            m_shenShouInfoList.Add(info);
        else
            m_shenShouInfoList[place] = info;
    }

    /// <summary>Without a guild no beast can fight its boss.</summary>
    public void AllCanNotJoinGuildBoss()
    {
        for (int i = 0; i < m_shenShouInfoList.Count; i++)
            m_shenShouInfoList[i] = m_shenShouInfoList[i].With(beast => beast.CanJoinGuildBoss = false);
    }

    /// <summary>Another player's beast as strong as it was seen. Its steps to the next star aren't told.</summary>
    public static OwnedShenShouInfo Remembered(CompetitorShenShou? seen)
    {
        var beast = new OwnedShenShouInfo
        {
            ShenshouId = seen?.ShenshouId ?? 0, Quality = seen?.Quality ?? 0, Star = seen?.Star ?? 0, Level = seen?.Level ?? 0, Skill1Level = 1, Skill2Level = 1,
        };
        foreach (var (type, value) in Gains(beast).Gains)
            Strengths[type - 1].Accessor.SetValue(beast, value.AsFloat());
        return beast;
    }

    internal static PropertySum Gains(OwnedShenShouInfo? beast) => beast is null ? new()
        : NGlobal.SysShenShouList.Gains(beast.ShenshouId, beast.Quality, beast.Level, beast.Star, beast.BrokenStar);
}
