namespace Client.Features;

/// <summary>What weapons give their hero, and how the hero looks with them.</summary>
public sealed partial class NDataWeaponPackage
{
    /// <summary>Later stars change nothing but looks.</summary>
    private const int StarsThatStrengthen = 8;

    private static int[] AvatarStars => NGlobal.SysConfig.GetIntArrayValue("weapon_avatar_by_star_config") ?? [];

    /// <summary>What a weapon gives at a quality, a rank and a star.</summary>
    public void GetValidPropertyByParams(
        int actorId, int itemId, int qualityParam, int rankParam, int starParam, List<int> propertyTypes, List<FP> propertyValues) =>
        Gains(actorId, new() { ItemId = itemId, Quality = qualityParam, Rank = rankParam, Star = starParam }).Fill(propertyTypes, propertyValues);

    public void GetValidPropertyByActorIdAndType(int actorId, WeaponType type, List<int> propertyTypes, List<FP> propertyValues) =>
        Gains(actorId, GetInfoByActorIdAndType(actorId, type)).Fill(propertyTypes, propertyValues);

    /// <summary>All that a hero's weapons give.</summary>
    public void GetValidPropertyByActorId(int actorId, List<int> propertyTypes, List<FP> propertyValues) =>
        Kinds.Aggregate(new PropertySum(), (sum, type) => sum.Add(Gains(actorId, GetInfoByActorIdAndType(actorId, type)))).Fill(propertyTypes, propertyValues);

    /// <summary>What the next star gives, or what the last one gave.</summary>
    public void GetStarPropertyByActorIdAndType(int actorId, WeaponType type, bool isNextStar, List<int> propertyTypes, List<FP> propertyValues)
    {
        var weapon = GetInfoByActorIdAndType(actorId, type) ?? new();
        Fill(NGlobal.SysWeaponStarPropertyList.GetPropertyByItemIdAndStar(weapon.ItemId, isNextStar ? weapon.Star : weapon.Star - 1), propertyTypes, propertyValues);
    }

    /// <summary>What the last rise of its quality gave.</summary>
    public void GetQualityPropertyByActorIdAndType(int actorId, WeaponType type, List<int> propertyTypes, List<FP> propertyValues)
    {
        var weapon = GetInfoByActorIdAndType(actorId, type) ?? new();
        int before = LuaScriptMgr.Instance?.CallLuaFunction<int>("PreQuality", weapon.Quality) ?? 0;
        Fill(NGlobal.SysWeaponQualityPropertyList.GetPropertyByItemIdAndQuality(weapon.ItemId, before), propertyTypes, propertyValues);
    }

    /// <summary>The stars that a hero's look takes, the first one being 1.</summary>
    public int GetStarByAvatar(int avatarIndex) => AvatarStars.ElementAtOrDefault(avatarIndex - 1);

    /// <summary>The look that the special weapon's stars have reached.</summary>
    public int GetSpecialWeaponAvatarByActorId(int actorId)
    {
        int star = GetInfoByActorIdAndType(actorId, WeaponType.SpecialWeapon)?.Star ?? 0;
        return Array.FindLastIndex(AvatarStars, needed => star >= needed) + 1;
    }

    /// <summary>This weapon is one of those that the hero's next look waits for.</summary>
    public bool IsShowAvatarByActorIdAndType(int actorId, WeaponType type)
    {
        int star = GetInfoByActorIdAndType(actorId, type)?.Star ?? 0;
        return star == Kinds.Select(kind => GetInfoByActorIdAndType(actorId, kind)).OfType<WeaponItem>().Select(weapon => weapon.Star).DefaultIfEmpty(-1).Min()
            && AvatarStars.Contains(star);
    }

    /// <summary>What a weapon gives: each quality and star passed, and the ranks by the quality they were gained at.</summary>
    internal static PropertySum Gains(int actorId, WeaponItem? weapon)
    {
        var sum = new PropertySum();
        if (weapon is null)
            return sum;

        int item = weapon.ItemId, counted = 0;
        foreach (int passed in NManagerGame.StageQualities.Where(quality => quality < weapon.Quality))
        {
            sum.Add(NGlobal.SysWeaponQualityPropertyList.GetPropertyByItemIdAndQuality(item, passed), 1);
            if (NGlobal.SysWeaponRankPropertyList.GetPropertyByItemIdAndQuality(item, passed) is not { } each)
                continue;

            int cap = NGlobal.SysWeaponQualityAndLevelMaxList.GetMaxLevelByActorIdAndItemIdAndQuality(actorId, item, passed);
            sum.Add(each, cap - counted);
            counted = cap;
        }

        sum.Add(NGlobal.SysWeaponRankPropertyList.GetPropertyByItemIdAndQuality(item, weapon.Quality), weapon.Rank - counted);
        for (int star = 0; star < Math.Min(weapon.Star, StarsThatStrengthen); star++)
            sum.Add(NGlobal.SysWeaponStarPropertyList.GetPropertyByItemIdAndStar(item, star), 1);
        return sum;
    }

    private static void Fill(NDataAllProperty? properties, List<int> types, List<FP> values)
    {
        types.Clear();
        values.Clear();
        properties?.GetValidProperty(types, values);
    }
}
