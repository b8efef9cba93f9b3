namespace Client.Features;

/// <summary>What the player does next.</summary>
public sealed partial class NUIGetLottoAwards
{
    /// <summary>Where the shop's statistics say that a player was sent to it from.</summary>
    private const int RmbRecharge = 7;

    private static readonly Dictionary<LottoType, int> Sources = new()
    {
        [LottoType.LottoRMB] = 143,
        [LottoType.LottoHolyWeapon] = 144,
        [LottoType.LottoVIP] = 145,
        [LottoType.LottoTreasure] = 146,
    };

    /// <summary>Draws the same again for money or tickets, unless there is too little to pay with.</summary>
    public void BuyAgain()
    {
        bool gold = m_lottoType == LottoType.LottoGold;
        var player = NGlobal.MGame.playerInfo;
        if (IsUseItemCanBuy(m_lottoType) || _curPrice <= (gold ? player.Gold : player.Rmb))
        {
            Views.Back();
            bool vip = m_lottoType == LottoType.LottoVIP;
            Package.RequestLotto(LottoKinds.Again(m_lottoRPCType), useItem: vip, isBuyAgain: !vip, null);
        }
        else if (gold)
        {
            NContainerLobby.Instance?.GoldLack();
        }
        else
        {
            NContainerLobby.Instance?.SetShopMallSourceTypeAndSubType(RmbRecharge, Sources.GetValueOrDefault(m_lottoType));
            NContainerLobby.Instance?.TipTopUp();
        }
    }

    public bool IsUseItemCanBuy(LottoType type) => Package.PaysWithTickets(type, count);

    /// <summary>Nobody goes before all prizes have been seen.</summary>
    public override void KeyBack()
    {
        if (m_overPanel.ActiveSelf)
            RefrenceLottoGame();
    }

    public void RefrenceLottoGame()
    {
        if (m_lottoRPCType == LottoRPCType.LottoRMBTen)
            NManagerPlatform.Instance.RatedGame(nameof(LottoRPCType.LottoRMBTen), 0);
        Views.Back();
    }
}
