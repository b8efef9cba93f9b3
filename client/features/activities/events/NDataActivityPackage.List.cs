/*
 * Builds the list of events that the window shows, each wrapped in an entry with its kind, its
 * line and mostly the event itself. GetAllPlayerEvent joins OfPlayer, which picks from the
 * player's own events, with OfServer, which goes through what the server has synchronised, and
 * sorts both together. The point checks read kind and event back from these entries, so a new kind
 * needs its matching field filled here and a rule there. Entries are built anew on each call.
 */
using static Client.Features.ActivityKind;
using static Protocol.PlayerEventType;

namespace Client.Features;

/// <summary>The row of all events.</summary>
public sealed partial class NDataActivityPackage
{
    /// <summary>
    /// Puts the chat entry behind all lines below 9999, as it has no event that could bring a line.
    /// </summary>
    private const int ChatLine = 9999;
    private const int LastGift = 3, LaterLastGift = 4;

    /// <summary>All that is on, as the window shows it.</summary>
    public List<SArrayAllActivityData> GetAllPlayerEvent()
    {
        // Sorts the list itself, not a copy. OrderBy is stable, so player events on the same line
        // keep this order.
        PlayerEvents.Sort(static (a, b) => (a.EventId, a.Id).CompareTo((b.EventId, b.Id)));
        return [.. OfPlayer().Concat(OfServer()).OrderBy(entry => entry.sortLine).ThenBy(entry => entry.isEventState)];
    }

    private IEnumerable<SArrayAllActivityData> OfPlayer()
    {
        foreach (var e in PlayerEvents)
        {
            // For types with several steps, the step with the named SubType stands for the whole
            // type, but the first event of the type is shown and gives the line. A VIP event with
            // a target of 5 appears from VIP 5 on. Types that aren't named here are left out.
            var shown = (PlayerEventType)e.Type switch
            {
                Passes or Plain => e,
                VipLevel when NGlobal.MGame.Vip.VipLevel >= e.Target => e,
                MoreDiamonds or Diamonds or FirstDays or OwnHero when e.SubType == 1 => GetPlayerEventListByType(e.Type)[0],
                Heroes when e.SubType is LastGift or LaterLastGift => GetPlayerEventListByType(e.Type)[0],
                _ => null,
            };
            if (shown != null)
                yield return Entry(ActivityKind.PlayerEvent, shown.SortedLine, entry => entry.playerEvent = shown);
        }
    }

    private IEnumerable<SArrayAllActivityData> OfServer()
    {
        var told = SyncEvents;
        if (told.WeekContinuePurchase is { } week && IsOpen(week))
            yield return Entry(WeekPurchase, week.SortedLine, entry => entry.syncWeekContinuePurchase = week);
        if (told.DiamondConsume is { } spent && IsOpen(spent))
            yield return Entry(DiamondConsume, spent.SortedLine, entry => entry.diamondConsume = spent);
        foreach (var e in told.DoubleEvents)
            yield return Entry(DoubleEvent, e.SortedLine, entry => entry.syncDoubleEvent = e);
        foreach (var e in syncOperActivitys)
            yield return Entry(ActivityKind.OperActivity, e.SortedLine, entry => entry.syncOperActivity = e);
        // Sharing needs the service, so the entry stays out until that is initialized.
        if (told.FacebookShare is { } share && NFacebook.Service.IsInitialized)
            yield return Entry(FacebookShare, share.SortedLine, entry => entry.syncFacebookShareActivityResponse = share);
        foreach (var e in told.MonthPacket)
            yield return Entry(MonthPacket, e.SortedLine, entry => entry.syncMonthPacketResponse = e);
        foreach (var e in told.ItemExchange)
            yield return Entry(ItemExchange, e.SortedLine, entry => entry.syncItemExchange = e);
        if (NGlobal.SysConfig.GetBoolValue("is_open_chatEvent"))
            yield return Entry(Chat, ChatLine, static _ => { });
        if (told.DayPurchase is { } purchase)
            yield return Entry(DayPurchase, purchase.SortedLine, entry => entry.syncDayPurchase = purchase);
        if (told.DayDiscount is { } discount)
            yield return Entry(DayDiscount, discount.SortedLine, entry => entry.syncDayDiscount = discount);
        foreach (var e in told.TimeDiscount)
            yield return Entry(TimeDiscount, e.SortedLine, entry => entry.syncTimeDiscount = e);
        foreach (var e in told.Ads)
            yield return Entry(Advert, e.SortedLine, entry => entry.syncAds = e);
        if (told.ZhaoCaiMao is { } cat)
            yield return Entry(LuckyCat, cat.SortedLine, entry => entry.playerZhaoCaiMaoRequest = cat);
        foreach (var e in told.MedalExchange)
            yield return Entry(MedalExchange, e.SortedLine, entry => entry.syncItemExchange_remind = e);
        foreach (var e in told.DiscountExchange)
            yield return Entry(DiscountExchange, e.SortedLine, entry => entry.discountExchange = e);
    }

    /// <summary>
    /// False once each item is taken, and also for an empty list, which keeps the entry out of the
    /// row. Spent diamonds are checked with it too.
    /// </summary>
    private static bool IsOpen(SyncWeekContinuePurchase purchase) => purchase.PurchaseItem.Any(item => !item.IsGet);

    private static SArrayAllActivityData Entry(ActivityKind kind, int line, Action<SArrayAllActivityData> fill)
    {
        var entry = new SArrayAllActivityData { isEventState = (int)kind, sortLine = line };
        fill(entry);
        return entry;
    }
}
