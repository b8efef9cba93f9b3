/*
 * Tests what can be bought with money or diamonds, from single packs to passes, VIP gifts and
 * heroes. A purchase takes three steps that must come in this order: Order registers it, Pay hands
 * in the receipt, and Ask has the server deliver and report the new balance. Tests that care about
 * the state between the steps use these helpers, and the others use the client's Buy. Time limits
 * are tested by moving the server's clock. Some tests start a server of their own, because they
 * need a higher level than the shared one gives.
 */
namespace Server.Tests;

public sealed class StoreTests : IDisposable
{
    private const string Handful = "diamonds_60";
    /// <summary>
    /// The Type by which the tests find the gift for the first purchase among the player's events.
    /// </summary>
    private const int FirstPurchase = 7;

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
        // The receipt has to name the product that was ordered, and a wrong one does not spoil the
        // order for the right one that follows.
        Assert.False(Pay("a", "diamonds_1980"));
        Assert.True(Pay("a", Handful));
        // The first purchase is doubled, so 60 diamonds become 120. Naming the order twice, and
        // again after its delivery, still reports it once and adds nothing to the balance.
        Assert.Equal((before + 120, 1), (Ask("a").Diamond, Ask("a", "a").BuyProductResult.Count));
        Assert.Equal((before + 120, 1), (Ask("a").Diamond, Ask("a").VipInfo.VipLevel));

