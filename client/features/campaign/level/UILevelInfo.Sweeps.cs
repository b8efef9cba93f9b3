namespace Client.Features;

/// <summary>Sweeps: the server plays a level that was won before.</summary>
public sealed partial class UILevelInfo
{
    private const int NoPlaysLeft = 236;
    private const int Ten = 10;
    private const string OpensAtVip = "524";
    private const string NoSweepTickets = "2106";

    /// <summary>Of ordinary levels and nightmares the server knows whether the day has any left.</summary>
    public void ClickMopUpOneTime() => Sweep(1, EVipType.Mopup, IsCounted || Kind.SellsPlays);

    /// <summary>All that are left today, not just three.</summary>
    public void ClickMopUpThreeTimes() => Sweep(m_mopupCount, EVipType.TenMopup, needsPlays: true);

    /// <summary>For layouts with a button for it: ten, or what the server finds left of the day.</summary>
    public void ClickMopUpTenTimes() => Sweep(Ten, EVipType.TenMopup, needsPlays: false);

    private void Sweep(int times, EVipType needs, bool needsPlays)
    {
        if (Game.VipFunction(needs) is not { UnLock: true })
            Views.Tip(OpensAtVip, NGlobal.VipFunctionList.VipFunctionUnLock((int)needs));
        else if ((TreeRoot?.Value("_sdCount").AsInt() ?? 0) < times)
            Views.Tip(NoSweepTickets);
        else if (Game.syncHeart.Heart < times * HeartCount)
            Lobby?.OnBuyNoHeart();
        else if (needsPlays && m_mopupCount <= 0)
            Views.Tip(NoPlaysLeft);
        else
            NRequest.LevelMopUp(m_levelID, times, null);
    }
}
