namespace Client.Features;

/// <summary>Sweeps: the server plays a level that was won before.</summary>
public sealed partial class UILevelInfo
{
    private const int NoPlaysLeft = 236;
    private const int Ten = 10;
    private const string OpensAtVip = "524";
    private const int NoSweepTickets = 2106;

    private static bool IsCounted => Kind.NoSweep != null;

    private bool HasPlays => m_mopupCount > 0;

    public void ClickMopUpOneTime() =>
        Sweep(1, EVipType.Mopup, !IsCounted && !Kind.SellsPlays || HasPlays);

    /// <summary>All that are left today.</summary>
    public void ClickMopUpThreeTimes() => Sweep(m_mopupCount, EVipType.TenMopup, HasPlays);

    public void ClickMopUpTenTimes() => Sweep(Ten, EVipType.TenMopup, true);

    private void Sweep(int times, EVipType needs, bool hasPlays)
    {
        if (Game.VipFunction(needs) is not { UnLock: true })
            Views.Tip(OpensAtVip, NGlobal.VipFunctionList.VipFunctionUnLock((int)needs));
        else if ((TreeRoot?.Value("_sdCount").AsInt() ?? 0) < times)
            Views.Tip(NoSweepTickets);
        else if (Game.syncHeart.Heart < times * HeartCount)
            Lobby?.OnBuyNoHeart();
        else if (!hasPlays)
            Views.Tip(NoPlaysLeft);
        else
            NRequest.LevelMopUp(m_levelID, times, null);
    }
}
