/*
 * Follows purchases from the phone's store or an account service, by way of the server, to what
 * the player sees and owns. HomeServer plays the server and needs the game data loaded before
 * LogIn. Its Do starts a request and hands over a callback that the test calls when the answer has
 * come. Shop and AccountService play the Java side: the first answers a purchase at once, the
 * second only notes it and leaves the answer to the test.
 */
using Client.Tests.Net;

namespace Client.Tests.Platform;

public sealed class StoreTests : IDisposable
{
    private readonly HomeServer _home = new();

    public void Dispose()
    {
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (null, new NEditorPlatform());
        _home.Dispose();
    }

    /// <summary>A phone's store, which ends each purchase in the same way.</summary>
    private sealed class Shop(string code, bool honest) : JavaSide
    {
        public List<string> Taken { get; } = [];

        public override object? CallInstance(string javaClassName, string funName, object[] args)
        {
            // The answer arrives while the purchase call is still running. The ext text goes back
            // unchanged; the data carry the real order number, or "forged" when the shop isn't
            // honest.
            if (funName == "purchase")
                NManagerPlatform.Instance.PurchaseHandle($"productId={args[0]}&data={(honest ? OrderOf((string)args[1]) : "forged")}&code={code}&ext={args[1]}");
            else if (funName == "consumePurchased")
                Taken.Add((string)args[0]);
            return null;
        }

        /// <summary>
        /// The text must have eleven parts between "@" signs, and the order number is the fourth.
        /// Any other shape gives an empty order.
        /// </summary>
        private static string OrderOf(string ext) => ext.Split('@') is { Length: 11 } parts ? parts[3] : "";
    }

    /// <summary>
    /// The store's code decides the result, and the server decides whether the product is consumed.
    /// So a forged receipt with code 1 still counts as Success here but stays in the store, while
    /// 202 means cancelled, and an empty code or -1 means incomplete.
    /// </summary>
    [Theory]
    [InlineData("1", true, EProductResult.Success, true)]
    // Then the server says what has come of the order.
    [InlineData("1", false, EProductResult.Success, false)]
    [InlineData("202", true, EProductResult.Canel, false)]
    [InlineData("", true, EProductResult.InfoIncomplete, false)]
    [InlineData("-1", true, EProductResult.InfoIncomplete, false)]
    public void A_purchase_is_taken_from_the_store_once_the_server_has_its_receipt(string code, bool honest, EProductResult expected, bool taken)
    {
        var shop = new Shop(code, honest);
        (NUtils.Java, NManagerPlatform.PlatformImpl) = (shop, new NAndroidPlatform());
        GameData.Load();
        _home.LogIn();
        string product = NGlobal.ProductList.ElementList[0].ProductId;
        int result = 0;
        _home.Do(done => NManagerChannel.ChannelImpl.Pay(product, end =>
        {
            result = end;
            done();
        }));
        // The consumed products are joined into one text, so one that is consumed twice fails the
        // test as well as one that is missing.
        Assert.Equal((expected, taken ? product : ""), ((EProductResult)result, string.Concat(shop.Taken)));
    }

    [Fact]
    public void Where_there_is_no_account_service_an_order_counts_as_paid()
    {
        GameData.Load();
        _home.LogIn();
        var channel = new NEditorChannel();
        var results = new List<int>();
        _home.Do(done => channel.Pay(NGlobal.ProductList.ElementList[0].ProductId, end =>
        {
            results.Add(end);
            // QueryProductResult isn't told which order to ask for, so the order has to be in the
            // package before the query starts.
            NGlobal.MGame.ProductPackage.AddOrderId(channel.OrderId);
            NRequest.QueryProductResult(bought =>
            {
                results.Add(bought.Count);
                done();
            });
        }));
        Assert.Equal([(int)EProductResult.Success, 1], results);
    }

    [Fact]
    public void What_was_paid_for_before_the_game_was_closed_comes_when_the_player_is_at_home()
    {
        GameData.Load();
        _home.LogIn();
        // The result is ignored and the order isn't added to the package, as if the game had
        // closed right after paying.
        _home.Do(done => new NEditorChannel().Pay(NGlobal.ProductList.ElementList[0].ProductId, _ => done()));
        // The balance is read after paying and before the lobby opens, so a rise can only come
        // from what the lobby fetches.
        int before = NGlobal.MGame.playerInfo.Rmb;
        var lobby = _home.OpenLobby();
        _home.Line.Until(lobby.IsMessageOpen);
        Assert.True(NGlobal.MGame.playerInfo.Rmb > before);
    }

