/*
 * Gives scripts their way to the requests for treasures and expeditions by passing arguments and
 * callback on to NRequest, which does the work. A treasure callback runs after the reply has been
 * stored, so a script can read the new state from it.
 */
namespace Client.Lua;

/// <summary>Treasures and expeditions.</summary>
public static partial class NToLuaInterface
{
    public static void RequestOpenTreasurePage(Callback callback) => NRequest.RequestOpenTreasurePage(callback);

    public static void RequestTreasureRankUp(Callback callback, int itemId, int level) => NRequest.RequestTreasureRankUp(callback, itemId, level);

    /// <summary>
    /// Drops the reply, because the script's callback takes no argument; the data is in
    /// TreasureInfoPackage by then.
    /// </summary>
    public static void RequestTreasureInfoList(int mainItemId, Callback callback) => NRequest.RequestTreasureInfoList(mainItemId, _ => callback());

    /// <summary>Breaks down what is picked in the bag.</summary>
    public static void RequestTreasureDecompose(Callback callback) => NRequest.RequestTreasureDecompose(callback);

    public static void RequestStartJungling(int jungling, Callback callback) => NRequest.RequestStartJungling(jungling, callback);

    public static void RequestRewardJunglingAward(int jungling, int power, Callback callback) => NRequest.RequestRewardJunglingAward(jungling, power, callback);
}
