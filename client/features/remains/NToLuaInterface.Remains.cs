/*
 * Lets scripts trade with lists of NRewardItemData, which are turned into the CommonReward
 * messages that NRequest sends.
 */
namespace Client.Lua;

/// <summary>The traders of the remains.</summary>
public static partial class NToLuaInterface
{
    public static void EventDealWithShopRequest(List<NRewardItemData> shopItemList, List<NRewardItemData> playerItemList, int levelId, Callback callback) =>
        NRequest.EventDealWithShopRequest(shopItemList.Select(Plain), playerItemList.Select(Plain), levelId, callback);

    /// <summary>
    /// Only type, ID and count go to the server.
    /// </summary>
    private static CommonReward Plain(NRewardItemData thing) => new() { Type = thing.AwardType, Id = thing.AwardId, Count = thing.AwardCount };
}
