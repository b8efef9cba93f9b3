namespace Client.Features;

/// <summary>The player's guardian beasts.</summary>
public sealed partial class NDataShenShouPackage : NDataPackage
{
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
    public List<OwnedShenShouInfo>? GetOwnedShenShouInfos() => m_shenShouInfoList.Count == 0 ? null
        : [.. m_shenShouInfoList.OrderByDescending(beast => beast.FightNum).ThenByDescending(beast => beast.ShenshouId)];

    public bool IsHaveShenShou(int shenShouId) => GetOwnedShenShouInfoById(shenShouId) != null;

    public int GetShenShouStar(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.Star ?? 0;

    public int GetShenShouQuality(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.Quality ?? 0;

    public int GetShenShouAddFightNum(int shenShouId) => GetOwnedShenShouInfoById(shenShouId)?.FightNum ?? 0;

    /// <summary>What a beast adds to the power of each hero of its team.</summary>
    public FP GetShenShouFightAddition(int shenShouId) => Gains(GetOwnedShenShouInfoById(shenShouId)).Power;

    public float GetShenShouFightAddition(OwnedShenShouInfo? beast) => Gains(beast).Power.AsFloat();

    public OwnedShenShouInfo? GetOwnedShenShouInfoById(int shenShouId) =>
        shenShouId > 0 ? m_shenShouInfoList.Find(beast => beast.ShenshouId == shenShouId) : null;

    /// <summary>The share of its strength that a beast has left in a mode that keeps it.</summary>
    public static FP GetOwnedShenShouHpRateByIdAndType(OwnedShenShouInfo? beast, LevelType mode) =>
        beast?.HpRate.FirstOrDefault(left => left.LevelType == mode) is { } left ? FP.FromFloat(left.HpRate) : 1;

    public void AddOwnedShenShou(byte[] buffer, bool _) => AddOwnedShenShou(Wire.Decode<OwnedShenShouInfo>(buffer));

    /// <summary>Adds a beast, or its new record.</summary>
    public void AddOwnedShenShou(OwnedShenShouInfo info)
    {
        if (info.ShenshouId == 0)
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

    internal static PropertySum Gains(OwnedShenShouInfo? beast) => beast is null ? new()
        : NGlobal.SysShenShouList.Gains(beast.ShenshouId, beast.Quality, beast.Level, beast.Star, beast.BrokenStar);
}
