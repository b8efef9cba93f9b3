namespace Client.Features;

/// <summary>Packs that are sold for a while: pages of those that the server offers to this player, and those around one hero.</summary>
public sealed class NDataRibbonPackage : NDataPackage
{
    private List<PackagePushItem> _offered = [];

    /// <summary>What is sold to somebody who lacks a thing to wear.</summary>
    private List<PackagePushItem> _limited = [];
    private List<PackagePushItem> pages = [];

    /// <summary>The page that shows.</summary>
    public int CurTypeIndex { get; set; }

    /// <summary>Other than 0, the lobby asks for another kind of page.</summary>
    public int openIndex { get; set; }

    /// <summary>Something was offered that the player hasn't looked at yet.</summary>
    public bool IsFirstPackage { get; set; }

    public int MaxPage { get; set; }

    /// <summary>One entry for each page.</summary>
    public List<string> productId { get; set; } = [];
    public List<int> superValuePercent { get; set; } = [];
    public List<bool> IsPaying { get; set; } = [];

    public bool IsLimitedActive => NGlobal.FunctionList.IsOpen(EFunctionType.Ribbon) && _limited.Exists(IsOnSale);

    public List<HeroPackageItem> HeroItemList { get; set; } = [];
    public int HeroEndTime { get; set; }
    public string HeroTitleKey { get; set; } = "";
    public string DescriptionKey { get; set; } = "";

    /// <summary>The hero, who is also the picture.</summary>
    public string HeroRes { get; set; } = "";

    public int GetCurEndTime(int index) => Page(index)?.EndTime ?? 0;

    public string GetProductId(int index) => productId.ElementAtOrDefault(index) ?? "";

    public int GetSuperValuePercent(int index) => superValuePercent.ElementAtOrDefault(index);

    public string GetTitleKey(int index) => Page(index)?.TitleKey ?? "";

    public int GetPackagePushType(int index) => Page(index)?.PackagePushType ?? 1;

    public int GetPackageId(int index) => Page(index)?.Id ?? 0;

    public string GetDesKey(int index) => Page(index)?.DescriptionKey ?? "";

    public string GetRes(int index) => Page(index)?.Res ?? "";

    public bool GetIsPaying(int index) => IsPaying.ElementAtOrDefault(index);

    /// <summary>Heroes who can come in the place of a page's own.</summary>
    public List<PackagePushHeroBackUpItem>? GetPushHeroBackUpItem(int index) => Page(index) is { } page ? [.. page.HeroBackUpItems] : null;

    /// <summary>The page of the pack that a hero comes with, or -1.</summary>
    public int PageOfHero(int actorId) => pages.FindIndex(page => page.ActorId == actorId);

    public List<NRewardItemData> GetRewardList(int index) => Rewards(Page(index)?.ExtraItems ?? []);

    public float GetRmb(int index) => NGlobal.ProductList.GetRibbonProductRmbByProductId(GetProductId(index));

    public bool IsRibbonActive() => NGlobal.FunctionList.IsOpen(EFunctionType.Ribbon) && pages.Take(MaxPage).Any(IsOnSale);

    public bool IsHeroRibbonActive() => HeroEndTime > 0 && NGlobal.FunctionList.IsOpen(EFunctionType.HeroRibbon);

    public void SetShowPackages(ShowPackagePushResponse response)
    {
        _offered = [.. response.PackagePushItems];
        SetPages(response.IsShow);
    }

    public void SetLimitedPackages(LimitTimePackagePushNewResponse response)
    {
        _limited = [.. response.Items.Select(LimitedPage)];
        SetPages(response.IsShow);
    }

    /// <summary>The limited packs follow all others.</summary>
    public void ShowLimited() => CurTypeIndex = _offered.Count;

    public void SetShowHeroPackageResponse(ShowHeroPackageResponse response)
    {
        HeroItemList = [.. response.HeroPackages];
        (HeroEndTime, HeroTitleKey, DescriptionKey, HeroRes) = (response.EndTime, response.TitleKey, response.DescriptionKey, response.Res);
    }

    public List<NRewardItemData> GetHeroPackageRewards(int id) =>
        Rewards(HeroItemList.Where(pack => pack.Id == id).SelectMany(static pack => pack.ExtraItems));

    /// <summary>What such a pack is and holds stands in the table of products.</summary>
    private static PackagePushItem LimitedPage(LimitTimePackagePushNewItem item) => NGlobal.ProductList[item.MallId] is not { } product ? new() : new()
    {
        EndTime = item.EndTime,
        ProductId = product.ProductId,
        TitleKey = product.DescKey1.AsText(),
        DescriptionKey = product.DescKey2.AsText(),
        Res = "item_gift",
        ExtraItems =
        {
            product.GainRewards.Select(static gain => new CommonItem
            {
                AwardType = (CommonAwardType)gain.AwardType, StuffItemId = gain.AwardId, StuffItemCount = gain.AwardCount,
            }),
        },
    };

    private static bool IsOnSale(PackagePushItem page) =>
        page.EndTime > Math.Max(0, NGlobal.MGame.ServerTime()) && page.ProductId.Length > 0 && !NGlobal.MGame.CardInfoPackage.IsOwnedCard(page.ActorId);

    private static List<NRewardItemData> Rewards(IEnumerable<CommonItem> items) => [.. items.Select(NRewardItemData.Of)];

    private PackagePushItem? Page(int index) => pages.ElementAtOrDefault(index);

    private void SetPages(bool isNew)
    {
        pages = [.. _offered, .. _limited];
        MaxPage = pages.Count;
        productId = pages.ConvertAll(static page => page.ProductId);
        superValuePercent = pages.ConvertAll(static page => page.SuperValuePercent);
        IsPaying = pages.ConvertAll(static page => page.IsPaying);
        CurTypeIndex = Math.Clamp(CurTypeIndex, 0, Math.Max(0, MaxPage - 1));
        IsFirstPackage |= isNew;
        // The lobby's buttons look again when one is over.
        foreach (var page in pages)
            NGlobal.ManagerCountdown?.Watch($"PackEnds {page.ProductId}", page.EndTime, static _ => NForestRoot.Broadcast("_eventPoint"));
    }
}
