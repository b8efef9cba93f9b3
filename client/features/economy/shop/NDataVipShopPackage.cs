namespace Client.Features;

/// <summary>The shop for VIPs, when it is open to a player of a lower level for a while.</summary>
public sealed class NDataVipShopPackage : NDataPackage
{
    private const int AlwaysShown = 9;
    private const string Ends = "VipShopEnds";

    private int m_endSecs;

    /// <summary>The seconds that are left.</summary>
    public int endSecs
    {
        get => m_endSecs - NGlobal.MGame.ServerTime();
        set
        {
            m_endSecs = value > 0 ? NGlobal.MGame.ServerTime() + value : value;
            NGlobal.ManagerCountdown?.Watch(Ends, value > 0 ? m_endSecs : null, _ => Close());
        }
    }

    public bool isSyncShow
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_vipShopShow", value);
        }
    }

    /// <summary>The player hasn't been told yet that it is open.</summary>
    public bool IsNews { get; set; }

    /// <summary>The player was asked today.</summary>
    public bool isTodaySend { get; set; }

    public override void SetData(object? pData)
    {
        base.SetData(pData);
        if (pData is not SyncVipShop shop)
            return;

        isSyncShow = shop.IsShow;
        endSecs = shop.EndSecs;
        isSyncShow = isSyncShow && endSecs > 0;
        isTodaySend = shop.IsSendToday;
        IsSendVipMsg();
    }

    /// <summary>The time is over, whatever the player looks at just now.</summary>
    public void Close() => (endSecs, isSyncShow, IsNews) = (0, false, false);

    /// <summary>
    /// Asks once a day, as soon as the player has done enough, whether the shop opens for a while. It is always there for high VIPs.
    /// </summary>
    public void IsSendVipMsg()
    {
        var (game, settings) = (NGlobal.MGame, NGlobal.SysConfig);
        if (game.Vip.VipLevel >= AlwaysShown)
            isSyncShow = true;
        if (isSyncShow || isTodaySend)
            return;

        if (game.playerInfo.Level >= settings.GetIntConfigValue("vip_shop_lv_limit") && game.syncHeart.CostHearts >= settings.GetIntConfigValue("vip_shop_hearts_limit"))
            NRequest.RequestIsShowVipShop();
    }
}
