namespace Server.Tests;

public sealed class StoreTests : IDisposable
{
    private const string Handful = "diamonds_60";

    private readonly TestServer _server = new();
    private readonly TestClient _player;

    public StoreTests() => _player = _server.LogIn("player");

    public void Dispose() => _server.Dispose();

    [Fact]
    public void An_order_is_delivered_once_and_only_when_it_is_paid()
    {
        int before = _player.Profile.Rmb;
        Order("a", Handful);
        Assert.Empty(Ask("a").BuyProductResult);
        Assert.False(Pay("a", "diamonds_1980"));
        Assert.True(Pay("a", Handful));
        Assert.Equal((before + 120, 1), (Ask("a").Diamond, Ask("a", "a").BuyProductResult.Count));
        Assert.Equal((before + 120, 1), (Ask("a").Diamond, Ask("a").VipInfo.VipLevel));

        // The bonus comes with the first purchase only.
        Order("b", Handful);
        Pay("b", Handful);
        Assert.Equal(before + 180, Ask("b").Diamond);
        Assert.Empty(_server.LogIn("somebody").Ask(Rpcs.QueryProductResult, new() { OrderId = { "b" } }).BuyProductResult);
    }

    [Fact]
    public void Gifts_of_a_VIP_level_are_taken_once_it_is_reached()
    {
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.BuyVipGiftPacks, new() { VipRank = 1 }));
        Order("a", Handful);
        Pay("a", Handful);
        Ask("a");
        Assert.Equal("100000", _player.Ask(Rpcs.BuyVipGiftPacks, new() { VipRank = 1 }).VipGiftPacks);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.BuyVipGiftPacks, new() { VipRank = 1 }));
    }

    private void Order(string id, string product) =>
        _player.Ask(Rpcs.CreatePurchaseOrder, new() { OrderUuid = id, ProductId = product, ToUserId = _player.Profile.UserId });

    private bool Pay(string id, string product) => _player.Ask(Rpcs.ProductReceipt, new() { ReceiptData = id, ProductId = product }).CanConsume;

    private QueryProductResultResponse Ask(params string[] orders) => _player.Ask(Rpcs.QueryProductResult, new() { OrderId = { orders } });
}
