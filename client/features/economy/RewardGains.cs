namespace Client.Features;

/// <summary>Replies tell what the player has now. This tells what of it is new.</summary>
internal static class RewardGains
{
    /// <summary>Must be asked before the reply is taken over.</summary>
    public static List<NRewardItemData> Of(CommonRewardRes reward, params CommonAwardType[] currencies) => Of(reward.PlayerInfo, reward.OwnedStuffInfo, currencies);

    /// <inheritdoc cref="Of(CommonRewardRes, CommonAwardType[])"/>
    public static List<NRewardItemData> Of(PlayerInfo? player, IEnumerable<StuffInfo> stacks, params CommonAwardType[] currencies) =>
    [
        .. currencies.Select(currency => Of(player, currency)).OfType<NRewardItemData>(),
        .. from stack in stacks
           let more = stack.Count - NGlobal.MGame.StuffInfoPackage.ItemCount(stack.ItemId)
           where more > 0
           select new NRewardItemData { AwardType = (int)CommonAwardType.ITEM, AwardId = stack.ItemId, AwardCount = more },
    ];

    /// <summary>What is new of one currency. Must be asked before the reply is taken over.</summary>
    public static NRewardItemData? Of(PlayerInfo? player, CommonAwardType currency) =>
        player != null && ShopMoney.Of(currency) is { } money && money.Held(player) - money.Held(NGlobal.MGame.playerInfo) is > 0 and var more
            ? new() { AwardType = (int)currency, AwardCount = more } : null;

    /// <summary>What a chest has held. Heroes whom the player has had before come as their stones, of several draws together.</summary>
    public static List<NRewardItemData> Of(UseConsumeItemResponse chest)
    {
        var stones = (chest.RewardRes?.ShowNewCard ?? []).Where(static card => card.StoneValue > 0)
            .GroupBy(static card => NGlobal.SysItemInfoList.GetActorStoneItemID(card.ActorId))
            .ToDictionary(static same => same.Key, static same => same.Sum(static card => card.StoneValue));
        return
        [
            .. chest.RewardStuffInfo.Select(reward =>
                new NRewardItemData { AwardType = reward.Type, AwardId = reward.Id, AwardCount = stones.GetValueOrDefault(reward.Id, reward.Count) }),
        ];
    }
}
