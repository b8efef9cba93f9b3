/*
 * Lets scripts raise talents: the methods hand the talent's id and the callback on to NRequest and
 * return nothing, so a script can learn of the outcome only through its callback.
 */
namespace Client.Lua;

/// <summary>Talents, for scripts.</summary>
public static partial class NToLuaInterface
{
    public static void RequestTalentAddPoint(int talentId, Callback callback) => NRequest.RequestTalentAddPoint(talentId, callback);

    public static void RequestTalentAddAllPoints(int talentId, Callback callback) => NRequest.RequestTalentAddAllPoints(talentId, callback);

    public static void RequestTalentAdvanced(int talentId, Callback callback) => NRequest.RequestTalentAdvanced(talentId, callback);

    /// <summary>
    /// The quick requests are those that the talent page sends once a purchase is accepted.
    /// </summary>
    public static void RequestTalentQuickAddPoint(int talentId, Callback callback) => NRequest.RequestTalentQuickAddPoint(talentId, callback);

    public static void RequestTalentQuickAddAllPoints(int talentId, Callback callback) => NRequest.RequestTalentQuickAddAllPoints(talentId, callback);

    public static void RequestTalentQuickAdvanced(int talentId, Callback callback) => NRequest.RequestTalentQuickAdvanced(talentId, callback);
}
