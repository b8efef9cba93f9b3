namespace Client.Features;

/// <summary>Replies to rewards tell only what has changed in the events. This puts it in its place.</summary>
public sealed partial class NDataActivityPackage
{
    /// <summary>The event whose month pass is about to be bought.</summary>
    public PlayerEvent? MonthPlayerEvent { get; set; }

    public void ReplaceSyncEventContinueDay0(SyncEventContinueDay0 item) =>
        Replace(new[] { SyncEvents.DayDiscount, SyncEvents.DayPurchase }.Select(days => days?.Items), item, static item => item.Id);

    public void ReplaceSyncEventItem0(SyncEventItem0 item) =>
        Replace(SyncEvents.TimeDiscount.Concat(SyncEvents.ItemExchange).Concat(SyncEvents.MedalExchange).Concat(SyncEvents.DiscountExchange)
            .Append(SyncEvents.ZhaoCaiMao).Select(things => things?.Items), item, static item => item.Id);

    public void RevisesyncItemExchangeRemindValue(byte[] bytes, int length) =>
        Replace(SyncEvents.MedalExchange.Select(things => things.Items), Wire.Decode<SyncEventItem0>(bytes), static item => item.Id);

    public void ReplaceSyncPurchaseOneTime(PurchaseOneTime purchase) => SyncEvents.DayPurchase?.PurchaseOneTime = purchase;

    public void ReplaceContinuePurchaseItem(int id) => Take(SyncEvents.WeekContinuePurchase, id);

    public void ReplaceDiamondConsumeItem(int id) => Take(SyncEvents.DiamondConsume, id);

    public void CountSpentDiamonds(int diamonds)
    {
        if (SyncEvents.DiamondConsume is not { } spending)
            return;

        spending.CurrentPurchase += diamonds;
        NForestRoot.Broadcast(Changed);
    }

    /// <summary>An event that isn't visible any more goes. With the last one, the panel of events does too.</summary>
    public void ReplacePlayerEventInfo(PlayerEvent info)
    {
        if (m_pData is not List<PlayerEvent> events)
        {
            Log.Warning("ReplacePlayerEventInfo m_pData is null!");
            return;
        }

        int place = events.FindIndex(e => e.Id == info.Id);
        if (info.IsVisible)
        {
            if (place >= 0)
                events[place] = info;
            else
                events.Add(info);
        }
        else if (place >= 0)
        {
            events.RemoveAt(place);
        }

        if (events.Count == 0)
            Views.Back();
        NForestRoot.Broadcast(Changed);
    }

    /// <summary>The month pass was bought, so its event goes.</summary>
    public void RefreshMonthCardActivity()
    {
        if (MonthPlayerEvent is { } bought)
            ReplacePlayerEventInfo(bought.With(e => e.IsVisible = false));
    }

    private static void Take(SyncWeekContinuePurchase? purchase, int id)
    {
        if (purchase?.PurchaseItem.FirstOrDefault(item => item.Id == id) is not { } taken)
            return;

        taken.IsGet = true;
        NForestRoot.Broadcast(Changed);
    }

    /// <summary>The first of that id is replaced.</summary>
    private static void Replace<T>(IEnumerable<IList<T>?> lists, T item, Func<T, int> idOf)
    {
        foreach (var list in lists.OfType<IList<T>>())
        {
            for (int i = 0; i < list.Count; i++)
            {
                if (idOf(list[i]) != idOf(item))
                    continue;

                list[i] = item;
                NForestRoot.Broadcast(Changed);
                return;
            }
        }
    }
}