        // The bonus comes with the first purchase only.
        Order("b", Handful);
        Pay("b", Handful);
        // 120 from the first order and a plain 60 from the second make 180.
        Assert.Equal(before + 180, Ask("b").Diamond);
        // Another player who knows the id of an order gets nothing for it.
        Assert.Empty(_server.LogIn("somebody").Ask(Rpcs.QueryProductResult, new() { OrderId = { "b" } }).BuyProductResult);
    }

    [Fact]
    public void What_was_paid_for_comes_once_even_if_the_game_was_closed_before()
    {
        int before = _player.Profile.Rmb;
        Order("a", Handful);
        Pay("a", Handful);
        Order("never paid", Handful);
        // Noted before the clock moves, because PayTime has to be the moment of the receipt and
        // not that of the delivery an hour later.
        long paid = _server.Clock.GetUtcNow().ToUnixTimeSeconds();
        _server.Clock.Pass(TimeSpan.FromHours(1));
        using var later = _server.LogIn("player");
        // A query without ids delivers what is paid and still outstanding. That is how a client
        // that has forgotten its orders gets them, and the unpaid one stays out.
        var come = later.Ask(Rpcs.QueryProductResult, new());
        Assert.Equal(("a", paid, before + 120), (Assert.Single(come.BuyProductResult).OrderId, come.BuyProductResult[0].PayTime, come.Diamond));
        // Unlike a query that names the order, one without ids does not report it again once it
        // was delivered.
        come = later.Ask(Rpcs.QueryProductResult, new());
        Assert.Equal((0, before + 120), (come.BuyProductResult.Count, come.Diamond));
    }

    [Fact]
    public void Many_exchanges_at_once_are_all_made_or_none()
    {
        Assert.Equal(120, _player.Buy(Handful).Diamond);
        // Eleven exchanges cost 220 together. The 120 diamonds would pay for some of them, but the
        // request is refused as a whole.
        Assert.Equal(ErrorCode.RMB_NOT_ENOUGH, _player.Refusal(Rpcs.BuyGold, new() { IsContinueUse = true }));
        int rich = _player.Buy("diamonds_300").Diamond;
        var made = _player.Ask(Rpcs.BuyGold, new() { IsContinueUse = true });
        Assert.Equal((11, rich - 11 * 20), (made.BuyGold.Count, made.PlayerInfo.Rmb));
    }

    [Fact]
    public void The_last_price_of_a_day_holds_for_all_further_purchases()
    {
        int diamonds = _player.Buy("diamonds_300").Diamond;
        // The replies are stored in an array because the next line goes through them twice, and a
        // lazy query would buy everything again.
        int[] left = [.. Enumerable.Range(0, 7).Select(_ => _player.Ask(Rpcs.BuySkillPoint, new()).PlayerInfo.Rmb)];
        // Pairs each balance with the one after it, so the differences are the prices. Zip stops
        // at the shorter sequence, which drops the last balance. The seven prices add up to 250,
        // which the pack bought before has to cover.
        Assert.Equal([10, 20, 30, 40, 50, 50, 50], left.Prepend(diamonds).Zip(left, static (before, after) => before - after));
    }

    [Fact]
    public void Gifts_of_a_VIP_level_are_taken_once_it_is_reached()
    {
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.BuyVipGiftPacks, new() { VipRank = 1 }));
        Order("a", Handful);
        Pay("a", Handful);
        // The level rises with the delivery, so the order has to be asked for before the gift can
        // be taken.
        Ask("a");
        Assert.Equal("100000", _player.Ask(Rpcs.BuyVipGiftPacks, new() { VipRank = 1 }).VipGiftPacks);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.BuyVipGiftPacks, new() { VipRank = 1 }));
    }

    [Fact]
    public void The_wheel_of_the_VIPs_turns_for_them_only()
    {
        var ten = new LottoRequest { LottoRPCType = LottoRPCType.LottoVIPTen };
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.Lotto, ten));
        Order("a", "diamonds_980");
        Pay("a", "diamonds_980");
        // As a first purchase the pack is credited with its bonus, and the balance has to reach
        // the 1800 diamonds that ten turns cost.
        int diamonds = Ask("a").Diamond;
        var won = _player.Ask(Rpcs.Lotto, ten);
        // Prizes are split between things and new heroes, and just their sum is sure to be ten.
        Assert.Equal((diamonds - 1800, 10), (won.PlayerInfo.Rmb, won.LottoStuff.Count + won.ShowNewCard.Count));
    }

    [Fact]
    public void A_pack_for_a_month_pays_once_a_day_for_thirty_days()
    {
        var hearts = new GetMonthPacketRequest { Type = MonthPacketType.MonthPacketType_Power };
        Order("a", "month_hearts");
        Pay("a", "month_hearts");
        // Paid for but not yet delivered, the pack gives nothing.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetMonthPacket, hearts));
        Ask("a");
        // The day of the purchase is the first of the thirty, so the last payment comes 29 days
        // later and the day after that is refused.
        for (int day = 0; day < 30; day++)
        {
            Assert.Equal(60, Assert.Single(_player.Ask(Rpcs.GetMonthPacket, hearts).ShowRewards.Rewards).Count);
            Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetMonthPacket, hearts));
            _server.Clock.Pass(TimeSpan.FromDays(1));
        }

        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetMonthPacket, hearts));
    }

    /// <summary>
    /// The first day is taken by hand and the day of the return can still be, so the letters owe
    /// the days between. After 8 days these are 7. After 40 days they are 29, because the thirty
    /// days ended in the meantime.
    /// </summary>
    [Theory]
    [InlineData(1, 0), InlineData(8, 7), InlineData(40, 29)]
    public void Passes_and_packs_for_a_month_pay_also_for_days_on_which_nobody_came(int away, int paid)
    {
        const int monthPass = 91, lifePass = 92;
        _player.Buy("month_hearts");
        _player.Buy("pass_month");
        _player.Buy("pass_life");
        // Today's share of everything is taken here, or the letters would owe one day more.
        _player.Ask(Rpcs.GetMonthPacket, new() { Type = MonthPacketType.MonthPacketType_Power });
        foreach (int pass in new[] { monthPass, lifePass })
            _player.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = pass });
        _player.Ask(Rpcs.GetVipDailyAward, new());

        _server.Clock.Pass(TimeSpan.FromDays(away));
        // Currency is a list of "type,amount" entries with a semicolon after each, so splitting it
        // lets a whole entry be compared.
        string[] left = [.. _player.Letters(NewDay.LetterText).SelectMany(static letter => letter.MailAttachment.Currency.Split(';'))];
        Assert.Equal(paid > 0, left.Contains($"{(int)CommonAwardType.POWER},{60 * paid}"));
        // The pass for a month pays 100 a day for its thirty days and the one for life 120 without
        // an end, added up in one entry. For 8 days that is 700 + 840 = 1540, for 40 days 2900 +
        // 4680 = 7580.
        Assert.Equal(paid > 0, left.Contains($"{(int)CommonAwardType.RMB},{100 * paid + 120 * (away - 1)}"));
    }

    [Fact]
    public void Packs_are_there_for_a_while_and_hold_what_they_did_when_they_were_ordered()
    {
        using var server = new TestServer(startLevel: 12);
        using var player = server.LogIn("player");
        var packs = player.Ask(Rpcs.ShowPackagePush, new()).PackagePushItems;
        Assert.Equal(2, packs.Count);
        var diamonds = packs[0].ExtraItems.First(item => item.AwardType == CommonAwardType.RMB).StuffItemCount;
        // The pack brings exactly the diamonds it shows, without the doubling of a first purchase.
        Assert.Equal(player.Profile.Rmb + diamonds, player.Buy(packs[0].ProductId).Diamond);
        Assert.Equal(packs[1], Assert.Single(player.Ask(Rpcs.ShowPackagePush, new()).PackagePushItems));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refused(packs[0].ProductId));

        var guest = player.Ask(Rpcs.ShowHeroPackage, new());
        var (middle, last) = (guest.HeroPackages[1], guest.HeroPackages[^1]);
        // What is paid for and not asked for yet is bought as well.
        for (int i = 0; i < middle.CanBuyCount; i++)
        {
            player.Ask(Rpcs.CreatePurchaseOrder, new() { OrderUuid = $"{i}", ProductId = middle.ProductId, ToUserId = player.Profile.UserId });
            player.Ask(Rpcs.ProductReceipt, new() { ReceiptData = $"{i}", ProductId = middle.ProductId });
        }

        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refused(middle.ProductId));
        Assert.Equal(middle.CanBuyCount, player.Ask(Rpcs.QueryProductResult, new()).BuyProductResult.Count);

        var bought = player.Buy(last.ProductId);
        Assert.Contains(last.ExtraItems[0].StuffItemId, bought.CommonRes.OwnedStuffInfo.Select(stack => stack.ItemId));
        // Compares the sequences, so the rewards have to come in the order in which the pack
        // listed them.
        Assert.Equal(last.ExtraItems.Select(item => item.StuffItemId), bought.BuyProductResult[0].ShowRewards.Rewards.Select(reward => reward.Id));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refused(last.ProductId));

        // Whoever lacks a thing to wear can help himself once, and again some days later.
        Assert.Empty(player.Ask(Rpcs.LimitTimePackagePushNew, new()).Items);
        var lacking = new LimitTimePackagePushNewRequest { Type = 1, EquipId = 211001 };
        Assert.True(player.Ask(Rpcs.LimitTimePackagePushNew, lacking) is { IsShow: true, Items.Count: 1 });
        // An offer once made stays open, and is found without naming the missing thing again.
        Assert.Single(player.Ask(Rpcs.LimitTimePackagePushNew, new()).Items);
        player.Buy("pack_gear");
        Assert.Empty(player.Ask(Rpcs.LimitTimePackagePushNew, lacking).Items);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refused("pack_gear"));

        // Four days are enough for the second pack to run out, for the offer of gear to come back
        // and for another round of hero packs to begin.
        server.Clock.Pass(TimeSpan.FromDays(4));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refused(packs[1].ProductId));
        Assert.Single(player.Ask(Rpcs.LimitTimePackagePushNew, lacking).Items);
        Assert.NotEqual(guest.Id, player.Ask(Rpcs.ShowHeroPackage, new()).Id);
        // In the new round the product can be bought again, though it was sold out in the last
        // one.
        player.Buy(last.ProductId);

        // A hero whom a level has lent.
        const int Lent = 110005, Level = 300101;
        Assert.Empty(player.Ask(Rpcs.ShowHeroPacketForActorId, new() { ActorId = Lent }).PackagePushItems);
        player.Win(Level, withGuest: true);
        var friend = Assert.Single(player.Ask(Rpcs.ShowHeroPacketForActorId, new() { ActorId = Lent }).PackagePushItems);
        // The pack for the lent hero is now the only one in the general list, as the first was
        // bought and the second has run out.
        Assert.Equal(friend, Assert.Single(player.Ask(Rpcs.ShowPackagePush, new()).PackagePushItems));
        Assert.Contains(Lent, player.Buy(friend.ProductId).CommonRes.OwnedCardInfo.Select(hero => hero.ActorId));
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, Refused(friend.ProductId));

        // Looks at the order step alone: a product that is not on offer is turned down before any
        // receipt comes in.
        ErrorCode Refused(string product) => player.Refusal(Rpcs.CreatePurchaseOrder, new() { OrderUuid = "refused", ProductId = product, ToUserId = player.Profile.UserId });
    }

    [Fact]
    public void A_hero_joins_who_buys_as_many_diamonds_as_he_costs_and_they_are_kept()
    {
        Buy("diamonds_300");
        // One purchase is not enough to be shown the hero. Here the offer appears after the gift
        // for the first purchase is taken.
        Assert.Null(Offer());
        var first = _player.Ask(Rpcs.GetPlayerEvent, new()).PlayerEvent.First(gift => gift.Type == FirstPurchase);
        _player.Ask(Rpcs.GetPlayerEventReward, new() { Id = first.Id });
        var hero = new EventRewardRequest { EventId = Offer()!.Items[0].Id };
        // The offer is visible by now, but the 300 diamonds bought so far don't reach its price.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.EventReward, hero));

        int diamonds = Buy("diamonds_980");
        // What counts is the size of the packs, without the bonus of the first purchase.
        Assert.Equal(300 + 980, Offer()!.Items[0].TodayPurchaseValue);
        Assert.Single(_player.Ask(Rpcs.EventReward, hero).RewardRes.OwnedCardInfo);
        // Asking for a delivered order again just reads the balance, which shows that the hero
        // cost no diamonds.
        Assert.Equal(diamonds, Ask("diamonds_980").Diamond);
        Assert.Null(Offer());

        SyncEventContinueDay? Offer() => _player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero;

        // Uses the product's name as the id of the order too, so a test can buy a product here
        // once.
        int Buy(string product)
        {
            Order(product, product);
            Pay(product, product);
            return Ask(product).Diamond;
        }
    }

    [Fact]
    public void Nobody_is_offered_a_hero_for_diamonds_whom_they_have()
    {
        using var server = new TestServer(startLevel: 20);
        using var player = server.LogIn("player");
        player.Buy(Handful);
        // Taking this gift brings the offer to players who lack the hero, so without it the check
        // below would prove nothing.
        player.Ask(Rpcs.GetPlayerEventReward, new() { Id = player.Ask(Rpcs.GetPlayerEvent, new()).PlayerEvent.First(gift => gift.Type == FirstPurchase).Id });
        Assert.Null(player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero);
    }

    [Fact]
    public void Who_is_offered_a_hero_for_diamonds_and_then_draws_him_can_still_buy_enough_for_what_comes_along()
    {
        const int Pip = 110007, PipStone = 220007;
        // These packs add up to 960 diamonds. The Handful bought after the draws makes it 1020,
        // which is enough for the offer.
        foreach (var product in (string[])[Handful, "diamonds_300", "diamonds_300", "diamonds_300"])
            _player.Buy(product);
        _player.Ask(Rpcs.GetPlayerEventReward, new() { Id = _player.Ask(Rpcs.GetPlayerEvent, new()).PlayerEvent.First(gift => gift.Type == FirstPurchase).Id });
        Assert.NotNull(_player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero);
        LottoRPCType[] turns = [LottoRPCType.LottoRMBFree, LottoRPCType.LottoRMBTen, LottoRPCType.LottoRMBTen];
        // The draws have to bring Pip, or the rest of the test would not reach its case.
        Assert.Contains(Pip, turns.SelectMany(turn => _player.Ask(Rpcs.Lotto, new() { LottoRPCType = turn }).ShowNewCard).Select(static hero => hero.ActorId));
        // Owning the hero hides an offer not made yet, but one that was already made stays.
        Assert.NotNull(_player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero);

        _player.Buy(Handful);
        var offer = _player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero;
        var gains = _player.Ask(Rpcs.EventReward, new() { EventId = offer.Items[0].Id }).RewardRes;
        // As Pip is there already, at least 20 of his stones come in his place.
        Assert.Contains(gains.OwnedStuffInfo, static stack => stack is { ItemId: PipStone, Count: >= 20 });
        Assert.Null(_player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero);
    }

    [Fact]
    public void Who_has_bought_enough_for_a_hero_gets_him_though_the_gift_for_the_first_purchase_was_never_taken()
    {
        const int Pip = 110007;
        _player.Buy("diamonds_980");
        // With enough bought, the offer shows even though the gift was not taken.
        Assert.NotNull(_player.Ask(Rpcs.SyncEvent, new()).PurchaseGetHero);
        // After two weeks the reward nobody fetched arrives as a letter with the hero attached.
        _server.Clock.Pass(TimeSpan.FromDays(14));
        Assert.Contains(_player.Letters(NewDay.LetterText), static letter => letter.MailAttachment.MailAttachmentItem.Any(static gift => gift.ItemId == Pip));
    }

    private void Order(string id, string product) =>
        _player.Ask(Rpcs.CreatePurchaseOrder, new() { OrderUuid = id, ProductId = product, ToUserId = _player.Profile.UserId });

    /// <summary>
    /// Hands in the order's id as its receipt and tells whether the server accepts it. Nothing is
    /// credited before Ask.
    /// </summary>
    private bool Pay(string id, string product) => _player.Ask(Rpcs.ProductReceipt, new() { ReceiptData = id, ProductId = product }).CanConsume;

    /// <summary>
    /// Delivers and reports the named orders, or everything paid and outstanding if none is named.
    /// Delivered orders can be named again without being credited twice.
    /// </summary>
    private QueryProductResultResponse Ask(params string[] orders) => _player.Ask(Rpcs.QueryProductResult, new() { OrderId = { orders } });
}
