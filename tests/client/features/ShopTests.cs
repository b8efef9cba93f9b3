using Client.Tests.Net;

namespace Client.Tests.Features;

public sealed class ShopTests : IDisposable
{
    private readonly HomeServer _home = new();

    public ShopTests()
    {
        _home.LogIn();
        _home.Load();
    }

    public void Dispose() => _home.Dispose();

    [Fact]
    public void What_is_bought_is_paid_in_the_bag_and_sold_out_until_new_goods_come()
    {
        var offer = Goods().Where(goods => goods.Type == CommonAwardType.GOLD).MinBy(goods => goods.Sold)!;
        int gold = NGlobal.MGame.playerInfo.Gold, held = NGlobal.MGame.StuffInfoPackage.ItemCount(offer.ItemId);
        Assert.False(offer.IsBuy);

        _home.Do(done => NRequest.ShopItemBuyRequest(offer.SysShopId, (int)ShopPageType.COMMON_SHOP, (int)offer.Type, () => done()));
        Assert.Equal(gold - offer.Sold, NGlobal.MGame.playerInfo.Gold);
        Assert.Equal(held + offer.Count, NGlobal.MGame.StuffInfoPackage.ItemCount(offer.ItemId));
        Assert.True(Goods().Find(goods => goods.SysShopId == offer.SysShopId)!.IsBuy);

        var bells = NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(ShopPageLook.Of(ShopPageType.COMMON_SHOP).ChangeItem)!;
        _home.Do(done => NRequest.RequestUseConsumeItem(bells.Id, 1, 0, () => done()));
        Assert.All(Goods(), goods => Assert.False(goods.IsBuy));
    }

    private List<ShopItems> Goods()
    {
        List<ShopItems> goods = [];
        _home.Do(done => NRequest.UpdataShopRequest((int)ShopPageType.COMMON_SHOP, reply =>
        {
            goods = [.. reply.ShopItems];
            done();
        }));
        return goods;
    }
}
