/*
 * Decides whether an event shows a point, because something can be taken or wasn't looked at yet.
 * HasPoint checks one entry and GetIsEventPoint the whole row; both send player events to
 * GetLocalEventPoint and the others to GetSeverEventPoint, which choose a rule by type or kind.
 * The rules read the synchronised events, the player's heroes, passes and tasks, and counts that
 * scripts supply. IsOpened and two dictionaries remember what was opened, and broadcast Changed
 * when they are set.
 */
using static Client.Features.ActivityKind;
using static Protocol.PlayerEventType;

namespace Client.Features;

/// <summary>Which events have something to be taken.</summary>
public sealed partial class NDataActivityPackage
{
    /// <summary>The diamonds that must have been bought.</summary>
    private const int FewDiamonds = 60, ManyDiamonds = 300;

    private const int Operations = 1, OwnedHeroes = 2;
    private const int OpenedOften = 3;

    /// <summary>
    /// An id that is missing here counts as not opened yet, so a new event starts with its flag on.
    /// </summary>
    private readonly Dictionary<int, bool> m_DoubleEventFirstOpen = [];
    private readonly Dictionary<int, bool> m_OperActivityFirstOpen = [];

    /// <summary>1 once the login has loaded the events; the window counts on.</summary>
    public int IsOpened
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast(Changed);
        }
    }

    /// <summary>The rule that scripts know for the whole row. It can't name single activities, so their goals don't count.</summary>
    public bool GetIsEventPoint() => GetAllPlayerEvent().Exists(entry => entry.playerEvent is { } e
        ? GetLocalEventPoint(e.Type)
        : GetSeverEventPoint(entry.isEventState, (int?)entry.syncMonthPacketResponse?.Type ?? -1));

    /// <summary>Something can be taken in this event.</summary>
    public bool HasPoint(SArrayAllActivityData entry) => entry.playerEvent is { } e
        ? GetLocalEventPoint(e.Type) || e.Type == (int)FirstDays && GetLocalEventPointForType2()
        : GetSeverEventPoint(entry.isEventState, (int?)entry.syncMonthPacketResponse?.Type ?? entry.syncOperActivity?.Id ?? entry.syncDoubleEvent?.LevelType ?? -1);

    /// <summary>
    /// Accepted events are passed over before a rule runs, and one hit is enough. The rules for
    /// Heroes and Passes look at the whole group, not at e. FirstDays and FirstPurchase end in
    /// false here and have methods of their own below.
    /// </summary>
    public bool GetLocalEventPoint(int eventType) => GetPlayerEventListByType(eventType).Exists(e => !e.IsAccept && (PlayerEventType)eventType switch
    {
        OwnHero => NGlobal.MGame.CardInfoPackage.IsOwnedCard(TargetOf(e)),
        Heroes => HasHeroesGift(),
        Diamonds => e.Target >= FewDiamonds,
        MoreDiamonds => e.Target >= ManyDiamonds,
        Passes => HasPassGift(),
        VipLevel => IsOpened < OpenedOften,
        _ => false,
    });

    public bool GetLocalEventPointForType7() => GetPlayerEventListByType((int)FirstPurchase).Exists(static e => !e.IsAccept && e.IsVisible);

    /// <summary>
    /// Here the event's Target is compared as the number reached, and the goal comes from the
    /// table: 3 against 3 gives a point.
    /// </summary>
    public bool GetLocalEventPointForType2() => GetPlayerEventListByType((int)FirstDays).Exists(static e => !e.IsAccept && e.Target >= TargetOf(e));

    public bool GetLocalEventShowForType2() => false;

    /// <param name="id">Names the activity, the kind of pass or the kind of levels, where there can be several.</param>
    public bool GetSeverEventPoint(int eventState, int id) => (ActivityKind)eventState switch
    {
        DayPurchase => SyncEvents.DayPurchase?.Items.Any(static item => !item.IsBuy && item.TodayPurchaseValue >= item.GetReward.FirstOrDefault()?.StuffItemCount) ?? false,
        DayDiscount => HasDiscount(SyncEvents.DayDiscount),
        TimeDiscount => SyncEvents.TimeDiscount.FirstOrDefault()?.Items.Any(static item => item.BuyTime > item.UserBuyTime && !item.IsBuy) ?? false,
        ItemExchange => IshasEnoughCostItem(SyncEvents.ItemExchange),
        ActivityKind.OperActivity => HasGoalReward(id),
        WeekPurchase or Chat => IsReached(SyncEvents.WeekContinuePurchase),
        MonthPacket => SyncEvents.MonthPacket.Any(packet => (int)packet.Type == id && HasPacketGift(packet)),
        FacebookShare => SyncEvents.FacebookShare != null && IsSharedThisWeek && !IsGainThisWeek,
        DiamondConsume => IsReached(SyncEvents.DiamondConsume),
        MedalExchange => IshasEnoughCostItem(SyncEvents.MedalExchange),
        DoubleEvent => GetDoubleEventIsFirstOpen(id),
        DiscountExchange => IshasEnoughCostItem(SyncEvents.DiscountExchange),
        _ => false,
    };

    /// <summary>The first thing that is still there to be swapped can be paid.</summary>
    public bool IshasEnoughCostItem(IEnumerable<SyncEventItem> exchanges)
    {
        // Finds the first item with swaps left over all exchanges in their order; one with a limit
        // of 3 and 3 used is passed over. The first cost of that item decides. Nothing left, or no
        // cost, gives false.
        if (exchanges.SelectMany(static e => e.Items).FirstOrDefault(static item => item.BuyTime > item.UserBuyTime)?.CostReward.FirstOrDefault() is not { } cost)
            return false;

        return (LuaScriptMgr.Instance?.CallLuaFunction<int>("GetRewardItemCurrentCount", NRewardItemData.Of(cost)) ?? 0) >= cost.StuffItemCount;
    }

    public void SetDoubleEventIsFirstOpen(int key, bool isFirst) => SetFirstOpen(m_DoubleEventFirstOpen, key, isFirst);

    public bool GetDoubleEventIsFirstOpen(int key) => m_DoubleEventFirstOpen.GetValueOrDefault(key, true);

    public void SetOperActivityIsFirstOpen(int id, bool isFirst) => SetFirstOpen(m_OperActivityFirstOpen, id, isFirst);

    public bool GetOperActivityIsFirstOpen(int id) => m_OperActivityFirstOpen.GetValueOrDefault(id, true);

    private static void SetFirstOpen(Dictionary<int, bool> flags, int key, bool isFirst)
    {
        flags[key] = isFirst;
        NForestRoot.Broadcast(Changed);
    }

    /// <summary>
    /// An event that the table doesn't know gets a goal out of reach; 0 would count as reached at
    /// once.
    /// </summary>
    private static int TargetOf(PlayerEvent e) => NGlobal.SysEvent.GetItemById(e.EventId)?.Target ?? int.MaxValue;

    /// <summary>Some gift for heroes and draws can be taken, or the last one, which asks for all others.</summary>
    private bool HasHeroesGift()
    {
        var gifts = GetPlayerEventListByType((int)Heroes);
        int heroes = NGlobal.MGame.CardInfoPackage.GetOwnedCardCount();
        // Taken from the first of the draws that share a button, and 0 if there is none.
        int draws = MyOperTimes.FirstOrDefault();
        if (gifts.Exists(e => !e.IsAccept && (e.SubType == OwnedHeroes && heroes >= TargetOf(e) || e.SubType == Operations && draws >= TargetOf(e))))
            return true;

        var last = gifts.Find(static e => e.SubType == LastGift);
        // The last gift waits for enough accepted others: with a goal of 4, three give false and
        // four give true.
        return last is not { IsAccept: true } && gifts.Count(static e => e.SubType != LastGift && e.IsAccept) >= (last is null ? 0 : TargetOf(last));
    }

    private static bool HasPassGift()
    {
        var passes = NGlobal.MGame.ProductPackage;
        return Waits(ActivityType.WEEK_CARD) && passes.WeekCardInfoState() == NDataProductPackage.WeekCardRuns
            || Waits(ActivityType.MONTH_AWARDS) && passes.MonthlyLeftDay() > 0
            || Waits(ActivityType.LIFE_LONG_CARD) && passes.HasBoughtLifeCard();

        // Without task data nothing waits, so no pass gives a point.
        static bool Waits(ActivityType type) => NGlobal.MTask is { } tasks && !tasks.TaskIsGetAward(tasks.GetActivityIdByType(type));
    }

    /// <summary>A discount stands at the place of its day, and can be had from that day on.</summary>
    private static bool HasDiscount(SyncEventContinueDay? discount)
    {
        if (discount is null)
            return false;

        // Without scripts today is 0, and as days count from 1, no discount can be had.
        int today = LuaScriptMgr.Instance?.CallLuaFunction<int>("GetTodayIsFirstFewDays", discount.StartTime) ?? 0;
        // Index counts from 0 and DayIndex from 1. If today is 2, the items at places 0 and 1 with
        // days 1 and 2 count while they have buys left; day 3 has to wait.
        return discount.Items.Index().Any(item =>
            item.Item.DayIndex == item.Index + 1 && item.Item.DayIndex <= today && item.Item.MaxBuyCount > item.Item.CurrBuyCount && !item.Item.IsBuy);
    }

    /// <summary>
    /// Value is a threshold: a CurrentPurchase of 300 reaches an item of 300, but not one of 500. A
    /// missing event gives false.
    /// </summary>
    private static bool IsReached(SyncWeekContinuePurchase? purchase) =>
        purchase?.PurchaseItem.Any(item => !item.IsGet && item.Value <= purchase.CurrentPurchase) ?? false;

    /// <summary>A pack pays today, or its offer wasn't looked at yet. Of one that was bought since the login the scripts know more.</summary>
    private static bool HasPacketGift(SyncMonthPacketResponse packet)
    {
        var (products, id) = (NGlobal.MGame.ProductPackage, packet.ProductId);
        bool bought = products.GetProductIsRechargeed(id);
        int days = bought ? products.GetMonthPacketRemainDay(id) : packet.RemainDays;
        // With days left, the point stays until the product is accepted. With 0 days, only a pack
        // that wasn't bought and is still marked as first open gives one. IsGainToday rules out
        // both.
        return !packet.IsGainToday && (days >= 1 ? !products.GetProductIsAccept(id) : !bought && products.GetMonthPacketIsFirstOpen(id));
    }

    private bool HasGoalReward(int id)
    {
        // If an id occurs twice, the last activity counts; an unknown id gives false.
        if (syncOperActivitys.FindLast(activity => activity.Id == id) is not { } activity)
            return false;

        var goals = activity.GetAllActivityItemInfo();
        var open = goals.FindAll(static goal => !goal.IsGotReward);
        // CanBeTaken gets all goals, also those already paid, not just the open ones. News gives a
        // point until it is looked at, but only while a goal is open.
        return open.Exists(goal => goal.CanBeTaken(goals, activity.ItemIds)) || open.Count > 0 && activity.IsNews && GetOperActivityIsFirstOpen(id);
    }
}
