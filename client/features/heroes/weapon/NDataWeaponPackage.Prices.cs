namespace Client.Features;

/// <summary>How far a weapon can rise, and what that takes. A special weapon costs gold; stones and rings are fed.</summary>
public sealed partial class NDataWeaponPackage
{
    public int GetMaxLevelByActorIdAndType(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type) is { } weapon
        ? NGlobal.SysWeaponQualityAndLevelMaxList.GetMaxLevelByActorIdAndItemIdAndQuality(actorId, weapon.ItemId, weapon.Quality)
        : 0;

    public int GetRankByActorIdAndExp(int actorId, WeaponType type, int exp) =>
        NGlobal.SysWeaponRankSolutionList.GetRankBySolutionTypeAndExp(Curve(actorId, type), exp);

    /// <summary>The experience at which the weapon has a rank, counted from the first one.</summary>
    public int GetTotalExpByActorIdAndType(int actorId, WeaponType type, int rank) =>
        NGlobal.SysWeaponRankSolutionList.GetExpBySolutionTypeAndRank(Curve(actorId, type), rank);

    /// <summary>What the weapon has learnt within its rank.</summary>
    public int GetCurrentExpByActorId(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type) is { } weapon && type != WeaponType.SpecialWeapon
        ? weapon.Exp - GetTotalExpByActorIdAndType(actorId, type, weapon.Rank)
        : 0;

    /// <summary>From the weapon's rank to the highest of its quality.</summary>
    public int GetCurrentMaxExpByActorId(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type) is { } weapon && type != WeaponType.SpecialWeapon
        ? GetTotalExpByActorIdAndType(actorId, type, GetMaxLevelByActorIdAndType(actorId, type)) - GetTotalExpByActorIdAndType(actorId, type, weapon.Rank)
        : 0;

    /// <summary>The gold for one rank of a special weapon.</summary>
    public int GetRankUpCostByActorIdAndType(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type) is { } weapon && type == WeaponType.SpecialWeapon
        ? NGlobal.SysWeaponRankConsumeList.GetCostByItemIdAndQuality(weapon.ItemId, weapon.Quality)
        : 0;

    /// <summary>The gold for feeding a stone or a ring.</summary>
    public int GetRankUpCostByExp(int exp) => (int)MathF.Ceiling(NGlobal.SysConfig.GetFloatValue("weapon_rank_gold_factor_by_exp") * exp);

    public int GetQualityUpCostByActorIdAndType(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type) is { } weapon
        ? NGlobal.SysWeaponQualityConsumeList.GetCostByItemIdAndQuality(weapon.ItemId, weapon.Quality)
        : 0;

    public List<NRewardItemData>? GetQualityUpItemByActorIdAndType(int actorId, WeaponType type) =>
        GetInfoByActorIdAndType(actorId, type) is { } weapon
            ? NGlobal.SysWeaponQualityConsumeList.GetConsumeByItemIdAndQuality(weapon.ItemId, weapon.Quality)
            : null;

    public List<NRewardItemData>? GetStarUpItemByActorIdAndType(int actorId, WeaponType type) =>
        GetInfoByActorIdAndType(actorId, type) is { } weapon
            ? NGlobal.SysWeaponStarConsumeList.GetConsumeItemListByItemIdAndStar(weapon.ItemId, weapon.Star)
            : null;

    /// <summary>The rank that the player's gold or materials pay for. No weapon rises above its quality's rank or the player's level.</summary>
    public int GetRankUpMaxLevelByActorIdAndType(int actorId, WeaponType type)
    {
        if (GetInfoByActorIdAndType(actorId, type) is not { } weapon)
            return 0;

        int limit = Math.Min(GetMaxLevelByActorIdAndType(actorId, type), Game.playerInfo.Level);
        if (type == WeaponType.SpecialWeapon)
            return GetRankUpCostByActorIdAndType(actorId, type) is > 0 and var each ? Math.Min(limit, weapon.Rank + Game.playerInfo.Gold / each) : limit;

        int held = Materials(type).Sum(material => material.Count * material.Worth);
        int next = weapon.Rank + 1;
        while (next <= limit && held >= GetTotalExpByActorIdAndType(actorId, type, next) - weapon.Exp)
            next++;
        return Math.Min(next - 1, limit);
    }

    public int GetRankUpMaxCostByActorIdAndType(int actorId, WeaponType type) =>
        RankUpCost(actorId, type, GetRankUpMaxLevelByActorIdAndType(actorId, type));

    public void GetRankUpMaxConsumeItemsByActorIdAndType(int actorId, WeaponType type, List<int> itemIds, List<int> itemCounts)
    {
        itemIds.Clear();
        itemCounts.Clear();
        foreach (var (item, count) in RankUpItems(actorId, type, GetRankUpMaxLevelByActorIdAndType(actorId, type)))
        {
            itemIds.Add(item);
            itemCounts.Add(count);
        }
    }

    /// <summary>The gold for reaching a rank.</summary>
    internal int RankUpCost(int actorId, WeaponType type, int rank) => type == WeaponType.SpecialWeapon
        ? GetRankUpCostByActorIdAndType(actorId, type) * Math.Max(0, rank - GetWeaponRankByActorIdAndType(actorId, type))
        : GetRankUpCostByExp(RankUpItems(actorId, type, rank).Sum(food => food.Count * NGlobal.SysItemInfoList[food.Item]!.ConsumeValue));

    /// <summary>What is fed to reach a rank, in the order of the table.</summary>
    internal List<(int Item, int Count)> RankUpItems(int actorId, WeaponType type, int rank)
    {
        var taken = new List<(int, int)>();
        if (type == WeaponType.SpecialWeapon || GetInfoByActorIdAndType(actorId, type) is not { } weapon)
            return taken;

        int missing = GetTotalExpByActorIdAndType(actorId, type, rank) - weapon.Exp;
        foreach (var (item, held, worth) in Materials(type))
        {
            if (missing <= 0)
                break;

            int count = Math.Min((missing + worth - 1) / worth, held);
            taken.Add((item, count));
            missing -= count * worth;
        }

        return taken;
    }

    /// <summary>What the bag holds for a stone or a ring.</summary>
    private static IEnumerable<(int Item, int Count, int Worth)> Materials(WeaponType type) =>
        from item in NGlobal.SysItemInfoList.GetWeaponItemsByType(type) ?? []
        let count = Game.StuffInfoPackage.ItemCount(item)
        let worth = NGlobal.SysItemInfoList[item]!.ConsumeValue
        where count > 0 && worth > 0
        select (item, count, worth);

    private static int Curve(int actorId, WeaponType type) =>
        NGlobal.SysWeaponActorConfigList.GetConfigByActorIdAndType(actorId, (int)type)?.RankSolutionType ?? 0;
}
