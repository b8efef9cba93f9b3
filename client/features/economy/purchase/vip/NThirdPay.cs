namespace Client.Features;

/// <summary>Another way to pay, which only players abroad have who know the game already.</summary>
public sealed class NThirdPay : Component
{
    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;

    public void Buy() => NGlobal.MGame.ProductPackage.Buy(() =>
    {
        m_treeRoot.Push("_refreshVipPanel");
        m_treeRoot.Push("_refreshActvity");
    });

    protected override void Start() => Node.SetActive(NGameConfig.ClientType == EClientType.Overseas
        && NGlobal.MGame.playerInfo.Level >= NGlobal.SysConfig.GetIntConfigValue("third_pay_botton_level_limit"));
}
