/*
 * Checks the rules for events on the client alone: their order, their red points, and when a goal
 * counts and pays. The constructor loads the tables, starts the packages afresh and gives the
 * player level 10, on which the test of the draws depends. The tests feed ActivityPackage or
 * BehaviorPackage as a server's message would, apply a change and read the result. The tests of
 * goals ask ActivityItemInfo directly and pass in the other goals or the wanted items.
 */
using static Protocol.ActivityType;

namespace Client.Tests;

/// <summary>The row of events and their red points, from what the server tells.</summary>
public sealed class EventTests
{
    private static NDataActivityPackage Events => NGlobal.MGame.ActivityPackage;

    public EventTests()
    {
        GameData.Load();
        _ = new Loop();
        NGlobal.MGame.InitDataPackage();
        NGlobal.MGame.playerInfo = new() { Level = 10 };
    }

    [Fact]
    public void Events_stand_by_their_lines_then_by_their_kinds_and_go_when_all_was_taken()
    {
        Events.SetSyncEvents(new()
        {
            DayDiscount = new() { SortedLine = 5 },
            DayPurchase = new() { SortedLine = 5 },
            Ads = { new SyncEventItem { SortedLine = 1 } },
            WeekContinuePurchase = new()
            {
                PurchaseItem = { new ContinuePurchaseItem { Id = 1, IsGet = true }, new ContinuePurchaseItem { Id = 2, Value = 60 } },
                CurrentPurchase = 60,
            },
        });
        Assert.Equal([8, 6, 2, 3], Events.GetAllPlayerEvent().Select(e => e.isEventState));
        // The second entry causes the point: it costs 60, 60 was spent, and it isn't taken yet.
        Assert.True(Events.GetIsEventPoint());

        // With this the last entry is taken, so the whole event leaves the row and its point goes
        // out.
        Events.ReplaceContinuePurchaseItem(2);
        Assert.Equal([6, 2, 3], Events.GetAllPlayerEvent().Select(e => e.isEventState));
        Assert.False(Events.GetIsEventPoint());
    }

    [Fact]
    public void What_was_taken_takes_its_place_in_the_first_list_that_has_it()
    {
        Events.SetSyncEvents(new()
        {
            TimeDiscount = { new SyncEventItem { Items = { new SyncEventItem0 { Id = 7, BuyTime = 1 } } } },
            ItemExchange = { new SyncEventItem { Items = { new SyncEventItem0 { Id = 7, BuyTime = 1 } } } },
        });
        Assert.True(Events.GetSeverEventPoint(4, -1));
        // The same id stands in two lists. Only the entry in TimeDiscount is replaced; the one in
        // ItemExchange keeps its state.
        Events.ReplaceSyncEventItem0(new() { Id = 7, BuyTime = 1, UserBuyTime = 1, IsBuy = true });
        Assert.False(Events.GetSeverEventPoint(4, -1));
        Assert.False(Events.SyncEvents.ItemExchange[0].Items[0].IsBuy);
    }

    [Fact]
    public void A_fund_has_no_entries_that_the_tables_do_not_know_yet()
    {
        // Id 1 has a row in the tables and 99 has none, so the second is dropped rather than kept
        // as an entry without data.
        Events.InitGrowingFunds([new() { Type = 1, CountDatas = { new GrowthFoundationCountData { Id = 1 }, new GrowthFoundationCountData { Id = 99 } } }]);
        Assert.Equal([1], Events.GrowthFoundsCountData.Select(static entry => entry.Id));
    }

    [Fact]
    public void The_point_of_a_draw_follows_its_free_turn_and_the_chests_of_its_score()
    {
        var draw = new OperLimitTimeActivityInfo
        {
            ClientUseParam = 2, LimitRank = 10, MyScore = 40, FreeLottoInfo = new() { CountDownToNextFree = 60 },
            StepRewardInfo = new() { SubInfo = { new ActivityStepRewardSubInfo { Step = 1, Target = 50 } } },
        };
        // The first draw is a copy that asks for level 11, one above the player's, while the
        // second asks for exactly 10. So the draw at index 0 is closed and the one at index 1 is
        // open.
        Events.SetSyncEvents(new() { OperLimitTimerActivity = new() { Info = { draw.With(one => one.LimitRank = 11), draw } } });
        Assert.False(Events.IsOpenOperLimitTimeActivity2());
        Events.HeroIndex = Events.SelectIndex = 1;
        Assert.True(Events.IsOpenOperLimitTimeActivity2());
        // No point yet: the score of 40 is below the chest's 50 and the free turn is a minute
        // away.
        Assert.False(Events.GetIsLimitTimePoint2(0));

        // A paid draw brings the score to 50, which reaches the chest. As it wasn't the free turn,
        // the empty FreeLottoInfo must not replace the running countdown, and nearly 60 seconds
        // remain.
        Events.TakeDrawn2(new() { Score = 50, FreeLottoInfo = new() }, free: false);
        Assert.InRange(Events.LeftTime2(1), 50, 60);
        Assert.True(Events.IsLimitTimePoint2);
        Events.SetIsGetReward2(1);
        Assert.False(Events.GetIsLimitTimePoint2(0));
        // Taking the chest is noted in the package's own data and leaves the message that was
        // passed in untouched.
        Assert.False(draw.StepRewardInfo.SubInfo[0].IsGetReward);
    }

