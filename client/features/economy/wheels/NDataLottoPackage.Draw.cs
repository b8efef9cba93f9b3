/*
 * Sends a draw to the server and, once the reply is there, books its gains and new countdowns
 * before the result panel opens. The kind and the reply stay in m_lottoRpcType and
 * OneLottoResponse, from which the counting and the result list are made, until the next reply
 * replaces them.
 */
namespace Client.Features;

/// <summary>A draw: what it brings is the player's before the result is shown.</summary>
public sealed partial class NDataLottoPackage
{
    private LottoRPCType m_lottoRpcType;

    public LottoResponse OneLottoResponse { get; private set; } = new();

    public LottoRPCType GetLottoRpcType() => m_lottoRpcType;

    public int GetLottoCountByType(LottoRPCType rpcType) => LottoKinds.Draws(rpcType);

    public bool IsLottoFree(LottoRPCType type) => LottoKinds.IsFree(type);

    public void InitOneLottoData(LottoResponse response) => OneLottoResponse = response;

    /// <param name="isBuyAgain">The result panel leaves out its prelude.</param>
    public void RequestLotto(LottoRPCType rpcType, bool useItem, bool isBuyAgain, Callback? callback) =>
        NRequest.LottoGameRequest(rpcType, useItem, response =>
        {
            // Set before the rest, because TakeOver and UpdateLottoAward read the kind from this
            // field.
            m_lottoRpcType = rpcType;
            InitOneLottoData(response);
            NManagerSoundEffect.Instance?.PlaySound("luckdraw");
            TakeOver(response);
            UpdateLottoAward();
            // The caller hears of the draw when its gains and counts are booked, but before the
            // panel opens.
            callback?.Invoke();

            Views.Over("UIGetLottoAwards", NIntent.With(("_isBuyAgain", isBuyAgain)));
            NForestRoot.Broadcast("_showLottoResponse", LottoType);
            Tell(rpcType);
        });

    /// <summary>Items first, then heroes.</summary>
    public List<LottoAwardsListData> GetOneLottoStuffAndCard() =>
    [
        .. OneLottoResponse.LottoStuff.Select(item => new LottoAwardsListData(item.ItemId, item.Count, LottoAwardsListData.Item)),
        .. OneLottoResponse.ShowNewCard.Select(hero => new LottoAwardsListData(hero.ActorId, hero.StoneValue, LottoAwardsListData.Hero)),
    ];

    /// <summary>Counts the last draw towards the promises of its tab.</summary>
    public void UpdateLottoAward() => LottoData = LottoData.With(data =>
    {
        // Gold and VIP draws pass through uncounted, since LottoKinds.Count has no case for them.
        if (data.LottoAwards.FirstOrDefault(tab => tab.LottoType == LottoType) is { } tab)
            LottoKinds.Count(tab, m_lottoRpcType);
    });

    private static void Tell(LottoRPCType kind)
    {
        // Ten for the big draws, five for LottoTreasureFive and one for the rest, free draws
        // included.
        int count = LottoKinds.Draws(kind);
        NGlobal.MBehavior.Lotto(count);
        NGlobal.MBehavior.Lotto2(kind, count);
        if (kind is LottoRPCType.LottoTreasureFree or LottoRPCType.LottoTreasureOne or LottoRPCType.LottoTreasureFive)
            NGlobal.MBehavior.JoinShendianLotte(count);
    }

    private void TakeOver(LottoResponse response)
    {
        NRequest.Take(response.PlayerInfo, [.. response.StuffInfo, response.MainStuffInfo], response.OwnedCardInfo);
        NForestRoot.Broadcast("goldLabel", Game.playerInfo.Gold);
        NForestRoot.Broadcast("rmbLabel", Game.playerInfo.Rmb);

        // The free draw is added by hand here; the next CheckInterval puts the server's DailyCount
        // in its place.
        if (m_lottoRpcType == LottoRPCType.LottoGoldFree)
            LottoGoldFreeCount++;
        // Each of these setters restarts its countdown and broadcasts _lottoPoint, so whoever then
        // asks IsFreeByType already meets the raised gold count.
        SyncGoldTimestamp = response.SecsToGoldFree;
        SyncRmbTimestamp = response.SecsToRmbFreeSecs;
        SyncWeaponTimestamp = response.SecsToHolyWeaponFreeSecs;
        SyncTreasureTimestamp = response.SecsToTreasureFreeSecs;
    }
}
