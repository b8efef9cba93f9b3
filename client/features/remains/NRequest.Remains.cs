/*
 * Sends the requests for exploring the remains and hands the replies to callbacks. Entering and
 * moving only pass the reply on, so the caller has to store it. Buying energy, events and trades
 * also hand parts of the reply to Take before their callback runs, and some update the state kept
 * in NGlobal.
 */
namespace Client.Net;

/// <summary>The maps of the remains.</summary>
public static partial class NRequest
{
    /// <summary>Asks for the next map of an area; none when all are crossed.</summary>
    public static void RequestRemainsArea(int areaId, Callback<RemainsLevelResponse?> callback) =>
        Send(Rpcs.EnterRemainsArea, new() { RemainsAreaId = areaId }, reply => callback(reply.RemainsLevelResponse));

    /// <summary>
    /// A reply without a team becomes an empty one, so the callback need not check for null.
    /// </summary>
    public static void RequestRemainsTeam(PlayerTeamIndex team, Callback<PlayerTeamResponse> callback) =>
        Send(Rpcs.EnterRemainsMapPre, new() { TeamIndex = team }, reply => callback(reply.PlayerTeamResponse ?? new()));

    public static void RequestRemainsMap(int levelId, UpdatePlayerTeamRequest team, Callback<EnterRemainsMapResponse> callback) =>
        Send(Rpcs.EnterRemainsMap, new() { LevelId = levelId, UpdatePlayerTeamRequest = team }, reply => callback(reply));

    public static void RequestRemainsMove(int index, int levelId, Callback<RemainsMoveResponse> callback) =>
        Send(Rpcs.RemainsMove, new() { IndexId = index, LevelId = levelId }, reply => callback(reply));

    /// <summary>
    /// The count and cost of buying are stored before the callback runs. The new energy goes only
    /// to the callback; RemainsPackage.Energy is not set here.
    /// </summary>
    public static void RequestRemainsEnergy(int levelId, Callback<int> callback) => Send(Rpcs.BuyEnergy, new() { LevelId = levelId }, reply =>
    {
        var remains = NGlobal.MGame.RemainsPackage;
        Take(reply.PlayerInfo);
        // A reply without this part leaves the former count and cost standing.
        if (reply.SyncBuyEnergy is { } bought)
            (remains.SyncBuyEnergyCount, remains.SyncBuyEnergyCost) = (bought.BuyCount, bought.Cost);
        callback(reply.MapEnergy);
    });

    /// <summary>Lets an event happen on a cell.</summary>
    public static void RequestAlternately(int index, int eventId, int levelId, Callback<AlternatelyResponse> callback) =>
        Send(Rpcs.Alternately, new() { IndexId = index, ThingId = eventId, LevelId = levelId }, reply =>
        {
            Take(reply.Res);
            // Runs before the cell is recorded below, so the callback still finds in
            // AlreadyEventIndexs what was done there earlier.
            callback(reply);
            // Whoever loses a fight begins anew, and leaves the cell as it was.
            if (reply.BegainIndex == 0)
                NGlobal.MGame.RemainsPackage.AlreadyEventIndexs[index] = new() { IndexId = index, ThingId = eventId };
        });

    public static void EventShowRemainsShopRequest(int index, int eventId, int levelId, Callback<ShowRemainsShopResponse> callback) =>
        Send(Rpcs.ShowRemainsShop, new() { IndexId = index, ThingId = eventId, LevelId = levelId }, reply => callback(reply));

    /// <summary>Changes the player's things for those of a trader.</summary>
    public static void EventDealWithShopRequest(IEnumerable<CommonReward> shopItem, IEnumerable<CommonReward> playerItem, int levelId, Callback callback) =>
        Send(Rpcs.DealWithShop, new() { ShopItem = { shopItem }, PlayerItem = { playerItem }, LevelId = levelId }, reply =>
        {
            Take(reply.PlayerInfo, reply.StuffInfo);
            // Skipped while there is no MRemainsTerrain; the callback runs either way, after the
            // trader's goods are updated.
            NGlobal.MRemainsTerrain?.SetNpcShopRewards(reply.CommonReward);
            callback();
        });
}
