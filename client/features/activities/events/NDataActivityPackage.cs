namespace Client.Features;

/// <summary>The events of the activity window.</summary>
public sealed partial class NDataActivityPackage : NDataPackage
{
    private const int DoubleRewards = 5;

    private List<OperActivity> syncOperActivitys = [];

    /// <summary>What the server last told of purchases, discounts, exchanges and the like.</summary>
    public SyncEventResponse SyncEvents { get; private set; } = new();

    /// <summary>The login has loaded the events.</summary>
    public bool IsOpened { get; set; }
    public bool IsTodayFinish { get; set; }

    public bool IsAddUpPurchaseIsShow
    {
        get;
        private set
        {
            field = value;
            NForestRoot.Broadcast("_addUpPurchaseIsShow", value);
        }
    }

    public IReadOnlyList<SyncEventItem> CommomNoticeData => SyncEvents.LobbyNotice;

    public static int ComparePlayerEvent(PlayerEvent a, PlayerEvent b)
    {
        int order = Line(a).CompareTo(Line(b));
        return order != 0 ? order : a.Id.CompareTo(b.Id);

        static int Line(PlayerEvent playerEvent) => NGlobal.SysEvent.GetItemById(playerEvent.EventId)?.Sort_Line ?? int.MaxValue;
    }

    public override void RequestData() => NRequest.ActivityEventRequest(() => { });

    public List<PlayerEvent> GetPlayerEventListByType(int type) =>
        [.. (m_pData as List<PlayerEvent> ?? []).Where(e => e.Type == type).OrderBy(e => e.SubType).ThenBy(e => e.Id)];

    /// <summary>Replaces all that was told before, also the operation activities, which follow by themselves.</summary>
    public void SetSyncEvents(SyncEventResponse response)
    {
        SyncEvents = response;
        syncOperActivitys = [];
        IsAddUpPurchaseIsShow = response.PurchaseGetHero != null;
        NForestRoot.Broadcast("_RefreshLobbyMapActivity");
    }

    public void SetOperActivity(List<OperActivity> activities)
    {
        if (activities.Count > 0)
            syncOperActivitys = activities;
    }

    /// <summary>How many times the rewards of a kind of levels count at present; 0 for as ever.</summary>
    /// <param name="levelType">A <see cref="MultiplyingPowerType"/>.</param>
    public int GetDoubleValueByLevelType(int levelType) =>
        SyncEvents.DoubleEvents.LastOrDefault(e => e.LevelType == levelType && e.CountDownTime > 0)?.MultipleNum ?? 0;

    /// <summary>Some battles are worth more at present.</summary>
    public bool RefInActivity() => syncOperActivitys.Find(activity => activity.Type == DoubleRewards)?.IsInActivity() ?? false;
}
