/*
 * Forwards calls from scripts to NRequest. Where a script names a hero or an item by its kind,
 * Hero and Item first look up the player's own record and pass on that record's id. Requests about
 * beasts and purchases hand their ids on as they came. A few methods also reshape or take in the
 * reply before the script's callback runs.
 */
namespace Client.Lua;

/// <summary>What makes heroes grow. Scripts name heroes and items by their kinds, the server by the player's own records.</summary>
public static partial class NToLuaInterface
{
    public static void RequestOneKeyEquip(int actorId, Callback callback) => NRequest.RequestOnePieceEquipItem(Hero(actorId), callback);

    /// <summary>The callback gets the gold that it takes, and the items with their counts.</summary>
    public static void RequestOneKeyEquipPre(int actorId, Callback<int, List<int>, List<int>> callback) =>
        NRequest.RequestOnePieceEquipItemPre(Hero(actorId), reply =>
            callback(reply.TotalGold, [.. reply.OnePieceEquipCost.Select(cost => cost.ItemId)], [.. reply.OnePieceEquipCost.Select(cost => cost.Count)]));

    /// <summary>
    /// The reply comes here raw, so this method itself has to take it in; the plain forwards leave
    /// that to NRequest.
    /// </summary>
    public static void RequestQuickEquipItem(int actorId, Callback callback) => NRequest.RequestQuickEquipItem(Hero(actorId), reply =>
    {
        // The new records are taken in before the worn items are told and the callback runs, so
        // that neither works ahead of the reply's data.
        NRequest.Take(reply.PlayerInfo, heroes: [reply.OwnedCardInfo]);
        NRequest.TellWorn(reply.OwnedCardInfo, reply.Seq);
        callback();
    });

    public static void RequestQualityUp(int actorId, Callback<OwnedCardInfo> callback) => NRequest.RequestQualityUp(Hero(actorId), callback);

    /// <summary>
    /// The hero from the reply is dropped here, while RequestQualityUp hands it to the script.
    /// </summary>
    public static void RequestStarUp(int actorId, Callback callback) => NRequest.RequestStarUp(Hero(actorId), _ => callback());

    /// <param name="id">The number of the player's own record.</param>
    public static void RequestExtraPropertyLevelUp(int id, int extraProId, Callback callback) =>
        NRequest.ExtraPropertyLevelUpRequest(id, extraProId, callback);

    /// <summary>
    /// The optional refused action stays null, so the script's callback runs on a reply and nothing
    /// passed from here runs on a refusal.
    /// </summary>
    public static void RequestSkillUp(int actorId, int skillIndex, int count, Callback callback) =>
        NRequest.RequestSkillUp(Hero(actorId), skillIndex, count, callback);

    /// <summary>The callback gets 0, or why it was refused.</summary>
    public static void RequestAddExp(int itemId, int count, int actorId, Callback<int> callback) =>
        NRequest.RequestAddExp(Item(itemId), count, Hero(actorId), callback);

    public static void RequestPlayerActorListOwnedCardAfter(Callback callback) => NRequest.RequestPlayerActorListOwnedCardAfter(callback);

    /// <summary>
    /// The same request as RequestPlayerActorListOwnedCardAfter under a second name, so a change to
    /// one has to be made to both.
    /// </summary>
    public static void RequestLuaPlayerActorListOwnedCardAfter(Callback callback) => NRequest.RequestPlayerActorListOwnedCardAfter(callback);

    /// <summary>Sends the uses of items that still wait for more.</summary>
    public static void SendCache() => NGlobal.MNetCache.SendCache();

    /// <summary>
    /// The id goes on without a lookup in Item, so nothing here throws for an item of which the
    /// player has no record.
    /// </summary>
    public static void RequestBuyItem(int itemId, int count, Callback callback) => NRequest.RequestBuyItem(itemId, count, callback);

    public static void RequestQuickBuyItem(int itemId, Callback callback) => NRequest.RequestQuickBuyItem(itemId, callback);

    /// <summary>Beasts go by their kinds everywhere.</summary>
    public static void RequestShenShouInfo(Callback callback) => NRequest.RequestShenShouInfo(callback);

    public static void RequestCallShenShou(int shenShouId, Callback callback) => NRequest.RequestCallShenShou(shenShouId, callback);

    /// <summary>
    /// Here itemId goes on as it came, while RequestAddExp turns its own into a record's id first.
    /// </summary>
    public static void RequestShenShouRankUp(int shenShouId, int itemId, int count, Callback callback) =>
        NRequest.RequestShenShouRankUp(shenShouId, itemId, count, callback);

    public static void RequestShenShouQualityUp(int shenShouId, Callback callback) => NRequest.RequestShenShouQualityUp(shenShouId, callback);

    public static void RequestShenShouStarUp(int shenShouId, Callback callback) => NRequest.RequestShenShouStarUp(shenShouId, callback);

    /// <summary>
    /// Needs a hero whom the player has. Otherwise it throws while the arguments are being worked
    /// out, so the request isn't even begun.
    /// </summary>
    private static int Hero(int actorId) =>
        NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(actorId)?.Id ?? throw new InvalidOperationException($"The player doesn't have hero {actorId}.");

    /// <summary>
    /// The same rule for items. RequestAddExp works out its item before its hero, so if both are
    /// lacking, the exception names the item.
    /// </summary>
    private static int Item(int itemId) =>
        NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(itemId)?.Id ?? throw new InvalidOperationException($"The player doesn't have item {itemId}.");
}
