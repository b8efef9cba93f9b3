namespace Client.Features;

/// <summary>What a weapon can do next. It rises in rank as far as its quality lets it, then in quality; stars come at any time.</summary>
public sealed partial class NDataWeaponPackage
{
    private static int MaxQuality => NGlobal.SysConfig.GetIntConfigValue("weapon_max_quality");
    private static int MaxStar => NGlobal.SysConfig.GetIntConfigValue("weapon_max_star");

    public bool IsRankStageByActorIdAndType(int actorId, WeaponType type) =>
        GetWeaponRankByActorIdAndType(actorId, type) < GetMaxLevelByActorIdAndType(actorId, type);

    public bool IsQualityStageByActorIdAndType(int actorId, WeaponType type) => !IsRankStageByActorIdAndType(actorId, type);

    public bool IsRankAndQualityMax(int actorId, WeaponType type) =>
        IsQualityStageByActorIdAndType(actorId, type) && GetInfoByActorIdAndType(actorId, type)?.Quality == MaxQuality;

    public bool IsStarMax(int actorId, WeaponType type) => GetInfoByActorIdAndType(actorId, type)?.Star == MaxStar;

    public bool IsStarAllMax(int actorId) => Kinds.All(type => IsStarMax(actorId, type));

    public int GetMaxStarActorCount() => Game.CardInfoPackage.GetOwnedCards().Count(hero => IsStarAllMax(hero.ActorId));

    /// <summary>The next rank can be paid now.</summary>
    public bool IsCanRankUp(int actorId, WeaponType type)
    {
        if (GetInfoByActorIdAndType(actorId, type) is not { } weapon)
            return false;

        int cost = type == WeaponType.SpecialWeapon
            ? GetRankUpCostByActorIdAndType(actorId, type)
            : GetRankUpCostByExp(GetTotalExpByActorIdAndType(actorId, type, weapon.Rank + 1) - weapon.Exp);
        return weapon.Rank < GetRankUpMaxLevelByActorIdAndType(actorId, type) && Game.playerInfo.Gold >= cost;
    }

    /// <summary>Nothing but its price stands in the way of the next rank.</summary>
    public bool CanRankUpByActorIdAndType(int actorId, WeaponType type) =>
        IsRankStageByActorIdAndType(actorId, type) && GetWeaponRankByActorIdAndType(actorId, type) < Game.playerInfo.Level;

    public bool CanRankUpByActorIdAndTypeEx(int actorId, WeaponType type) => IsRankStageByActorIdAndType(actorId, type) && IsCanRankUp(actorId, type);

    public bool CanQualityUpByActorIdAndType(int actorId, WeaponType type) => IsQualityStageByActorIdAndType(actorId, type) && !IsRankAndQualityMax(actorId, type)
        && GetQualityUpItemByActorIdAndType(actorId, type) is { } price && MeetConsumeItems(price);

    public bool CanStarUpByActorIdAndType(int actorId, WeaponType type) => !IsStarMax(actorId, type) &&
        GetStarUpItemByActorIdAndType(actorId, type) is { } price && MeetConsumeItems(price);

    public bool MeetConsumeItems(List<NRewardItemData> consumeInfos) =>
        consumeInfos.TrueForAll(price => LuaScriptMgr.Instance?.CallLuaFunction<int>("GetRewardItemCurrentCount", price) >= price.AwardCount);

    public bool CanQualityUpByActorId(int actorId) => Kinds.Any(type => CanQualityUpByActorIdAndType(actorId, type));

    public bool CanStarUpByActorId(int actorId) => Kinds.Any(type => CanStarUpByActorIdAndType(actorId, type));

    public bool CanRankUpByActorId(int actorId) => Kinds.Any(type => CanRankUpByActorIdAndTypeEx(actorId, type));

    /// <summary>Ranks alone are no reason to come: there is nearly always gold for one.</summary>
    public bool CanPointByActorId(int actorId) => CanQualityUpByActorId(actorId) || CanStarUpByActorId(actorId);

    /// <summary>The player may use weapons, and a hero's have something to do.</summary>
    public bool HasPoint(int actorId) => NGlobal.FunctionList.IsOpen(EFunctionType.Weapon)
        && NGlobal.SysConfig.GetIntArrayValue("weapon_open_actor")?.Contains(actorId) == true && CanPointByActorId(actorId);

    public bool CanPointByActorId_HasRankUp(int actorId) => CanPointByActorId(actorId) || CanRankUpByActorId(actorId);
}
