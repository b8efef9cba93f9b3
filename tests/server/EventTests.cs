/*
 * Plays the server's timed events through a logged-in client, on a server whose clock the tests
 * move by hand. Most checks follow one path: Wait lets days pass until an event shows up in a sync
 * answer, the player wins, buys or claims, and the totals or refusals that come back are compared.
 * Where play would take too long to reach a state, Change edits and saves the player inside the
 * server's world instead. xUnit builds a new instance for each case, so server, clock and player
 * are shared within one test but not between tests.
 */
using static Protocol.ActivityErrorCode;

namespace Server.Tests;

public sealed class EventTests : IDisposable
{
    /// <summary>
    /// Ids from the game's content. WinFive is a goal, claimed with GetOperActivityRewards;
    /// CheapDrinks, HalfPriceTicket and CoinFair are steps of events, as EventReward takes them.
    /// The gifts for first days further down use 201 and 202 too, but go through another request.
    /// </summary>
    private const int WinFive = 101, Drinks = 230002, CheapDrinks = 201, HalfPriceTicket = 202, CoinFair = 803, FirstLevel = 300101;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public EventTests() => _player = _server.LogIn("player");

    public void Dispose() => _server.Dispose();

    [Fact]
    public void On_every_day_something_is_on_and_the_next_event_is_announced()
    {
        // The day passes after each round, so the first look is at the starting day and the
        // sixteenth is fifteen days later.
        for (int day = 0; day < 16; day++, _server.Clock.Pass(TimeSpan.FromDays(1)))
        {
            var told = _player.Ask(Rpcs.SyncEvent, new());
            int now = (int)_server.Clock.GetUtcNow().ToUnixTimeSeconds();
            Assert.True(Assert.Single(told.Ads).EndTime > now);
            // Goals and the three lists always have a collection to read, while the last three
            // events are null on days they are off. OfType<int> drops those nulls and leaves plain
            // end times.
            var ends = Goals().Select(activity => activity.EndTime)
                .Concat(told.TimeDiscount.Concat(told.ItemExchange).Concat(told.MedalExchange).Select(e => e.EndTime))
                .Concat(new[] { told.DayDiscount?.EndTime, told.DiamondConsume?.CountDownTime, told.ZhaoCaiMao?.EndTime }.OfType<int>()).ToArray();
            // Assert.All passes on an empty collection, so this line is what proves that something
            // is on.
            Assert.NotEmpty(ends);
            Assert.All(ends, end => Assert.True(end > now));
        }
    }

    [Fact]
    public void A_goal_pays_once_it_is_reached_and_begins_anew_with_the_next_round()
    {
        Wait(() => Goals().Any(activity => activity.Items.Any(goal => goal.Id == WinFive)));
        // The goal is on offer but has no wins yet, so claiming it is refused as a bad request,
        // unlike the second claim below, which gets NOT_BUY_MORE.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.GetOperActivityRewards, new() { Id = WinFive }));
        for (int i = 0; i < 5; i++)
            _player.Win(FirstLevel);
        Assert.Equal(5, Goal().UserTarget);

        // PlayerInfo holds the player's totals after the payment, so this is all the gold owned
        // and not the reward alone.
        int gold = _player.Ask(Rpcs.GetOperActivityRewards, new() { Id = WinFive }).Data.PlayerInfo.Gold;
        Assert.Equal(ErrorCode.NOT_BUY_MORE, _player.Refusal(Rpcs.GetOperActivityRewards, new() { Id = WinFive }));
        Assert.True(gold >= 3000);

        // Eight days on, the same goal id has to be on offer again, since Goal() throws if it is
        // missing. Its five wins and its claim must both be forgotten.
        _server.Clock.Pass(TimeSpan.FromDays(8));
        Assert.Equal((0, false), (Goal().UserTarget, Goal().IsGetAward));
    }

