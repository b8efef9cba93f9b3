/*
 * Sends the requests that raise a weapon or exchange items, and takes the replies into the
 * client's state. The weapon requests share one path: the result of a Can check goes to Ask, which
 * sends the request or calls back with false. On the reply, Take stores the returned weapon,
 * applies the common reward and then calls back with true. The item exchange goes past Ask and
 * Take, as it has no weapon to check or store.
 */
namespace Client.Features;

/// <summary>Lets weapons grow. The caller learns at once if that can't be asked now; a request that the server refuses isn't answered.</summary>
public sealed partial class NDataWeaponPackage
{
    /// <summary>Raises a weapon as far as gold or materials reach.</summary>
    public void RequestWeaponQuickRankUp(int actorId, WeaponType type, Callback<bool> callback) =>
        Ask(CanRankUpByActorIdAndType(actorId, type), callback, () => NRequest.WeaponQuickRankUp(actorId, ItemOf(actorId, type),
            reply => Take(actorId, type, reply.WeaponInfo, reply.CommonRes, callback)));

    /// <summary>Raises a special weapon by a rank.</summary>
    public void RequestWeaponRankUpBySpecialWeapon(int actorId, WeaponType type, Callback<bool> callback) =>
        RequestWeaponRankUpByOthers(actorId, type, [], [], callback);

    /// <summary>Feeds a stone or a ring.</summary>
    public void RequestWeaponRankUpByOthers(int actorId, WeaponType type, List<int> itemIds, List<int> itemCounts, Callback<bool> callback) =>
        Ask(CanRankUpByActorIdAndType(actorId, type), callback, () => NRequest.WeaponRankUp(actorId, ItemOf(actorId, type),
            [.. itemIds.Zip(itemCounts, CommonItem.Of)],
            reply => Take(actorId, type, reply.WeaponInfo, reply.CommonRes, callback)));

    public void RequestWeaponQualityUp(int actorId, WeaponType type, Callback<bool> callback) =>
        Ask(CanQualityUpByActorIdAndType(actorId, type), callback, () => NRequest.WeaponQualityUp(actorId, ItemOf(actorId, type),
            reply => Take(actorId, type, reply.WeaponInfo, reply.CommonRes, callback)));

    public void RequestStarUp(int actorId, WeaponType type, Callback<bool> callback) =>
        Ask(CanStarUpByActorIdAndType(actorId, type), callback, () => NRequest.WeaponStarUp(actorId, ItemOf(actorId, type),
            reply => Take(actorId, type, reply.WeaponInfo, reply.CommonRes, callback)));

    /// <param name="type">An <see cref="ItemExchangeType"/>.</param>
    public void RequestItemExchange(int type, int exchangeId, int count, Callback<bool> callback) =>
        NRequest.ItemExchange(type, exchangeId, count, reply =>
        {
            Game.UpdataAllCommonReward(reply.Res);
            callback(true);
        });

    /// <summary>
    /// The request comes as a delegate, so nothing is sent when the check has failed; the callback
    /// then runs before the caller's own call returns.
    /// </summary>
    private static void Ask(bool allowed, Callback<bool> callback, Action request)
    {
        if (allowed)
            request();
        else
            callback(false);
    }

    /// <summary>
    /// Hero and type come from the request, because the map is keyed by them and not by the item.
    /// </summary>
    private void Take(int actorId, WeaponType type, WeaponItem? weapon, CommonRewardRes gains, Callback<bool> callback)
    {
        // Without a weapon in the reply the stored one stays, yet the gains are applied and the
        // callback still gets true.
        if (weapon != null)
            UpdateWeaponInfo(actorId, type, weapon);
        // Precedes the callback, which may read the package again.
        Game.UpdataAllCommonReward(gains);
        callback(true);
    }
}
