namespace Server;

/// <summary>
/// The store that takes money. The demo's takes none: whoever says that an order is paid is believed, and each order is delivered once.
/// </summary>
internal static class StoreRequests
{
    private const int MonthPass = 2, LifePass = 3, GrowthFund = 6;
    private const int PassDays = 30;
    private const int LongestOrder = 80, OrdersKept = 20, MostWaiting = 20;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.CreatePurchaseOrder, Order);
        table.Add(Rpcs.ProductReceipt, Pay);
        table.Add(Rpcs.QueryProductResult, Deliver);
    }

    public static MonthlyCardInfo MonthlyCard(Call call)
    {
        long end = call.Player.Store.MonthPass;
        return new() { IsMonthlyCard = end > call.Now, EndTime = (int)end, NextPurchaseTime = end };
    }

    private static Row ForSale(Call call, string id) =>
        call.Rules.Products.FirstOrDefault(row => row["PRODUCT_ID"] == id && row.Number("IS_AVAILABLE") == 1)
        ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no product {id}");

    private static CreatePurchaseOrderResponse Order(Call call, CreatePurchaseOrderRequest request)
    {
        var (store, product) = (call.Player.Store, ForSale(call, request.ProductId));
        // What is paid for and still to be delivered counts as bought.
        string[] waiting = [.. store.Orders.Values.Where(static order => order.Waits).Select(static order => order.Product)];
        int bought = waiting.Count(id => id == request.ProductId);
        var pack = call.PackOf(request.ProductId, bought);
        bool isGift = request.ToUserId != call.Player.Id;
        bool mayGive = pack != null && TakesGifts(call, request.ToUserId);
        if (isGift && !mayGive || HasAlready(call, product, isComing: bought > 0) || waiting.Length >= MostWaiting)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.ProductId} for {request.ToUserId}");

        ForgetOld(store.Orders);
        if (!store.Orders.TryAdd(request.OrderUuid.Within(LongestOrder), new() { Product = request.ProductId, Gains = pack, Friend = isGift ? request.ToUserId : 0 }))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "an order for the second time");

        return new();
    }

    private static bool TakesGifts(Call call, long friend) =>
        call.Player.Circle.Friends.Contains(friend) && call.World.Players.Find(friend)?.Circle.TakesGifts() == true;

    /// <summary>Passes and the fund can't be had twice at a time.</summary>
    private static bool HasAlready(Call call, Row product, bool isComing)
    {
        var store = call.Player.Store;
        return product.Number("PRODUCT_TYPE") switch
        {
            MonthPass => isComing || store.MonthPass > call.Now,
            LifePass => isComing || store.LifePass,
            GrowthFund => isComing || store.Bought.ContainsKey(product["PRODUCT_ID"]),
            _ => false,
        };
    }

    /// <summary>What was never paid for is given up. Of what was delivered, the latest is kept for a client that asks again.</summary>
    private static void ForgetOld(Dictionary<string, Order> orders)
    {
        var unpaid = orders.Where(static order => !order.Value.Paid);
        var delivered = orders.Where(static order => order.Value.Delivered > 0).OrderByDescending(static order => order.Value.Delivered).Skip(OrdersKept);
        foreach (var (id, _) in unpaid.Concat(delivered).ToArray())
            orders.Remove(id);
    }

    private static ProductReceiptResponse Pay(Call call, ProductReceiptRequest request)
    {
        var order = call.Player.Store.Orders.GetValueOrDefault(request.ReceiptData);
        if (order?.Product != request.ProductId)
            return new() { CanConsume = false };

        if (!order.Paid)
        {
            Count(call, order);
            (order.Paid, order.PaidAt) = (true, call.Now);
        }

        return new() { CanConsume = true };
    }

    /// <summary>A purchase belongs to the day on which it is paid, with its events and its hero. It may be delivered on a later one.</summary>
    private static void Count(Call call, Order order)
    {
        call.Player.Store.DiamondsByDay.Add(call.Today, call.Rules.Products.FirstOrDefault(row => row["PRODUCT_ID"] == order.Product)?.Number("DIAMOND") ?? 0);
        if (order.Gains != null)
            call.CountHeroPack(order.Product);
    }

    /// <summary>Brings all that was paid for: a game that was closed since then doesn't know its orders any more.</summary>
    private static QueryProductResultResponse Deliver(Call call, QueryProductResultRequest request)
    {
        var orders = call.Player.Store.Orders;
        var due = orders.Where(static order => order.Value.Waits).Select(static order => order.Key).ToArray();
        foreach (string id in due)
            Deliver(call, orders[id]);

        return new()
        {
            BuyProductResult = { request.OrderId.Union(due).Where(id => orders.GetValueOrDefault(id) is { Delivered: > 0 }).Select(id => Result(call, id, orders[id])) },
            Diamond = call.Player.Diamonds, VipInfo = call.Vip(), PlayerInfo = call.Profile(), CommonRes = call.Gains(),
            // A purchase can bring hearts, and a VIP level that has more points.
            SyncHeart = due.Length > 0 ? call.Hearts() : null, SyncSkillPoint = due.Length > 0 ? call.SkillPoints() : null,
        };
    }

    private static void Deliver(Call call, Order order)
    {
        // What was paid for comes even if it isn't sold any more.
        if (call.Rules.Products.FirstOrDefault(row => row["PRODUCT_ID"] == order.Product) is not { } product)
            return;

        // A pack waits until the tables know all that is in it.
        if (order.Gains?.Any(gain => call.Rules.Lack(gain) != null) == true)
            return;

        // A gift waits for a friend whose record can't be read now.
        if (order.Friend != 0 && call.World.Players.Find(order.Friend) is null)
            return;

        order.Delivered = call.Now;
        Give(call, product);
        call.BeginMonth(order.Product);
        if (order.Gains is not { } gains)
            return;

        if (order.Friend == 0)
            call.Give(gains);
        else
            call.SendPack(order);
        if (call.Player.Store.PackEnds.ContainsKey(order.Product))
            call.Player.Store.PackEnds[order.Product] = call.Now;
    }

    private static BuyProductResult Result(Call call, string id, Order order) => new()
    {
        OrderId = id, ProductId = order.Product, QueryType = order.Friend == 0 ? QueryType.Buy : QueryType.Give,
        ToUserId = order.Friend == 0 ? call.Player.Id : order.Friend, PayTime = (int)(order.PaidAt ?? order.Delivered),
        MonthlyCardInfo = MonthlyCard(call), LifeLongCard = call.Player.Store.LifePass,
        ShowRewards = (order.Gains ?? []).Shown(),
    };

    private static void Give(Call call, Row product)
    {
        var store = call.Player.Store;
        string id = product["PRODUCT_ID"];
        int bought = store.Bought.GetValueOrDefault(id), diamonds = product.Number("DIAMOND");
        store.Bought[id] = bought + 1;
        store.Diamonds += diamonds;
        call.Player.Diamonds += diamonds + (bought < product.Number("LIMIT_TIMES") ? product.Number("DIAMOND_OFFSET") : 0);
        if (product.Number("PRODUCT_TYPE") == MonthPass)
            store.MonthPass = call.StartOf(call.DayOf(Math.Max(call.Now, store.MonthPass)) + PassDays);
        store.LifePass |= product.Number("PRODUCT_TYPE") == LifePass;
    }
}
