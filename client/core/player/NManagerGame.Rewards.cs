/*
 * Feeds a reward reply into the player's data: the method for bytes and the one for a decoded
 * reply both end in the overload with three arguments, which updates player, stuff and cards in
 * turn.
 */
namespace Client.Core;

/// <summary>Takes over what the player has gained; most replies of the server bring it in the same form.</summary>
public sealed partial class NManagerGame
{
    public bool IsShowCommonReword { get; set; }

    public void UpdataAllCommonReward(CommonRewardRes response)
    {
        // A reply without VIP data leaves the present value as it is.
        if (response.VipInfo is { } vip)
            Vip = vip;

        UpdataAllCommonReward(response.PlayerInfo, response.OwnedStuffInfo, response.OwnedCardInfo);
    }

    public void NLuaUpdataAllCommonReward(byte[] bytes) => UpdataAllCommonReward(Wire.Decode<CommonRewardRes>(bytes));

    public void UpdataAllCommonReward(PlayerInfo? player, IEnumerable<StuffInfo>? stuffInfo, IEnumerable<OwnedCardInfo>? ownedCardInfo)
    {
        if (player != null)
            ResetPlayerInfo(player);

        StuffInfoPackage.ReplaceStuffInfos(stuffInfo ?? []);
        foreach (var card in ownedCardInfo ?? [])
        {
            // A card that is owned now is also taken off the wanted ones, by its actor id.
            CardInfoPackage.ReplaceOwnedCardInfo(card, cacheOld: true);
            CardInfoPackage.RemoveWantedCardInfo(card.ActorId);
        }
    }
}
