namespace Client.Features;

/// <summary>The player's talents, which help every hero. They grow in two trees, for attack and for defence.</summary>
public sealed partial class NDataTalentPackage : NDataPackage
{
    private readonly OrderedDictionary<int, PlayerTalentInfo0> m_pPlayerTalentInfoDict = [];

    public override void SetData(object? pData)
    {
        m_pPlayerTalentInfoDict.Clear();
        foreach (var talent in pData as List<PlayerTalentInfo0> ?? [])
            m_pPlayerTalentInfoDict[talent.SysTalentId] = talent;
        base.SetData(pData);
        ToGuideInterface(true, true);
    }

    public PlayerTalentInfo0? GetPlayerTalentInfoBySysTalentID(int iSysTalentID)
    {
        if (m_pPlayerTalentInfoDict.TryGetValue(iSysTalentID, out var talent))
            return talent;

        Log.Error($"SysTalentID {iSysTalentID} does not in m_pPlayerTalentInfoDict!");
        return null;
    }

    /// <param name="type">An <see cref="ETalentSubType"/>.</param>
    public List<PlayerTalentInfo0> GetAllPlayerTalentInfoByType(int type) => [.. m_pPlayerTalentInfoDict.Values.Where(talent => talent.SubType == type)];

    public int GetTalentCountByQuality(int iQuality) => m_pPlayerTalentInfoDict.Values.Count(talent => talent.Quality >= iQuality);

    public List<NSysTalentAttrInfo> GetSysTalentAttrInfoByType(string sType) => NGlobal.SysTalentAttrInfoList.GetSysTalentAttrInfoByType(sType);

    /// <summary>What a talent costs, needs and adds at a quality.</summary>
    public NSysTalentAttrInfo? GetSysTalentAttrBySysTalentIdAndQuality(int sysTalentId, int quality) =>
        NGlobal.SysTalentInfoList[sysTalentId] is { } talent ? GetSysTalentAttrInfoByType(talent.AttributeType).Find(row => row.Quality == quality) : null;

    /// <summary>The talent at a place of a tree.</summary>
    public NSysTalentInfo? GetSysTalentInfoByIndexAndType(int iIndex, int iType)
    {
        var tree = NGlobal.SysTalentInfoList.Tree((ETalentSubType)iType);
        if (tree.Count > 0 && iIndex >= tree.Count)
            Log.Error($"Index {iIndex} is bigger than {(iType == (int)ETalentSubType.TALENT_ATTACK ? "Attack" : "Defence")}SysTalentInfoList Length!");
        return tree.ElementAtOrDefault(iIndex);
    }

    /// <summary>Takes over a talent that has grown.</summary>
    public void ReplacePlayerTalentInfo(PlayerTalentInfo0 pInfo)
    {
        if (m_pData is null)
            return;

        if (m_pPlayerTalentInfoDict.ContainsKey(pInfo.SysTalentId))
            m_pPlayerTalentInfoDict[pInfo.SysTalentId] = pInfo;
        else
            Log.Error($"SysTalent Id {pInfo.SysTalentId} does not exist in m_pPlayerTalentInfoDict");
        ToGuideInterface(true, true);
    }

    /// <summary>How the talents of two heroes change a blow between them.</summary>
    public float DamageRatioByTalent(NActor pFrom, NActor pTo) => TalentDamage.Ratio(pFrom, pTo, NGlobal.MBattleField.BattleFieldState.Kind);
}
