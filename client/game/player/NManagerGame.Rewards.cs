namespace Client.Game;

/// <summary>Takes over what the player has gained; most replies of the server bring it in the same form.</summary>
public sealed partial class NManagerGame
{
    public bool IsShowCommonReword { get; set; }

    public void UpdataAllCommonReward(CommonRewardRes response)
    {
        if (response.VipInfo is { } vip)
            Vip = vip;

        UpdataAllCommonReward(response.PlayerInfo, response.OwnedStuffInfo, response.OwnedCardInfo, response.ShowNewCard, response.PlayerGetActorSkinInfo);
    }

    public void NLuaUpdataAllCommonReward(byte[] bytes) => UpdataAllCommonReward(Wire.Decode<CommonRewardRes>(bytes));

    /// <summary>Of several new heroes or skins, the first is celebrated.</summary>
    public void UpdataAllCommonReward(
        PlayerInfo? player, IEnumerable<StuffInfo>? stuffInfo, IEnumerable<OwnedCardInfo>? ownedCardInfo,
        IEnumerable<ShowNewCard>? showNewCard = null, IEnumerable<PlayerGetActorSkinInfo>? actorSkinInfo = null)
    {
        if (player != null)
            ResetPlayerInfo(player);

        StuffInfoPackage.ReplaceStuffInfos(stuffInfo ?? []);
        foreach (var card in ownedCardInfo ?? [])
        {
            CardInfoPackage.ReplaceOwnedCardInfo(card, cacheOld: true);
            CardInfoPackage.RemoveWantedCardInfo(card.ActorId);
        }

        if (showNewCard?.FirstOrDefault() is { } hero)
        {
            WeaponPackage.InitActorWeaponInfo(hero.WeaponInfos ?? new());
            NContainerLobby.Instance?.ShowGetNewActor(new() { ActorId = hero.ActorId, StoneValue = hero.StoneValue }, null);
        }

        if (actorSkinInfo?.FirstOrDefault() is { } skin)
        {
            if (skin.IsSublimate)
                WeaponPackage.InitActorWeaponInfo(skin.WeaponInfos ?? new());
            NContainerLobby.Instance?.ShowGetNewSkin(skin.With(shown => shown.WeaponInfos = null));
        }
    }
}
