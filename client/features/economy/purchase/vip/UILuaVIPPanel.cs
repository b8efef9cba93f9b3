namespace Client.Features;

/// <summary>Diamonds for money, and what they make of a player.</summary>
public sealed class UILuaVIPPanel : NViewBase
{
    /// <summary>The day's gift wasn't taken yet.</summary>
    [Authored] public Node point { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_refreshVipPanel");
        NRequest.RequestVipPanel(() => Push("_vipGiftPacks"));
        ShowPoint();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        ShowPoint();
    }

    public void OpenWelfare() => NContainerLobby.Instance?.CallScript("OpenVipWelfarePanel");

    private void ShowPoint() => point.SetActive(NGlobal.MGame.RewardVipDaily != NGlobal.MGame.Vip.VipLevel);
}
