/*
 * Forwards the page type to NRequest with a null second argument.
 */
namespace Client.Lua;

/// <summary>The shop.</summary>
public static partial class NToLuaInterface
{
    public static void RequestShowShop(int shopPageType) => NRequest.ShowShopRequest(shopPageType, null);
}
