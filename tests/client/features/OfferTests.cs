/*
 * Checks product lookups, bonuses, the weekly card, price labels and the first purchase offer
 * against a small product table. The static lookups read NGlobal.ProductList, while purchase
 * counts and card state live in the product package of a new NGlobal.MGame. Since the product list
 * is shared, the constructor keeps the former one and Dispose puts it back.
 */
namespace Client.Tests;

/// <summary>What is for sale, as panels and scripts look it up.</summary>
public sealed class OfferTests : IDisposable
{
    private const string Columns = "ID@PRODUCT_ID@PRODUCT_TYPE@RMB@DIAMOND@LIMIT_TIMES@CHANNEL_NO@IS_AVAILABLE@GAIN_REWARDS\n\n\n";

    private readonly NProductInfoList _before;
    private readonly Stage _stage;

    public OfferTests()
    {
        GameData.Load();
        _stage = new();
        // Read after the load and before the replacement below, so that Dispose restores the
        // loaded table.
        _before = NGlobal.ProductList;
        NGlobal.MGame = new();
        NGlobal.MGame.InitDataPackage();
        // "gone" has the same type, price and gift as "packet" and stands before it, but isn't
        // available. A lookup that ignored availability would therefore answer "gone".
        NGlobal.ProductList = GameData.Table<NProductInfoList>(Columns + string.Join('\n',
            "1@few@1@0.99@60@1@999999@1@", "2@month@2@4.99@300@0@999999@1@", "3@life@3@29.99@980@0@999999@1@",
            "4@gone@4@1@0@0@999999@0@1,7,1;", "5@packet@4@1@0@0@999999@1@1,7,1;", "6@gift@5@6@0@0@999999@1@"));
    }

    private static NDataProductPackage Products => NGlobal.MGame.ProductPackage;

    public void Dispose() => NGlobal.ProductList = _before;

    [Fact]
    public void Products_are_found_by_what_they_bring_cost_or_are()
    {
        // The second id given to GetRightProductId decides: "few" is answered, while "gone" gives
        // an empty text although "packet" is for sale. Item 7 finds "packet", and an unknown item,
        // price or type gives an empty text rather than null.
        Assert.Equal(["few", "", "packet", "", "few", "gift", "", "life", ""],
        [
            NDataProductPackage.GetRightProductId("month", "few"), NDataProductPackage.GetRightProductId("packet", "gone"),
            NDataProductPackage.GetRedPackageProductIdByItemId(7), NDataProductPackage.GetRedPackageProductIdByItemId(8),
            NDataProductPackage.GetProductIdByRMB(0.99f), NDataProductPackage.GetProductIdByRMB(6), NDataProductPackage.GetProductIdByRMB(7),
            NDataProductPackage.GetWeekProductIdByType(3), NDataProductPackage.GetWeekProductIdByType(13),
        ]);
    }

    [Fact]
    public void The_first_purchases_bring_a_bonus()
    {
        // "few" brings 60 diamonds, doubled to 120 while its limit of one purchase is unused. Once
        // a purchase is counted, the plain 60 remain.
        Assert.Equal((120, 1), (Products.ProductDiamondCount("few"), NDataProductPackage.GetLimitByproductId("few")));
        Products.AddProductCount("few");
        Assert.Equal((60, 0), (Products.ProductDiamondCount("few"), Products.ProductDiamondCount("gone")));
    }

    /// <summary>
    /// States are 1 for never bought, 2 for running and 3 for run out. 90,000 seconds are one day
    /// (86,400) and one hour (3,600), hence "1 1 True". A card that ended a second ago has nothing
    /// left, yet isn't offered again.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1, "0 0 False", true)]
    [InlineData(true, 90_000, 2, "1 1 True", false)]
    [InlineData(true, -1, 3, "0 0 False", false)]
    public void A_weekly_card_runs_out_and_is_offered_only_before_the_first(bool bought, int seconds, int state, string left, bool offered)
    {
        NGlobal.ProductList = GameData.Table<NProductInfoList>("ID@PRODUCT_ID@PRODUCT_TYPE@CHANNEL_NO@IS_AVAILABLE\n1@week@13@999999@1");
        Products.WeekCardInfo = new() { IsWeekCard = bought, EndTime = NGlobal.MGame.ServerTime() + seconds };
        Assert.Equal((state, left, offered), (Products.WeekCardInfoState(), string.Join(' ', Products.GetWeekCardLeftTimes()), Products.ProductIdList().Contains("week")));
    }

    [Fact]
    public void Labels_tell_the_price_of_a_card_that_is_sold_and_keep_their_text_for_others()
    {
        // Each label starts as "-", so an untouched one can be told from one that was filled in.
        var labels = Enumerable.Range(0, 4).Select(i => new Node($"{i}", _stage.Interface).Add(new Label { Text = "-" })).ToArray();
        foreach (int type in (int[])[1, 2])
            _stage.Interface.Add(new NEventChargeItem { m_type = type, m_chargePrice = labels[type - 1] });
        // With m_type 2 the descriptions show the price and diamonds of "life", which is product
        // type 3 in the table.
        _stage.Interface.Add(new NEventRechargeDesc { m_type = 2, m_desc1 = [labels[2]], m_desc2 = [labels[3]] });
        // The components fill their labels only when the stage runs.
        _stage.Run(0.05);
        string money = NGameConfig.ClientType == EClientType.China ? "¥" : "$";
        Assert.Equal(["-", Text("recharge_price", money + "4.99"), Text("template2_desc1", money + "29.99"), Text("template2_desc3", 980)],
            labels.Select(static label => label.Text));

        static string Text(string key, object value) => NManagerLanguage.TextByKeyAndValue(key, value);
    }

    /// <summary>
    /// The offer ends only when a purchase was made, the target is 1 and the gift was taken; a
    /// taken gift without a purchase doesn't end it.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true, true)]
    [InlineData(1, 1, false, true)]
    [InlineData(1, 1, true, false)]
    [InlineData(1, 0, false, true)]
    public void The_first_purchase_is_offered_until_its_gift_was_taken(int bought, int target, bool taken, bool offered)
    {
        var activities = NGlobal.MGame.ActivityPackage;
        activities.SetData(new List<PlayerEvent> { new() { Id = 1, Type = 7, Target = target, IsAccept = taken } });
        // Starts as shown, so that a false result can come only from the calls below.
        activities.IsFirstPurchaseIsShow = true;
        Products.InitProduct([new() { ProductId = "few", BuyCount = bought }], null, false, null);
        Products.Rechargeed = true;
        Products.CheckFirstPurchaseIsNeedShow();
        Assert.Equal(offered, activities.IsFirstPurchaseIsShow);
    }
}
