/*
 * Passes rewards on to NRequest.Take, whether they come as a whole response, as separate parts or
 * as bytes from a script. The other two forms build a CommonRewardRes and end in the first, so a
 * change there affects all three.
 */
namespace Client.Game;

public sealed partial class NManagerGame
{
    public bool IsShowCommonReword { get; set; }

    public void UpdataAllCommonReward(CommonRewardRes response) => NRequest.Take(response);

    /// <summary>The parts of a reward one by one; any may be missing.</summary>
    public void UpdataAllCommonReward(
        PlayerInfo? playerInfo, List<StuffInfo>? stuffInfo, List<OwnedCardInfo>? ownedCardInfo, List<ShowNewCard>? showNewCard,
        List<PlayerGetActorSkinInfo>? actorSkinInfo) => UpdataAllCommonReward(new CommonRewardRes
        {
            PlayerInfo = playerInfo,
            OwnedStuffInfo = { stuffInfo ?? [] },
            OwnedCardInfo = { ownedCardInfo ?? [] },
            ShowNewCard = { showNewCard ?? [] },
            PlayerGetActorSkinInfo = { actorSkinInfo ?? [] },
        });

    /// <summary>
    /// The bytes must hold a serialized CommonRewardRes.
    /// </summary>
    public void NLuaUpdataAllCommonReward(byte[] bytes) => UpdataAllCommonReward(Wire.Decode<CommonRewardRes>(bytes));
}
