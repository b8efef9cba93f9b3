/*
 * Turns purchases, spending and draws into progress of goals. Done reaches both the tasks and the
 * operation activities, Task leaves the operation activities out, and Items reaches them alone, so
 * the helper that is picked decides who hears of an event. Diamond purchases also update
 * ProductPackage, which keeps the sum charged.
 */
using static Protocol.ActivityType;
using static Protocol.LottoRPCType;

namespace Client.Features;

/// <summary>What is bought, drawn and given.</summary>
public sealed partial class NManagerBehavior
{
    public void BuyGold(int count) => Done(BUY_GOLD_COUNT, count);

    public void BuyHeart() => Done(BUY_HEART);

    public void BuyProductId(string productId)
    {
        // An unknown product id ends here, before anything is counted.
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is not { } product)
            return;

        var bought = NGlobal.MGame.ProductPackage;
        BuyDiamond(product.Diamond);
        bought.RechargeedDiamond += product.Diamond;
        // Or-ed, so a product without DiamondCharge can't clear what an earlier one has set.
        bought.Rechargeed |= product.DiamondCharge;
        bought.SetProdectRechargeed(productId);
        if (product.DiamondCharge)
            bought.CheckFirstPurchaseIsNeedShow();
    }

    public void BuyDiamond(int diamond) => Done(BUY_RMB, diamond);

    /// <summary>
    /// With 0 diamonds no goal advances, yet Rechargeed is still set.
    /// </summary>
    public void BuyProductDiamond(int diamond)
    {
        if (diamond > 0)
            BuyDiamond(diamond);
        NGlobal.MGame.ProductPackage.RechargeedDiamond += diamond;
        NGlobal.MGame.ProductPackage.Rechargeed = true;
    }

    public void ConsumeRmb(int diamond) => Done(CONSUME_RMB, diamond);

    /// <summary>Scripts tell of gold and courage as well, for which nobody has a goal.</summary>
    public void ConsumeGold(int gold)
    {
    }

    public void BuyCourage()
    {
    }

    public void ShopBuy(int count) => Task(SHOP_BUY, count);

    public void Lotto(int count) => Done(LOTTO_COUNT, count);

    /// <summary>The same draws, counted by what was drawn from.</summary>
    public void Lotto2(LottoRPCType type, int count) => Items(type switch
    {
        LottoRMBOne or LottoRMBFree or LottoRMBTen => RMB_LOTTO_TIME,
        LottoHolyWeaponOne or LottoHolyWeaponFree or LottoHolyWeaponTen => HOLY_WEAPON_LOTTO,
        LottoTreasureFree or LottoTreasureOne or LottoTreasureFive => TREASURE_LOTTO,
        _ => NONE,
    }, count);

    public void JoinShendianLotte(int count)
    {
        // Lotto2 counts this type for the operation activities; here it goes to the tasks.
        Task(TREASURE_LOTTO, count);
        Task(JOIN_SHENGDIAN_LOTTE, count);
    }

    public void MintDayCount(int count) => Task(MINT_DAY_COUNT, count);

    /// <summary>
    /// Counts nothing: the red points only look at their tasks again in the next frame.
    /// </summary>
    public void UseItem() => BroadTask();
}
