namespace Client.Features;

/// <summary>The events of the activity window.</summary>
public sealed partial class NDataActivityPackage : NDataPackage
{
    private const int DoubleRewards = 5;

    /// <summary>Told when events were taken, changed or loaded.</summary>
    private const string Changed = "_eventPoint";

    /// <summary>When the rewards of each kind of levels count as ever again. Known until other ends are told.</summary>
    private readonly Dictionary<int, int> lastCdTimes = [];

    private List<OperActivity> syncOperActivitys = [];

    /// <summary>What the server last told of purchases, discounts, exchanges and the like.</summary>
    public SyncEventResponse SyncEvents { get; private set; } = new();

    public bool IsTodayFinish { get; set; }

    /// <summary>The first purchase still brings a gift.</summary>
    public bool IsFirstPurchaseIsShow
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_firstPurchaseIsShow", value);
        }
    }

    /// <summary>Buyers of diamonds may still get a hero whom they don't have.</summary>
    public bool IsAddUpPurchaseIsShow
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_addUpPurchaseIsShow", value);
        }
    }

    private List<PlayerEvent> PlayerEvents => m_pData as List<PlayerEvent> ?? [];

    public static int ComparePlayerEvent(PlayerEvent a, PlayerEvent b)
    {
        int order = Line(a).CompareTo(Line(b));
        return order != 0 ? order : a.Id.CompareTo(b.Id);

        static int Line(PlayerEvent playerEvent) => NGlobal.SysEvent.GetItemById(playerEvent.EventId)?.Sort_Line ?? int.MaxValue;
    }

    public override void RequestData() => NRequest.ActivityEventRequest(() => { });

    public override void SetData(object? pData)
    {
        base.SetData(pData);
        IsFirstPurchaseIsShow = GetLocalEventPointForType7();
        NForestRoot.Broadcast(Changed);
    }

    /// <summary>All of a type are one event.</summary>
    public List<PlayerEvent> GetPlayerEventListByType(int type) =>
        [.. PlayerEvents.Where(e => e.Type == type).OrderBy(e => e.SubType).ThenBy(e => e.Id)];

    public List<PlayerEvent> GetPlayerEventByType(int type) => GetPlayerEventListByType(type);

    public List<SyncEventContinueDay0> GetSyncEventContinueDay0(SyncEventContinueDay days) =>
        [.. days.Items.OrderBy(item => item.DayIndex).ThenBy(item => item.Id)];

    public List<ContinuePurchaseItem> GetSyncWeekContinuePurchaseItem(SyncWeekContinuePurchase purchase) =>
        [.. purchase.PurchaseItem.OrderBy(item => item.Value).ThenBy(item => item.Id)];

    public List<SyncEventItem0> GetSyncEventItem0(SyncEventItem things) => [.. things.Items];

    public SyncEventContinueDay? GetAddUpPurchaseGetHero() => SyncEvents.PurchaseGetHero;

    /// <summary>Replaces all that was told before, also the operation activities, which follow by themselves.</summary>
    public void SetSyncEvents(SyncEventResponse response)
    {
        SyncEvents = response;
        CommomNoticeData = [.. response.LobbyNotice];
        syncOperActivitys = [];
        TakeDoubleEvents(response.DoubleEvents);
        TakeLimitTimeDraws(response.OperLimitTimerActivity);
        IsAddUpPurchaseIsShow = response.PurchaseGetHero != null;
        NForestRoot.Broadcast("_RefreshLobbyMapActivity");
    }

    /// <summary>The event that offers a hero to buyers of diamonds is over for those who have that one, so the server is asked again.</summary>
    public void HeroJoined()
    {
        if (IsAddUpPurchaseIsShow)
            NManagerNet.Instance.LookAgain(static () => NRequest.RequestSyncEvent(static () => { }));
    }

    public void SetOperActivity(List<OperActivity> activities)
    {
        if (activities.Count > 0)
            syncOperActivitys = activities;
    }

    /// <summary>How many times the rewards of a kind of levels count at present; 0 for as ever.</summary>
    /// <param name="levelType">A <see cref="MultiplyingPowerType"/>.</param>
    public int GetDoubleValueByLevelType(int levelType) =>
        WaitCountDownTimeIsOver(levelType) ? SyncEvents.DoubleEvents.LastOrDefault(e => e.LevelType == levelType)?.MultipleNum ?? 0 : 0;

    /// <summary>The same for the battle that the player has chosen.</summary>
    public int DoubleValueOfBattle() => NGlobal.MGame.SelectLevelType switch
    {
        LevelType.ELTypePractice => GetDoubleValueByLevelType((int)NGlobal.MGame.SelectPowerType),
        LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare => GetDoubleValueByLevelType((int)MultiplyingPowerType.MPT_PVE),
        _ => 0,
    };

    /// <summary>Seconds until the rewards of a kind of levels count as ever.</summary>
    public int LeftTimer(int levelType) => Math.Max(0, lastCdTimes.GetValueOrDefault(levelType) - NGlobal.MGame.ServerTime());

    /// <summary>The end of that is known.</summary>
    public bool WaitCountDownTimeIsOver(int levelType) => lastCdTimes.ContainsKey(levelType);

    /// <summary>Some battles are worth more at present.</summary>
    public bool RefInActivity() => syncOperActivitys.Find(activity => activity.Type == DoubleRewards)?.IsInActivity() ?? false;

    private void TakeDoubleEvents(IList<SyncDoubleEvent> events)
    {
        if (events.Count == 0)
            return;

        lastCdTimes.Clear();
        foreach (var e in events.Where(static e => e.CountDownTime > 0))
            lastCdTimes[e.LevelType] = e.CountDownTime;
    }
}
