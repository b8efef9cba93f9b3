/*
 * Holds one event of any kind, so that different server records can stand in one list. A reader
 * checks isEventState first and then reads the record that belongs to that kind; the records can
 * be null, and several share a type, so the type alone doesn't tell the kind.
 */
namespace Client.Features;

/// <summary>An event in the row of all that are on. Its kind says which of the records it has.</summary>
public sealed class SArrayAllActivityData
{
    /// <summary>An <see cref="ActivityKind"/>.</summary>
    public int isEventState { get; set; }
    public int sortLine { get; set; }

    public PlayerEvent? playerEvent { get; set; }
    public SyncEventContinueDay? syncDayPurchase { get; set; }
    public SyncEventContinueDay? syncDayDiscount { get; set; }
    public SyncEventItem? syncTimeDiscount { get; set; }
    public SyncEventItem? syncItemExchange { get; set; }
    public SyncEventItem? syncAds { get; set; }
    public OperActivity? syncOperActivity { get; set; }
    public SyncWeekContinuePurchase? syncWeekContinuePurchase { get; set; }
    public SyncEventContinueDay? syncPurchaseGetHero { get; set; }
    public SyncDoubleEvent? syncDoubleEvent { get; set; }
    public SyncMonthPacketResponse? syncMonthPacketResponse { get; set; }
    public SyncFacebookShareActivityResponse? syncFacebookShareActivityResponse { get; set; }
    /// <summary>
    /// UIPaoMaDeng reads its messages from the entry whose kind is LuckyCat.
    /// </summary>
    public SyncEventItem? playerZhaoCaiMaoRequest { get; set; }
    public SyncWeekContinuePurchase? diamondConsume { get; set; }
    public SyncEventItem? syncItemExchange_remind { get; set; }
    public SyncEventItem? discountExchange { get; set; }
}
