using Client.Config;
using Client.Game;

namespace Content;

/// <summary>
/// Finds gaps in what counts on row by row. Nobody gets past a level that isn't there, newcomers can't begin without the first one,
/// and for a missing price the game asks for the highest.
/// </summary>
internal static class LadderCheck
{
    public static IEnumerable<(NDataElement Row, string What)> Faults() =>
    [
        .. Gaps(NGlobal.PlayerRankInfoList, "ID", 1, static level => level.ID),
        .. Gaps(NGlobal.SysActorRankList, "ID", 1, static level => level.ID),
        .. Gaps(NGlobal.SkillRankInfoList, "RANK", 1, static level => level.ID),
        .. Gaps(NGlobal.SysGuildRankList, "ID", 1, static level => level.ID),
        .. Gaps(NGlobal.GuildBufferExpInfoList, "ID", 1, static line => line.ID),
        .. Gaps(NGlobal.SysDemonTowerList, "ID", 1, static floor => floor.ID),
        .. Gaps(NGlobal.SysShenShouRankConsumeList, "RANK", 1, static level => level.Rank, static level => level.Solution_Id),
        .. Gaps(NGlobal.SysWeaponRankSolutionList, "RANK", 1, static level => level.Rank, static level => level.SolutionType),
        .. Gaps(NGlobal.SysTreasureItemConsumeList, "LEVEL", 1, static level => level.Level, static level => level.ItemId),
        .. Gaps(NGlobal.SysExtraPropertyConfigList, "RANK", 1, static level => level.Rank, static level => level.ExtraProId),
        .. Gaps(NGlobal.SysPurchase, "COUNT", 1, static price => price.Count, static price => price.Type),
        .. Gaps(NGlobal.VipList, "VIP_LEVEL", 0, static vip => vip.VipLevel),
        .. from vip in NGlobal.VipList.ElementList
           where NGlobal.SysVipAwardList.Vip(vip.VipLevel) == null
           select ((NDataElement)vip, "has no row in DataVipAward"),
        .. from vip in NGlobal.VipList.ElementList
           from type in NGlobal.VipFunctionList.ElementList.Select(static may => may.VipType).Distinct()
           where NGlobal.VipFunctionList.VipFunction(vip.VipLevel, type) == null
           select ((NDataElement)vip, $"has no row in DataVipFunction with TYPE {type}"),
    ];

    /// <param name="number">What has to be one more in each row.</param>
    /// <param name="ladder">Tells rows that count on apart from others in the same table.</param>
    private static IEnumerable<(NDataElement Row, string What)> Gaps<T>(NData<T> table, string column, int first, Func<T, int> number, Func<T, int>? ladder = null) where T : NDataElement, new() =>
        from steps in table.ElementList.GroupBy(ladder ?? (static _ => 0))
        from step in steps.Zip(steps.Select(number).Prepend(first - 1))
        where number(step.First) != step.Second + 1
        select ((NDataElement)step.First, $"has {column} {number(step.First)} in place of {step.Second + 1}");
}