    /// <summary>
    /// Most goals pay once the count reaches the target. A best rank pays when it is at or under
    /// the target, as 3 is under 10, but 0 isn't a rank and pays nothing. WEEK_CHECK doesn't pay at
    /// 6 of 5.
    /// </summary>
    [Theory]
    [InlineData(ANY_LEVEL_COUNT, 5, 5, true)]
    [InlineData(ANY_LEVEL_COUNT, 4, 5, false)]
    [InlineData(WEEK_CHECK, 6, 5, false)]
    [InlineData(COMPETITION_HISTORY_MAX_RANK, 0, 10, false)]
    [InlineData(COMPETITION_HISTORY_MAX_RANK, 3, 10, true)]
    public void Goals_pay_by_the_rule_of_their_kind(ActivityType type, int count, int target, bool pays) =>
        Assert.Equal(pays, new ActivityItemInfo { ActivityType = (int)type, CurrentCount = count, TargetCount = target }.CanGotReward());

    /// <summary>Goals run from 1000 to 2000, and scripts pass their numbers as they have them.</summary>
    [Theory]
    [InlineData(ANY_LEVEL_COUNT, 0, 7, 1500, 2)]
    [InlineData(ANY_LEVEL_COUNT, 0, 7, 2000, 0)]
    [InlineData(GODROAD_COMPLETED, 3, 7, 1500, 0)]
    [InlineData(GODROAD_COMPLETED, 3, 3, 1500, 2)]
    public void Goals_count_in_their_time_what_they_are_about(ActivityType type, int about, double doneWith, int now, int counted)
    {
        // The end itself is outside the goal's time, so nothing counts at 2000. A goal about 0
        // takes whatever was done, while a goal about 3 takes only 3, even when it arrives as the
        // double 3.0.
        NGlobal.MGame.syncHeart = new() { CurrentTime = now };
        var goal = new ActivityItemInfo { Id = 1, ActivityType = (int)type, GoldId = about, StartTime = 1000, EndTime = 2000 };
        NGlobal.MGame.BehaviorPackage.AddOrUpdateActivityInfo(goal);
        NGlobal.MGame.BehaviorPackage.UpdateBehavior((int)type, NIntent.With(("count", 2.0), ("goldId", doneWith)));
        Assert.Equal(counted, goal.CurrentCount);
    }

    [Fact]
    public void A_line_of_the_square_pays_when_all_of_it_is_done()
    {
        // A square of three by three, counted from 1, with 1, 4 and 7 done. The entries have no
        // ids, so their place in the list tells which field they are. The column 147 is full,
        // while 123 and 789 each have one field done.
        var goals = Enumerable.Range(1, 8).Select(place => new ActivityItemInfo { Type = 6, TargetCount = 1, CurrentCount = place is 1 or 4 or 7 ? 1 : 0 }).ToList();
        Assert.True(Line(ACTIVITY_COMPLETE_147));
        Assert.False(Line(ACTIVITY_COMPLETE_123));
        Assert.False(Line(ACTIVITY_COMPLETE_789));

        bool Line(ActivityType type) => new ActivityItemInfo { Type = 6, ActivityType = (int)type }.CanBeTaken(goals, "");
    }

    [Theory]
    [InlineData("211001,211002,211003", true)]
    [InlineData("211001,211002,211004", false)]
    [InlineData("211001,211002", false)]
    public void A_collection_of_three_things_or_more_pays_when_all_are_held(string wanted, bool pays)
    {
        NGlobal.MGame.StuffInfoPackage.SetData((from item in (int[])[211001, 211002, 211003] select new StuffInfo { Id = item, ItemId = item, Count = 1 }).ToList());
        // All wanted items must be in the bag, so the missing 211004 spoils the second row. The
        // third row names two items that are both held, but two are too few for a collection.
        Assert.Equal(pays, new ActivityItemInfo { Type = 10 }.CanBeTaken([], wanted));
    }
}
