namespace Client.Features;

/// <summary>What a hero has become since the player got him, which he could give up to start over.</summary>
public sealed partial class NDataCardPackage
{
    /// <summary>What it costs a hero to give up his growth, or his stars, and whether he has stars to give.</summary>
    public int BasePrice_Rmb { get; set; }
    public int StarPrice_Rmb { get; set; }
    public bool IsCanStarReorn { get; set; }

    /// <summary>The stones that come back for either.</summary>
    public List<CommonItem> BaseRebornStone { get; set; } = [];
    public List<CommonItem> StarRebornStone { get; set; } = [];

    /// <summary>What else would come back, by what it was spent on.</summary>
    public List<CommonItem> RankStuffItems { get; set; } = [];
    public List<CommonItem> EquipmentStuffItems { get; set; } = [];
    public List<CommonItem> SkillStuffItems { get; set; } = [];
    public List<CommonItem> RuneStuffItems { get; set; } = [];
    public List<CommonItem> WeaponStuffItems { get; set; } = [];
    public List<CommonItem> StarStuffItems { get; set; } = [];

    /// <summary>What has come back in the end.</summary>
    public List<CommonItem> GetRebornStuffs { get; set; } = [];

    /// <summary>Scripts show a hero as he was.</summary>
    public bool IsLookOldActor { get; set; }

    public void TakeRebornPrices(CardRebornPreViewResponse prices)
    {
        (BasePrice_Rmb, StarPrice_Rmb, IsCanStarReorn) = (prices.BaseDiamond, prices.StarDiamond, prices.StarCanReborn);
        BaseRebornStone = prices.BaseRebornStone is { } stone ? [stone] : [];
        StarRebornStone = prices.StarRebornStone is { } starStone ? [starStone] : [];
    }

    public void TakeRebornStuffs(ShowCardRebornStuffResponse stuffs)
    {
        (RankStuffItems, EquipmentStuffItems, SkillStuffItems) = ([.. stuffs.RankStuffItems], [.. stuffs.EquipmentStuffItems], [.. stuffs.SkillStuffItems]);
        (RuneStuffItems, WeaponStuffItems, StarStuffItems) = ([.. stuffs.RuneStuffItems], [.. stuffs.WeaponStuffItems], [.. stuffs.StarStuffItems]);
    }

    public bool IsLevelUp(int actorId) => GetOwnedCardInfo(actorId)?.Level > 1;

    public bool IsStarUp(int actorId) => GetOwnedCardInfo(actorId)?.Star > NGlobal.SysActorList[actorId]?.DefaultStar;

    public bool IsQualityUp(int actorId) => GetOwnedCardInfo(actorId) is { } hero && (hero.Quality > (int)ECardQuality.White || Filled(hero).Count > 0);

    public bool IsWeaponUp(int actorId) => Array.Exists(NDataWeaponPackage.Kinds, kind =>
        NGlobal.MGame.WeaponPackage.GetWeaponItemByActorIdAndType(actorId, kind) is { } weapon && (weapon.Rank > 1 || weapon.Star > 0));

    public bool IsThisCardBaseUp(int actorId) => IsLevelUp(actorId) || IsQualityUp(actorId) || IsWeaponUp(actorId);

    public bool IsThisCardUp(int actorId) => IsThisCardBaseUp(actorId) || IsStarUp(actorId);

    public List<OwnedCardInfo> GetCanRebornCard() => Owned.FindAll(hero => IsThisCardUp(hero.ActorId));
}
