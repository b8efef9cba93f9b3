/*
 * Passes a trade on to NRequest, whose callback then calls the script's function with no
 * arguments.
 */
namespace Client.Lua;

/// <summary>The traders of the remains.</summary>
public static partial class NToLuaInterface
{
    public static void EventDealWithShopRequest(IEnumerable<CommonReward> shopItem, IEnumerable<CommonReward> playerItem, int levelId, ScriptFunction callback) =>
        NRequest.EventDealWithShopRequest(shopItem, playerItem, levelId, () => callback());
}
