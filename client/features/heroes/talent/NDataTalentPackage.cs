namespace Client.Features;

/// <summary>The player's talents, which help every hero.</summary>
public sealed class NDataTalentPackage : NDataPackage
{
    private readonly Dictionary<int, PlayerTalentInfo0> m_pPlayerTalentInfoDict = [];

    public override void SetData(object? pData)
    {
        m_pPlayerTalentInfoDict.Clear();
        foreach (var talent in pData as List<PlayerTalentInfo0> ?? [])
            m_pPlayerTalentInfoDict[talent.SysTalentId] = talent;
        base.SetData(pData);
    }

    public PlayerTalentInfo0? GetPlayerTalentInfoBySysTalentID(int iSysTalentID) => m_pPlayerTalentInfoDict.GetValueOrDefault(iSysTalentID);
}
