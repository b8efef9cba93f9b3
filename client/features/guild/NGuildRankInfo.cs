/*
 * Looks up what each guild level needs, allows and opens. Most answers go through
 * GetGuildRankInfoByRank, which matches the RANK column and gives null for an unknown level; the
 * methods that return a number turn that into 0. The searches by battle or by function run the
 * other way, from the thing opened to the first row in table order that opens it.
 */
namespace Client.Features;

/// <summary>The levels of a guild.</summary>
public sealed class NGuildRankInfo : NData<NGuildRankInfoList>
{
    public NGuildRankInfoList? GetGuildRankInfoByRank(int rank) => ElementList.Find(row => row.rank == rank);

    /// <summary>The guild's level that opens one of its battles.</summary>
    public int GetRankLimitByGuildLevel(int levelId) =>
        ElementList.Find(row => int.TryParse(row.level_Open, out var open) && open >= levelId)?.rank ?? 0;

    public List<NRewardItemData>? GetWeafare3AwardsByRank(int rank) => GetWeafareAwardsByRankAndStep(rank, 3);

    public List<NRewardItemData>? GetWeafareAwardsByRankAndStep(int rank, int step)
    {
        var row = GetGuildRankInfoByRank(rank);
        return step switch { 1 => row?.Weafare1AwardList, 2 => row?.Weafare2AwardList, 3 => row?.Weafare3AwardList, _ => null };
    }

    /// <summary>
    /// 0 stands both for an unknown level and for a step outside 1 to 3.
    /// </summary>
    public int GetWeafareScoreByRankAndStep(int rank, int step)
    {
        var row = GetGuildRankInfoByRank(rank);
        return step switch
        {
            1 => row?.weafare1_need_activeness,
            2 => row?.weafare2_need_activeness,
            3 => row?.weafare3_need_activeness,
            _ => null,
        } ?? 0;
    }

    /// <summary>
    /// Levels above the configured maximum use the row of the maximum: with a maximum of 10, asking
    /// for 11 gives the experience of level 10.
    /// </summary>
    public int GetGuildExpByRank(int rank) =>
        GetGuildRankInfoByRank(Math.Min(rank, NGlobal.SysConfig.GetIntConfigValue("guild_max_lv")))?.exp ?? 0;

    public string? GetGuildLevelOpenByRank(int rank) => GetGuildRankInfoByRank(rank)?.level_Open;

    public int GetGuildMaxElderNumberByRank(int rank) => GetGuildRankInfoByRank(rank)?.elderNumber ?? 0;

    public int GetRankByFunctionType(int functionType)
    {
        var row = ElementList.Find(row => row.FunctionId.Contains(functionType));
        if (row == null)
            Log.Error($"FunctionType : {functionType} has config in guildRankInfo");
        // With 0 as the needed level, IsOpenByFunctionId counts the function as open for a known
        // guild of level 0 or above.
        return row?.rank ?? 0;
    }
}