    [Fact]
    public void While_some_events_are_on_levels_of_the_campaign_bring_more()
    {
        // With no exchange on, a win must bring no drop of a type above 0. This comes first
        // because the next Wait stops at the first day that does bring one.
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).ItemExchange.Count == 0);
        Assert.DoesNotContain(_player.Win(FirstLevel).DropItem, drop => drop.Type > 0);
        // The condition itself plays the level, so each look is a real win that adds to what the
        // player holds. That is why the counts below are compared between two later wins and not
        // with zero.
        Wait(() => _player.Win(FirstLevel).DropItem.Any(drop => drop.Type > 0));
        var (first, second) = (_player.Win(FirstLevel), _player.Win(FirstLevel));
        int item = second.DropItem.Single(drop => drop.Type > 0).ItemId;
        // If the first win leaves 4 of the item and the second drops 2, the second answer must
        // show 6. The sum covers every drop of that item, whatever its type.
        Assert.Equal(Held(first) + second.DropItem.Where(drop => drop.ItemId == item).Sum(drop => drop.Count), Held(second));

        int Held(LevelEndResponse end) => end.OwnedStuffInfo.Single(stack => stack.ItemId == item).Count;
    }

    [Fact]
    public void A_bargain_costs_its_price_is_there_from_its_day_on_and_only_so_often()
    {
        // Waiting until the event is off and then until it is on lands on its first day, wherever
        // in the round the clock started. The refusal of the half-price ticket depends on that,
        // because its day has not come yet.
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DayDiscount == null);
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DayDiscount != null);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.EventReward, new() { EventId = HalfPriceTicket }));

        var first = _player.Ask(Rpcs.EventReward, new() { EventId = CheapDrinks });
        Assert.Equal((1, false), (first.ContinueDayItems.CurrBuyCount, first.ContinueDayItems.IsBuy));
        Assert.Equal(Drinks, Assert.Single(first.RewardRes.OwnedStuffInfo).ItemId);
        // The first purchase is already counted, so four more make five. Together they cost 80
        // diamonds, 20 each, measured from the total after the first. The fifth sets IsBuy, and a
        // sixth is refused.
        var last = first;
        for (int i = 1; i < 5; i++)
            last = _player.Ask(Rpcs.EventReward, new() { EventId = CheapDrinks });
        Assert.Equal(first.RewardRes.PlayerInfo.Rmb - 80, last.RewardRes.PlayerInfo.Rmb);
        Assert.True(last.ContinueDayItems.IsBuy);
        Assert.Equal(ErrorCode.NOT_BUY_MORE, _player.Refusal(Rpcs.EventReward, new() { EventId = CheapDrinks }));
    }

    [Fact]
    public void Events_sell_things_for_less_than_the_shop()
    {
        var rules = new Rules(new(TestServer.Content));
        // Share is the part of the shop's price that a step asks, added up over its currencies. If
        // the shop sells 3 pieces for 45, one costs 15; a step giving 2 pieces for 20 then has a
        // share of 20 / 30, about 0.67. UsualPrice takes the cheapest offer and returns 0 where
        // the shop has none, so the filter on Usual keeps such steps out and prevents a division
        // by zero.
        var shares =
            from step in rules.Events.SelectMany(static e => e.Steps)
            where step.Price.Length > 0
            let gift = step.Gain.First()
            let prices = step.Price.Select(price => (price.Count, Usual: UsualPrice(gift.Id, price.Type) * gift.Count)).ToArray()
            where gift.Type == CommonAwardType.ITEM && prices.All(static price => price.Usual > 0)
            select (step.Id, Share: prices.Sum(static price => price.Count / price.Usual));
        Assert.All(shares, static offer => Assert.True(offer.Share < 1, $"step {offer.Id}"));
        // Keeps the check above from passing on an empty list, and shows that a known step gets
        // through the filters.
        Assert.Contains(shares, static offer => offer.Id == CoinFair);

        // Only some can buy on the page for VIPs.
        double UsualPrice(int item, CommonAwardType money) => rules.Shop.Where(offer => offer.Number("SHOP_ITEM_ID") == item
                && offer.Number("CURRENCY_TYPE") == (int)money && offer.Number("PAGE_TYPE") != (int)ShopPageType.VIP_SHOP)
            .Select(static offer => (double)offer.Number("CURRENCY_COUNT") / offer.Number("COUNT")).DefaultIfEmpty().Min();
    }

    [Fact]
    public void The_lucky_cat_gives_more_than_it_takes_draw_after_draw()
    {
        SyncEventItem? cat = null;
        Wait(() => (cat = _player.Ask(Rpcs.SyncEvent, new()).ZhaoCaiMao) != null);
        int diamonds = _player.Profile.Rmb;
        // Draws go in order: the second is refused while the first has not been made.
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.EventReward, new() { EventId = cat!.Items[1].Id }));
        foreach (var draw in cat.Items)
        {
            int now = _player.Ask(Rpcs.EventReward, new() { EventId = draw.Id }).RewardRes.PlayerInfo.Rmb;
            // The cost is taken and the prize added in one answer, so the difference is the net
            // gain. With a cost of 50 and an announced prize of 80 it must lie between 1 and 30,
            // both included.
            Assert.InRange(now - diamonds, 1, draw.GetReward[0].StuffItemCount - draw.CostReward[0].StuffItemCount);
            diamonds = now;
        }
    }

    [Fact]
    public void Gifts_for_first_days_wait_until_they_are_taken()
    {
        const int firstDay = 201, secondDay = 202;
        // In spite of its name, NONE_ACITIVTY_ERROR is the answer to a gift that was handed over.
        // Refusals arrive in the same Result field, not as an error of the request.
        Assert.Equal(NONE_ACITIVTY_ERROR, Take(firstDay));
        Assert.Equal(HAVE_COMPLETE_THIS_ACTIVITY, Take(firstDay));
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(secondDay));
        // Three days later the second day is past, yet its gift can still be taken.
        _server.Clock.Pass(TimeSpan.FromDays(3));
        Assert.Equal(NONE_ACITIVTY_ERROR, Take(secondDay));
        Assert.Equal(NOT_HAVE_THIS_ACTIVITY, Take(5));

        ActivityErrorCode Take(int gift) => _player.Ask(Rpcs.GetPlayerEventReward, new() { Id = gift }).Result;
    }

    [Fact]
    public void The_first_wish_of_a_day_is_free_and_the_well_knows_only_its_own_money()
    {
        int before = _player.Profile.Rmb;
        // The answer carries the diamonds left. The first wish leaves them as they were and the
        // second takes 10; after a day has passed the next is free again, so the total stays at
        // before - 10.
        Assert.Equal(before, Wish());
        Assert.Equal(before - 10, Wish());
        // The free wish counts as a use as well, hence 2.
        Assert.Equal(2, Assert.Single(_player.Ask(Rpcs.GetWishingWellInfo, new()).WishingWellInfo).UseCount);
        Assert.Equal(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.UseWishingWell, new() { Type = CommonAwardType.RMB }));
        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(before - 10, Wish());

        int Wish() => _player.Ask(Rpcs.UseWishingWell, new() { Type = CommonAwardType.GOLD }).PlayerInfo.Rmb;
    }

    [Theory]
    [InlineData(2, true), InlineData(3, false)]
    public void Only_what_was_spent_while_an_event_was_on_counts_for_it(int day, bool counts)
    {
        // Both cases get a letter; what differs is whether the stones are in it. If today is day
        // 20, the event began on day 13 and ran through day 15: 800 diamonds spent on day 15 (day
        // = 2) count, those of day 16 (day = 3) do not.
        const int spending = 6, stones = 220999;
        Change(player =>
        {
            // It went on for three days.
            long begun = player.Today.Day - 7;
            player.Events[spending] = new() { Begun = begun };
            player.DiamondsSpent.Add(begun + day, 800);
        });
        // The letter is looked for after a change of day, so the clock has to move on once the
        // past has been written.
        _server.Clock.Pass(TimeSpan.FromDays(1));
        var letter = Assert.Single(_player.Letters(NewDay.LetterText));
        Assert.Equal(counts, letter.MailAttachment.MailAttachmentItem.Any(static gift => gift.ItemId == stones));
    }

    [Fact]
    public void A_clock_that_is_put_back_over_midnight_begins_nothing_anew()
    {
        const int spent = 601;
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DiamondConsume == null);
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DiamondConsume != null);
        Change(static player => player.DiamondsSpent.Add(player.Today.Day, 100));
        _player.Ask(Rpcs.EventReward, new() { EventId = spent });
        // The second step undoes the first, so the clock ends where the claim was made. The claim
        // has to be remembered on the way back as well as on the return.
        foreach (int hours in new[] { -13, 13 })
        {
            _server.Clock.Pass(TimeSpan.FromHours(hours));
            Assert.Equal(ErrorCode.NOT_BUY_MORE, _player.Refusal(Rpcs.EventReward, new() { EventId = spent }));
        }
    }

    [Theory]
    [InlineData(-1), InlineData(1)]
    public void An_event_whose_days_are_changed_while_it_is_on_takes_nothing_away_and_pays_nothing_twice(int days)
    {
        const int spending = 6, little = 601, more = 602;
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DiamondConsume == null);
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DiamondConsume != null);
        // Moves to the second day and syncs there, so the server has seen the event running before
        // its beginning is shifted by a day in either direction.
        _server.Clock.Pass(TimeSpan.FromDays(1));
        _player.Ask(Rpcs.SyncEvent, new());
        Change(player =>
        {
            player.DiamondsSpent.Add(player.Today.Day, 300);
            player.Events[spending].Begun += days;
        });
        _player.Ask(Rpcs.EventReward, new() { EventId = little });
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // The step paid yesterday must stay paid although Begun was moved, and the 300 diamonds
        // spent yesterday must still be enough for the next step.
        Assert.Equal(ErrorCode.NOT_BUY_MORE, _player.Refusal(Rpcs.EventReward, new() { EventId = little }));
        _player.Ask(Rpcs.EventReward, new() { EventId = more });
    }

    [Fact]
    public void An_event_that_is_over_pays_for_a_purchase_that_was_still_to_be_delivered_and_for_sharing()
    {
        Wait(() => _player.Ask(Rpcs.SyncEvent, new()).DayPurchase != null);
        _player.Ask(Rpcs.NoticeServerDoFacebookShare, new());
        // The order comes first, and the receipt refers to it by the same "a". The result is not
        // queried afterwards, so the purchase is still undelivered when the days pass.
        _player.Ask(Rpcs.CreatePurchaseOrder, new() { OrderUuid = "a", ProductId = "diamonds_60", ToUserId = _player.Profile.UserId });
        _player.Ask(Rpcs.ProductReceipt, new() { ReceiptData = "a", ProductId = "diamonds_60" });
        _server.Clock.Pass(TimeSpan.FromDays(8));

        // Gold for the day's tasks and the week's purchases; diamonds for the day's, for sharing, and for a goal of the first week.
        Assert.Equal("2,10500;1,140;", _player.Ask(Rpcs.ShowMail, new()).StaticMailContent[^1].MailAttachment.Currency);
    }

    [Fact]
    public void Of_two_equal_heroes_in_a_letter_the_second_brings_stones()
    {
        const int letter = 99, garrick = 110005;
        // Removing the hero first makes the outcome certain: of the two in the gift, one is new
        // and the other a duplicate, which shows as a StoneValue above 0.
        Change(player =>
        {
            player.Heroes.RemoveAll(static hero => hero.Kind == garrick);
            player.Letters.Add(new() { Id = letter, Text = 42, Gifts = [new(CommonAwardType.ACTOR, garrick, 2)] });
        });
        var heroes = _player.Ask(Rpcs.AcceptMail, new() { Id = { letter } }).ShowNewCard;
        Assert.Equal([(garrick, false), (garrick, true)], heroes.Select(static hero => (hero.ActorId, hero.StoneValue > 0)));
    }

    private Google.Protobuf.Collections.RepeatedField<SyncOperActivity> Goals() => _player.Ask(Rpcs.SyncOperActivity, new()).Items;

    /// <summary>
    /// Asks the server anew on each call, so the progress is current. Single throws unless exactly
    /// one running activity holds the goal.
    /// </summary>
    private OperActivity Goal() => Goals().SelectMany(activity => activity.Items).Single(goal => goal.Id == WinFive);

    /// <summary>
    /// Finds, changes and saves the player within one Look, so later requests meet the changed
    /// state.
    /// </summary>
    private void Change(Action<Player> change) => _server.Look(world =>
    {
        var player = world.Players.Find(_player.Profile.UserId)!;
        change(player);
        world.Players.Save(player);
    });

    /// <summary>Lets days pass until it is so.</summary>
    private void Wait(Func<bool> so)
    {
        // The condition is looked at before a day passes, so the clock stands still if it holds
        // already. At most eight days pass; if the ninth look fails too, the assertion ends the
        // test.
        for (int day = 0; !so(); day++)
        {
            Assert.True(day < 8);
            _server.Clock.Pass(TimeSpan.FromDays(1));
        }
    }
}
