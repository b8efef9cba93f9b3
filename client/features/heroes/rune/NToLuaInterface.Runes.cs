/*
 * Passes rune calls from scripts straight on to NRequest, with the arguments in the same order and
 * nothing checked or kept here. Results reach the script through its callback, once the reply has
 * been stored.
 */
namespace Client.Lua;

/// <summary>Runes, for scripts.</summary>
public static partial class NToLuaInterface
{
    public static void RequestCheckUpRuneResults(int runeId, int times, Callback<List<int>> callback) => NRequest.RequestCheckUpResults(runeId, times, callback);

    public static void RequestPutRune(int actorId, int quality, int sequence, int itemId, Callback callback) =>
        NRequest.RequestPutRune(actorId, quality, sequence, itemId, callback);

    public static void RequestCoverRune(int actorId, int quality, int sequence, int itemId, Callback callback) =>
        NRequest.RequestCoverRune(actorId, quality, sequence, itemId, callback);

    /// <summary>
    /// Takes no item to spend: NRequest reads the one chosen in the bag, so a script must see to
    /// the choice first.
    /// </summary>
    public static void RuneLevelUpRequest(int actorId, int quality, int sequence, Callback<RuneStuffInfo> callback) =>
        NRequest.RequestRuneLevelUp(actorId, quality, sequence, callback);

    public static void RequestQuickRuneLevelUpRPC(int actorId, int quality, int sequence, Callback<RuneStuffInfo> callback) =>
        NRequest.RequestQuickRuneLevelUp(actorId, quality, sequence, callback);
}
