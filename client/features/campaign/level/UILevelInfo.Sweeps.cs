namespace Client.Features;

/// <summary>Sweeps: the server plays a level that was won before.</summary>
public sealed partial class UILevelInfo
{
    private const int NoPlaysLeft = 236;
    private const int Ten = 10;
    private const string OpensAtVip = "524";
    private const string NoSweepTickets = "2106";

    private static bool IsCounted => Kind.NoSweep != null;

    public void ClickMopUpOneTime() => Sweep(1, EVipType.Mopup);

    /// <summary>All that are left today.</summary>
    public void ClickMopUpThreeTimes() => Sweep(m_mopupCount, EVipType.TenMopup);

    public void ClickMopUpTenTimes() => Sweep(Ten, EVipType.TenMopup);

    private static void TellNoPlaysLeft() => Views.Say(Kind.Refusal() ?? NManagerLanguage.TextByKeyAndValue(NoPlaysLeft));

    private void Sweep(int times, EVipType needs)
    {
        // The server sweeps no more than the day has left, so nobody needs to buy hearts for more.
        int possible = Math.Min(times, m_mopupCount);
        if (Game.VipFunction(needs) is not { UnLock: true })
            Views.Tip(OpensAtVip, NGlobal.VipFunctionList.VipFunctionUnLock((int)needs));
        else if (possible <= 0)
            TellNoPlaysLeft();
        else if ((TreeRoot?.Value("_sdCount").AsInt() ?? 0) < possible)
            Views.Tip(NoSweepTickets, possible);
        else if (Game.syncHeart.Heart < possible * HeartCount)
            Lobby?.OnBuyNoHeart();
        else
            NRequest.LevelMopUp(m_levelID, times, null);
    }
}
