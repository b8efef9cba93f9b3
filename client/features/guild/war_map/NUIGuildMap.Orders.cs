/*
 * Offers the orders for one fort. ShowButtons stores it in _chosen and in the package's
 * SelectPointId, then March, ShowFort and SpeedUp each carry out one order and close the ring.
 * HideButtons clears _chosen but leaves SelectPointId, so ShowFort can hide first and still know
 * its fort, whereas March has to use _chosen before hiding.
 */
namespace Client.Features;

/// <summary>The ring of buttons at the fort that was tapped.</summary>
public sealed partial class NUIGuildMap
{
    private static readonly Double3 FarAway = new(-500_000, -500_000, 0);

    /// <summary>From a fort's middle to the ring's.</summary>
    private const double RingHeight = 28;

    private NGuildFightFortItem? _chosen;

    [Authored] public Node march { get; set; } = null!;
    [Authored] public Node speedUp { get; set; } = null!;

    private GuildBusInfo? Me => Map.GetMyBus()?.GetBusInfo();

    public void ShowButtons(NGuildFightFortItem fort)
    {
        _chosen = fort;
        NGlobal.MGame.BattlePointPackage.SelectPointId = fort.FortId;
        // Without an army both are false. One resting at fort 3 gets no march button there, but
        // does at fort 4.
        bool marches = Me?.IsMoving() == true, isHere = !marches && Me?.GetFortId() == fort.FortId;
        march.SetActive(!marches && !isHere);
        speedUp.SetActive(marches);
        popButtonPanel.Get<NUIFortPopButtonAnimation>()?.ReSortButtons();
        popButtonPanel.Position = fort.Node.Position;
        // The raise is in the parent's frame and must follow the line above, which would overwrite
        // it.
        popButtonPanel.LocalPosition += new Double3(0, RingHeight, 0);

        bool isNext = !marches && Me is { } me && NGlobal.SysGuildRoadList.IsOnTheSameRoad(me.GetFortId(), fort.FortId);
        // Only a hint, as March sends the order without asking for a road.
        march.Get<Button>()?.NormalSprite = isNext ? "round_felt" : "round_off";
        if (isNext)
            SetFortMarchTimeLeft(NGlobal.SysGuildRoadList.GetRoadNormalMarchTime(Me!.GetFortId(), fort.FortId));
        else
            ShowOwnMarch();
    }

    public void HideButtons()
    {
        // Dragging the map shifts the hidden ring too, so the place is checked as well as _chosen,
        // and a ring that drifted is put back.
        if (_chosen is null && popButtonPanel.LocalPosition == FarAway)
            return;

        _chosen = null;
        popButtonPanel.LocalPosition = FarAway;
        ShowOwnMarch();
    }

    /// <summary>Whether there is a road, and whether the way is free, the server decides; it says why if not.</summary>
    public void March()
    {
        if (_chosen is { } fort && Map.GetMyBus() is { } bus)
            bus.MoveTo(fort);
        HideButtons();
    }

    public void ShowFort()
    {
        HideButtons();
        var forts = NGlobal.MGame.BattlePointPackage;
        bool isHome = forts.SelectPointId == forts.MyBornPoint || forts.SelectPointId == forts.EnemyBornPoint;
        NContainerGuildFight.Instance?.OverLayerView(isHome ? "UIGuildBornInfoPanel" : "UILuaGuildBattleFortInfo");
    }

    public void SpeedUp()
    {
        HideButtons();
        NContainerGuildFight.Instance?.OverLayerView("UIGuildSpeedUpPanel");
    }
}
