namespace Client.Net;

public static partial class NRequest
{
    private static readonly (CommonAwardType Type, Func<PlayerInfo, int> Held)[] Money =
    [
        (CommonAwardType.GOLD, static player => player.Gold), (CommonAwardType.RMB, static player => player.Rmb),
        (CommonAwardType.REMOTE_CURRENCY, static player => player.GodGold),
    ];

    /// <summary>What a reply brings that hasn't been taken over yet. It only tells what the player has now, so what is new shows by what there was before.</summary>
    public static List<NRewardItemData> Gains(PlayerInfo? player, IEnumerable<StuffInfo> stacks) =>
    [
        .. from money in Money
           let more = player is null ? 0 : money.Held(player) - money.Held(NGlobal.MGame.playerInfo)
           where more > 0
           select new NRewardItemData { AwardType = (int)money.Type, AwardCount = more },
        .. from stack in stacks
           select new NRewardItemData
           {
               AwardType = (int)CommonAwardType.ITEM, AwardId = stack.ItemId, AwardCount = stack.Count - NGlobal.MGame.StuffInfoPackage.ItemCount(stack.ItemId),
           },
    ];
}
