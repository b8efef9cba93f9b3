namespace Client.Features;

/// <summary>What the player can still get of a day's gift, whose row the value names: once as everybody, and once more by VIP level.</summary>
public sealed class NEventSignContentReward : NTreeLeaf
{
    private Double3 _first, _second;

    [Authored] public NEventSignReward m_normal { get; set; } = null!;
    [Authored] public NEventSignReward m_vip { get; set; } = null!;

    protected override void OnStart() => (_first, _second) = (m_normal.Node.LocalPosition, m_vip.Node.LocalPosition);

    protected override void TreeData(string? eventKey, object? data)
    {
        m_normal.Node.SetActive(false);
        m_vip.Node.SetActive(false);
        if (NGlobal.SysMonthRgister[data.AsInt() ?? 0] is not { } gift)
            return;

        bool comesTwice = gift.VipCount != 1 && NGlobal.MGame.Vip.VipLevel >= gift.VipLevel;
        bool isNew = gift.VipCount == 1 || NGlobal.MGame.SignInPackage.SignTimes == 0;
        if (isNew)
            Show(m_normal, gift, comesTwice ? _first : _second);
        if (comesTwice)
            Show(m_vip, gift, _second);
    }

    private static void Show(NEventSignReward reward, NSysMonthRegister gift, Double3 place)
    {
        reward.Node.LocalPosition = place;
        reward.Node.SetActive(true);
        reward.Event(gift.ID);
    }
}
