namespace Client.Features;

/// <summary>The player's guardian beasts.</summary>
public sealed class NDataShenShouPackage : NDataPackage
{
    private readonly List<OwnedShenShouInfo> m_shenShouInfoList = [];

    /// <summary>The scripts have loaded the list.</summary>
    public bool isLoad { get; set; }

    public void InitData(byte[] buffer)
    {
        var response = Wire.Decode<ShenShouInfoResponse>(buffer);
        m_shenShouInfoList.Clear();
        m_shenShouInfoList.AddRange(response.OwnedShenShouInfo);
        isLoad = true;
    }

    public OwnedShenShouInfo? GetOwnedShenShouInfoById(int shenShouId) =>
        shenShouId > 0 ? m_shenShouInfoList.Find(beast => beast.ShenshouId == shenShouId) : null;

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
}
