namespace Client.Features;

/// <summary>Another way to pay, for players who know the game already. Only phones abroad have it.</summary>
public sealed class NThirdPay : Component
{
    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;

    public void Buy() => NGlobal.MGame.ProductPackage.Buy(() =>
    {
        m_treeRoot.Push("_refreshVipPanel");
        m_treeRoot.Push("_refreshActvity");
    });

    protected override void Start() => Node.SetActive(NUtils.Java != null && NGameConfig.ClientType == EClientType.Overseas
        && NGlobal.MGame.playerInfo.Level >= NGlobal.SysConfig.GetIntConfigValue("third_pay_botton_level_limit"));
}
