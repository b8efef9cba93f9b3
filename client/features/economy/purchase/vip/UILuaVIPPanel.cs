namespace Client.Features;

/// <summary>Diamonds for money, and what they make of a player.</summary>
public sealed class UILuaVIPPanel : NViewBase
{
    /// <summary>The player may be a VIP of another level now.</summary>
    private const string Refresh = "_refreshVipPanel";

    /// <summary>The gifts of the levels are known, or one was taken.</summary>
    private const string Gifts = "_vipGiftPacks";

    /// <summary>The day's gift wasn't taken yet.</summary>
    [Authored] public Node point { get; set; } = null!;

    /// <summary>A level that the player has reached still has its gift.</summary>
    [Authored] public Node waiting { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push(Refresh);
        NRequest.RequestVipPanel(() => Push(Gifts));
        ShowPoint();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        ShowPoint();
    }

    public void OpenWelfare() => NContainerLobby.Instance?.CallScript("OpenVipWelfarePanel");

    protected override void Start()
    {
        TreeRoot?.AddListener(Refresh, (_, _) => ShowPoint());
        TreeRoot?.AddListener(Gifts, (_, _) => ShowPoint());
    }

    private void ShowPoint()
    {
        var game = NGlobal.MGame;
        point.SetActive(game.RewardVipDaily != game.Vip.VipLevel);
        waiting.SetActive(game.VipGiftPacksState.Take(game.Vip.VipLevel).Contains(0));
    }
}
