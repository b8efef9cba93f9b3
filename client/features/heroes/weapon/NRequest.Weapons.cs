namespace Client.Net;

/// <summary>The weapons of heroes, by the hero's kind and the weapon's item. Their package takes over the replies.</summary>
public static partial class NRequest
{
    public static void WeaponQuickRankUp(int actorid, int itemId, Callback<WeaponQuickRankUpResponse> callback) =>
        Send(Rpcs.WeaponQuickRankUp, new() { ActorId = actorid, ItemId = itemId }, reply => callback(reply));

    /// <param name="consumes">What a stone or a ring is fed; a special weapon takes gold alone.</param>
    public static void WeaponRankUp(int actorId, int itemId, List<CommonItem>? consumes, Callback<WeaponRankUpResponse> callback) =>
        Send(Rpcs.WeaponRankUp, new() { ActorId = actorId, ItemId = itemId, ConsumeItems = { consumes ?? [] } }, reply => callback(reply));

    public static void WeaponQualityUp(int actorId, int itemId, Callback<WeaponQualityUpResponse> callback) =>
        Send(Rpcs.WeaponQualityUp, new() { ActorId = actorId, ItemId = itemId }, reply => callback(reply));

    public static void WeaponStarUp(int actorId, int itemId, Callback<WeaponStarUpResponse> callback) =>
        Send(Rpcs.WeaponStarUp, new() { ActorId = actorId, ItemId = itemId }, reply =>
        {
            NGlobal.MBehavior.WeaponStarUp(1);
            callback(reply);
        });

    /// <summary>Reads all heroes' weapons anew, for a player whose level has just opened them.</summary>
    public static void PlayerRankToNineteenSyncWeaponRequest() => Send(Rpcs.PlayerRankToNineteen, new(), reply =>
    {
        Take(heroes: reply.OwnedCardInfoList);
        NGlobal.MGame.WeaponPackage.Init(reply.ActorWeaponInfo ?? new());
    });
}
