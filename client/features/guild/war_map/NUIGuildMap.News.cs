/*
 * Keeps the map in step with the war. OpenPanel rebuilds forts and armies and centres the view,
 * while the listeners that Start registers bring later events onto the map. Moves, speed-ups and
 * arrivals meet in ShowMove, which looks the position up in the player package rather than drawing
 * what the event carries. When the player's own march may have changed, RenewOrders refreshes the
 * open ring, or just the countdown if _chosen is empty.
 */
namespace Client.Features;

/// <summary>Shows on the map what happens in the war.</summary>
public sealed partial class NUIGuildMap
{
    private GuildBusLight Lights => field ??= Node.GetBelow<GuildBusLight>()!;

    /// <summary>At the button of the chat, where others also ask for help.</summary>
    [Authored] public Node chatPoint { get; set; } = null!;

    private static NDataManagerChatPackage Chat => NGlobal.MGame.ManagerChatPackage;

    private static NDataFightPlayerPackage Players => NGlobal.MGame.FightPlayerPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        HideButtons();
        Map.SetAllFortClientInfo();
        Map.RefreshAllBusInfo(ShowOwnMarch);
        // Without a position of the player's own, the view starts at the guild's home fort.
        Map.CenterFortPosition(Players.GetMyPlayerPosition() is { } me ? me.PointId : NGlobal.MGame.BattlePointPackage.MyBornPoint);
    }

    protected override void Start()
    {
        base.Start();
        Hear("_guildBattlePlayerMove", data => ShowMove(((GuildBattleEventMove)data).UserInfo));
        Hear("_guildBattlePlayerSpeedUp", data => ShowMove(((GuildBattlePlayerPosition)data).UserInfo));
        Hear("_guildbBattlePlayerInpoint", data => ShowMove(((GuildBattlePlayerPosition)data).UserInfo));
        Hear("_guildBattleNewPlayerEnter", data => Map.CreateBusItem((GuildBattlePlayerPosition)data, null));
        Hear("_guildBattlePointChange", data => ShowFort((int)data));
        Hear("_guildBattleFight", data => ShowClash(((GuildBattleEventFight)data).PointId));
        Hear("_guildBattleReEnterAppliction", _ =>
        {
            Map.SetAllFortClientInfo();
            Map.RefreshAllBusInfo(RenewOrders);
        });
        Chat.Changed += ShowTalk;
        // Changed reports only later changes, so the present state is shown once by hand.
        ShowTalk();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // Left subscribed, the chat package would hold on to this panel and call ShowTalk after
        // its end.
        Chat.Changed -= ShowTalk;
    }

    private void ShowTalk() => chatPoint.SetActive(Chat.IsSpokenTo);

    /// <summary>
    /// The casts in Start run when an event arrives, so a payload of another type throws then, not
    /// at registration.
    /// </summary>
    private void Hear(string key, Action<object> show) => forestTree?.AddListener(key, (_, data) => show(data!));

    private void ShowMove(UniqueUserInfo? user)
    {
        if (user is null || Players.GetPosition(user) is not { } position)
            return;

        // Goes before RenewOrders, which reads the player's army back from the map.
        Map.ShowPosition(position);
        if (user.UserId == NGlobal.MGame.UserID)
            RenewOrders();
    }

    /// <summary>The ring at a fort stays open whatever happens meanwhile, and offers what can be done now.</summary>
    private void RenewOrders()
    {
        if (_chosen is { } fort)
            ShowButtons(fort);
        else
            ShowOwnMarch();
    }

    /// <summary>Swords cross where the own guild can see it.</summary>
    private void ShowClash(int id)
    {
        if (Map.GetFortItemById(id) is { } fort && Lights.CanSee(fort.Node.LocalPosition))
            fort.Clash();
    }

    private void ShowFort(int id)
    {
        if (Map.GetFortItemById(id) is { } fort && NGlobal.MGame.BattlePointPackage.GetPointInfoById(id) is { } point)
            fort.SetFortInfoSever(point);
    }

    /// <summary>While the player marches, the time until the arrival is shown.</summary>
    private void ShowOwnMarch()
    {
        // The end time is in milliseconds, the label wants whole seconds: 90,500 becomes 90.
        if (Map.GetMyBus()?.GetBusInfo() is { } me && me.IsMoving())
            SetBusTimeLeft(me.GetEndTime() / 1000);
        else
            busTimeLeftScript.Node.SetActive(false);
    }
}
