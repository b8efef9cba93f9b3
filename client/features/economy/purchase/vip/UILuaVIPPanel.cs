namespace Client.Features;

/// <summary>Diamonds for money, and what they make of a player.</summary>
public sealed class UILuaVIPPanel : NViewBase
{
    /// <summary>The player may be a VIP of another level now.</summary>
    private const string Refresh = "_refreshVipPanel";

    /// <summary>The day's gift wasn't taken yet.</summary>
    [Authored] public Node point { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push(Refresh);
        NRequest.RequestVipPanel(() => Push("_vipGiftPacks"));
        ShowPoint();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        ShowPoint();
    }

    public void OpenWelfare() => NContainerLobby.Instance?.CallScript("OpenVipWelfarePanel");

    protected override void Start() => TreeRoot?.AddListener(Refresh, (_, _) => ShowPoint());

    private void ShowPoint() => point.SetActive(NGlobal.MGame.RewardVipDaily != NGlobal.MGame.Vip.VipLevel);
}