    [Fact]
    public void What_was_bought_shows_one_after_the_other()
    {
        GameData.Load();
        _home.LogIn();
        var lobby = _home.OpenLobby();
        var products = NGlobal.MGame.ProductPackage;
        // Adding "b" twice must not list it twice. The results for "a" and "b" then take both off
        // the list, so only "c" is left at the end.
        foreach (string order in (string[])["a", "b", "b", "c"])
            products.AddOrderId(order);
        products.DisplayResult(0,
        [
            new() { OrderId = "a", ResultCode = 1 },
            new() { OrderId = "b", ProductId = "pack_start", ShowRewards = new() { Rewards = { new CommonReward { Type = 2, Count = 7 } } } },
        ]);
        Assert.Equal(NManagerLanguage.TextByKeyAndValue(262), Notice());
        // The first press puts away the notice about the failed order "a", the second the one
        // about "b", and only then does the reward view open.
        Press();
        Press();
        _home.Line.Until(() => lobby.TopViewName() == "UILuaCommonReward");
        Assert.Equal((0, 1, "c"), (products.ProductBuyCount("a"), products.ProductBuyCount("pack_start"), string.Concat(products.OrderIdList)));

        string Notice() => lobby._message!.contentLabel.Text.Trim();

        void Press()
        {
            lobby._message!.m_centerButton.Send("OnClick");
            _home.Line.Pass(0.3);
        }
    }

    [Fact]
    public void Two_packs_that_come_together_are_both_seen_and_put_into_the_bag()
    {
        GameData.Load();
        _home.LogIn();
        var lobby = _home.OpenLobby();
        // Both packs come in one call. Each must show its own message and its own rewards, and
        // each must bring its own item.
        int[] things = [230001, 230002];
        NGlobal.MGame.ProductPackage.DisplayResult(0,
        [
            .. things.Select(static thing => new BuyProductResult
            {
                ProductId = "pack_start", ShowRewards = new() { Rewards = { new CommonReward { Type = 2, Count = 7 } } },
                OwnedStuffInfo = { new StuffInfo { Id = thing, ItemId = thing, Count = 99 } },
            }),
        ]);
        foreach (int _ in things)
            _home.Press(lobby, "m_centerButton");
        foreach (int _ in things)
        {
            _home.Line.Pass(0.3);
            // The reward view's callback is taken from its data and called directly, once for each
            // pack. The bag is checked after both calls.
            lobby.CurrentViewData<Callback>("_commonRewardCallback")!();
        }

        Assert.All(things, static thing => Assert.Equal(99, NGlobal.MGame.StuffInfoPackage.ItemCount(thing)));
    }

    /// <summary>A phone with an account service that sells by itself.</summary>
    private sealed class AccountService : JavaSide
    {
        public List<(string Call, string Text)> Calls { get; } = [];

        public override object? CallInstance(string javaClassName, string funName, object[] args)
        {
            Calls.Add(($"{javaClassName}.{funName}", (string)args[0]));
            return null;
        }
    }

    [Fact]
    public void An_outside_account_service_gets_the_games_words_once_and_each_order()
    {
        var service = new AccountService();
        var results = new List<EProductResult>();
        var channel = new NSoutheastSDKChannel();
        NGlobal.MGame = new() { playerInfo = new() { UserId = 7, NickName = "Ann" } };
        // There is no Java side yet, so this order ends at once with NotSupport.
        channel.Pay(result => results.Add((EProductResult)result));
        NUtils.Java = service;
        // Code 5 ends no order and adds no result. "PayCompleted" gives Success and "PayFailed"
        // gives Canel, so four orders lead to three results.
        foreach (string answer in (string[])["code=5&msg=ready", "code=0&msg=PayCompleted", "code=2&msg=PayFailed"])
        {
            channel.Pay(result => results.Add((EProductResult)result));
            channel.IAPExternalCall(answer);
        }

        Assert.Equal([EProductResult.NotSupport, EProductResult.Success, EProductResult.Canel], results);
        // Init goes out once, before the first Pay, although three orders follow.
        Assert.Equal(["Init", "Pay", "Pay", "Pay"], service.Calls.Select(static call => call.Call.Replace("com.vop.game.NThirdLogin.", "")));
        Assert.Contains($"\"Role_Id\":\"7\",\"Role_Name\":\"Ann\"", service.Calls[^1].Text);
        Assert.EndsWith($"\"Order_Id\":\"{channel.OrderId}\"}}", service.Calls[^1].Text);
    }
}
