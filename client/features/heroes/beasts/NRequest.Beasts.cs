/*
 * Sends the player's requests about guardian beasts and puts each reply into the game's packages.
 * Replies that change a beast first store what was spent or gained through Take, then end in
 * TakeBeast, which stores the beast, broadcasts and only then runs the caller's callback. A
 * callback can therefore redraw straight from the packages, without being handed the reply.
 */
namespace Client.Net;

/// <summary>Guardian beasts, which go by their kinds.</summary>
public static partial class NRequest
{
    public static void RequestShenShouInfo(Callback callback) => Send(Rpcs.ShenShouInfo, new(), reply =>
    {
        NGlobal.MGame.ShenShouPackage.InitData(reply);
        callback();
    });

    /// <summary>Calls a beast for its stones.</summary>
    public static void RequestCallShenShou(int id, Callback callback) => Send(Rpcs.CallShenShou, new() { Id = id }, reply =>
    {
        // Stacks and cards go in before TakeBeast, because that runs the callback, which may
        // already read them.
        Take(stacks: [reply.OwnedStuffInfo], heroes: reply.OwnerCardInfo);
        // The first one joins every team.
        NGlobal.MGame.TeamPackage.Forget();
        // The callback runs inside this call, so the caller has redrawn before the lobby presents
        // the new beast.
        TakeBeast(reply.OwnedShenShouInfo, callback);
        NContainerLobby.Instance?.ShowGetShenShou(id);
    });

    /// <summary>Feeds a beast.</summary>
    public static void RequestShenShouRankUp(int id, int itemId, int count, Callback callback) =>
        Send(Rpcs.ShenShouRankUp, new() { PlayerShenShouId = id, ConsumeItems = { CommonItem.Of(itemId, count) } }, reply =>
        {
            Take(reply.PlayerInfo, reply.ShenshouRankUpMaterial);
            TakeBeast(reply.OwnedShenShouInfo, callback);
        });

    public static void RequestShenShouQualityUp(int id, Callback callback) => Send(Rpcs.ShenShouQualityUp, new() { PlayerShenShouId = id }, reply =>
    {
        Take(reply.PlayerInfo, reply.StuffInfo);
        TakeBeast(reply.OwnedShenShouInfo, callback);
    });

    /// <summary>Adds one of the steps to the next star.</summary>
    public static void RequestShenShouStarUp(int id, Callback callback) => Send(Rpcs.ShenShouStarUp, new() { PlayerShenShouId = id }, reply =>
    {
        Take(reply.PlayerInfo, [reply.OwnedStuffInfo], reply.OwnerCardInfo);
        TakeBeast(reply.OwnedShenShouInfo, callback);
    });

    /// <summary>Turns stones that a beast has no use for any more into food.</summary>
    public static void RequestShenShouExchangeSoulStone(int id, int count, Callback<NRewardItemData> callback) =>
        Send(Rpcs.ShenShouExchangeSoulStone, new() { PlayerShenShouId = id, ExchangeCount = count }, reply =>
        {
            var food = RewardGains.Of(null, reply.StuffInfo).FirstOrDefault();
            Take(stacks: reply.StuffInfo);
            NForestRoot.Broadcast("_treasureTalent");
            // Only the first gain is handed on. Without one the stacks are still stored, but the
            // callback doesn't run, so the exchange panel, which closes itself there, stays open.
            if (food != null)
                callback(food);
        });

    /// <summary>
    /// The beast has to be stored first: listeners of the broadcast and the callback look it up in
    /// the package and would otherwise find its former level and star.
    /// </summary>
    private static void TakeBeast(OwnedShenShouInfo? beast, Callback callback)
    {
        NGlobal.MGame.ShenShouPackage.AddOwnedShenShou(beast);
        NForestRoot.Broadcast("_treasureTalent");
        callback();
    }
}
