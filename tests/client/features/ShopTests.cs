/*
 * Tests buying in the shop against the local server, and a button that must not charge twice for a
 * hurried double tap. The constructor logs a player in, and Goods asks the server for a page each
 * time, so the goods compared are its current answer and no list kept by the client.
 */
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
        // Taken before anything is bought, to show at the end that renewing one page leaves
        // another as it was.
        var elsewhere = Goods(ShopPageType.COMPETITION_SHOP);
        // Sold is the price. The cheapest offer for gold is the one a new player can most likely
        // pay.
        var offer = Goods().Where(goods => goods.Type == CommonAwardType.GOLD).MinBy(goods => goods.Sold)!;
        int gold = NGlobal.MGame.playerInfo.Gold, held = NGlobal.MGame.StuffInfoPackage.ItemCount(offer.ItemId);
        Assert.False(offer.IsBuy);

        _home.Do(done => NRequest.ShopItemBuyRequest(offer.SysShopId, (int)ShopPageType.COMMON_SHOP, (int)offer.Type, () => done()));
        Assert.Equal(gold - offer.Sold, NGlobal.MGame.playerInfo.Gold);
        Assert.Equal(held + offer.Count, NGlobal.MGame.StuffInfoPackage.ItemCount(offer.ItemId));
        Assert.True(Goods().Find(goods => goods.SysShopId == offer.SysShopId)!.IsBuy);

        // Each page names the item that renews its goods; using one piece must make everything on
        // the page buyable again.
        var bells = NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(ShopPageLook.Of(ShopPageType.COMMON_SHOP).ChangeItem)!;
        _home.Do(done => NRequest.RequestUseConsumeItem(bells.Id, 1, 0, () => done()));
        Assert.All(Goods(), goods => Assert.False(goods.IsBuy));
        Assert.Equal(elsewhere, Goods(ShopPageType.COMPETITION_SHOP));
    }

    [Fact]
    public void A_second_tap_in_a_hurry_pays_no_diamonds()
    {
        _ = new Node("camera").Add(new Camera { Orthographic = true, OrthoSize = 480, Near = -1 });
        var pay = new Node("pay").Add(new Sprite()).Node.Add(new Button());
        // The button only receives touches through a hitbox, which takes its size from the sprite.
        pay.Node.Add(new Hitbox()).FitTo(pay.Get<Sprite>()!);
        pay.Click.Add(static () => NGlobal.MGame.SubPlayerRmb(20));
        int diamonds = NGlobal.MGame.playerInfo.Rmb;
        // The second press comes 0.15 seconds after the first and is ignored; the third comes 0.55
        // after the second and counts. Three taps therefore cost 2 * 20 diamonds.
        foreach (double pause in (double[])[0.1, 0.5, 0.5])
        {
            Touches.Press(0, new(320, 480));
            _home.Line.Pass(0.05);
            Touches.Release(0);
            _home.Line.Pass(pause);
        }

        Assert.Equal(diamonds - 2 * 20, NGlobal.MGame.playerInfo.Rmb);
    }

    private List<ShopItems> Goods(ShopPageType page = ShopPageType.COMMON_SHOP)
    {
        List<ShopItems> goods = [];
        // The list is filled in the reply, before done, so it is complete when it is returned.
        _home.Do(done => NRequest.UpdataShopRequest((int)page, reply =>
        {
            goods = [.. reply.ShopItems];
            done();
        }));
        return goods;
    }
}
