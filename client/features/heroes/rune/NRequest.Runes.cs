/*
 * Sends the player's rune actions to the server and copies each answer into the client's state.
 * The methods that change a worn rune follow one path: build a request from hero, line and place,
 * hand the reply's player, stacks or hero to Take, update NGlobal.MGame.RunePackage, then tell the
 * listeners. Nothing is written to the rune package before a reply arrives, so until then readers
 * still see the old rune. Broadcasts and callbacks come after the update because those who hear
 * them read the stores again.
 */
namespace Client.Net;

/// <summary>Runes. A place for one goes by its hero's kind, the quality of its line and its number there.</summary>
public static partial class NRequest
{
    /// <summary>Finds out what some runes are. The callback gets their items.</summary>
    public static void RequestCheckUpResults(int runeID, int times, Callback<List<int>> callBack) =>
        Send(Rpcs.RuneCheckUpResult, new() { ItemId = runeID, Num = times }, reply =>
        {
            // Stored before the callback, which may count the bag again, as UIGetCheckupResult
            // does to tell whether more runes are left.
            Take(reply.PlayerInfo, reply.StuffInfos);
            NForestRoot.Broadcast("_stuffUpdate");
            callBack([.. reply.ItemIds]);
            NForestRoot.Broadcast("_runeCheckup", "");
        });

    public static void RequestPutRune(int actorId, int slotQuality, int slotSequence, int itemId, Callback callBack) =>
        Send(Rpcs.RunePutActor, Place(actorId, slotQuality, slotSequence, itemId), reply =>
        {
            Take(stacks: reply.StuffInfo, heroes: [reply.CardInfo]);
            // Only the item is given, so the rune starts at RuneInfo's defaults: rank 1 and no
            // experience.
            NGlobal.MGame.RunePackage.UpdateRuneInfo(actorId, slotQuality, slotSequence, new() { ItemId = itemId });
            NForestRoot.Broadcast("_runePutSuccess", NIntent.With(("actorId", actorId), ("itemId", itemId), ("quality", slotQuality), ("sequence", slotSequence)));
            callBack();
            NGlobal.MEventSystem.TriggerEvents("SystemRune", "EventRunePut", actorId);
        });

    /// <summary>Replaces a rune by a better one.</summary>
    public static void RequestCoverRune(int actorId, int slotQuality, int slotSequence, int itemId, Callback callBack)
    {
        // Read before sending, because UpdateRuneInfo overwrites the record of the place itself;
        // in the reply, after the update, the old item would be gone. An empty place gives 0.
        int before = NGlobal.MGame.RunePackage.GetRuneInfo(actorId, slotQuality, slotSequence)?.ItemId ?? 0;
        Send(Rpcs.RunePutActor, Place(actorId, slotQuality, slotSequence, itemId), reply =>
        {
            Take(stacks: reply.StuffInfo, heroes: [reply.CardInfo]);
            // Rank and experience of the old rune don't carry over: the record of the place goes
            // back to rank 1 and 0 experience with the new item.
            NGlobal.MGame.RunePackage.UpdateRuneInfo(actorId, slotQuality, slotSequence, new() { ItemId = itemId });
            callBack();
            List<NRewardItemData> returned = [.. reply.ReturnItems.Select(NRewardItemData.Of)];
            NForestRoot.Broadcast("_runeCoverSuccess", NIntent.With(("actorId", actorId), ("quality", slotQuality), ("sequence", slotSequence),
                ("oldItemId", before), ("newItemId", itemId), ("returnStuffList", returned)));
            NGlobal.MEventSystem.TriggerEvents("SystemRune", "EventRuneCover", actorId);
        });
    }

    /// <summary>Improves a rune with what is chosen in the bag.</summary>
    public static void RequestRuneLevelUp(int cardId, int slotQuality, int slotSeq, Callback<RuneStuffInfo> callBack)
    {
        // The chosen item is read from the bag at the time of the call, so the choice must be made
        // before.
        var request = new RuneLevelUpRequest { OwnerCardId = cardId, SlotQuality = slotQuality, SlotSeq = slotSeq, ItemInfos = { NGlobal.MGame.StuffInfoPackage.GetComonItem() } };
        Send(Rpcs.RuneLevelUp, request, reply =>
        {
            Take(reply.PlayerInfo, reply.StuffInfo, [reply.CardInfo]);
            NForestRoot.Broadcast("_stuffUpdate");
            TakeRisen(cardId, slotQuality, slotSeq, reply.RuneStuffInfo, callBack);
        });
    }

    /// <summary>
    /// Sends no items, unlike RequestRuneLevelUp, so it doesn't depend on a choice in the bag.
    /// </summary>
    public static void RequestQuickRuneLevelUp(int cardId, int slotQuality, int slotSeq, Callback<RuneStuffInfo> callBack) =>
        Send(Rpcs.QuickRuneLevelUp, new() { OwnerCardId = cardId, SlotQuality = slotQuality, SlotSeq = slotSeq }, reply =>
        {
            Take(reply.PlayerInfo, heroes: [reply.CardInfo]);
            TakeRisen(cardId, slotQuality, slotSeq, reply.RuneStuffInfo, callBack);
        });

    public static void RequestSyncPlayerRuneInfo() => Send(Rpcs.SyncPlayerRuneMsg, new(), HandlePlayerRuneInfo);

    /// <summary>Slots that the reply doesn't name keep what they have.</summary>
    public static void HandlePlayerRuneInfo(SyncPlayerRuneMsgResponse response)
    {
        foreach (var slot in response.SyncPlayerRuneMsg)
            TakeRune(slot);
    }

    /// <summary>
    /// Putting and covering share this message. All four numbers are ints, so the compiler won't
    /// notice if two are swapped.
    /// </summary>
    private static RunePutActorRequest Place(int hero, int line, int place, int item) =>
        new() { OwnerCardId = hero, SlotQuality = line, SlotSeq = place, ItemId = item };

    /// <summary>
    /// Ends both ways of levelling up. Without a rune in the reply the stored one stays as it is,
    /// but listeners are still told and the callback gets an empty RuneStuffInfo, never null.
    /// </summary>
    private static void TakeRisen(int hero, int line, int place, RuneStuffInfo? rune, Callback<RuneStuffInfo> callback)
    {
        if (rune != null)
            TakeRune(hero, line, place, rune);
        NForestRoot.Broadcast("_runeLevelUp");
        NGlobal.MBehavior.StrenhthenFuwen(1);
        callback(rune ?? new());
    }

    private static void TakeRune(SyncPlayerRuneMsg slot) => TakeRune(slot.OwnerCardId, slot.SlotQuality, slot.SlotSeq, slot.RuneStuffInfo ?? new());

    /// <summary>
    /// Exp of the message is kept as TotalExp, the rune's whole experience.
    /// </summary>
    private static void TakeRune(int hero, int line, int place, RuneStuffInfo rune) =>
        NGlobal.MGame.RunePackage.UpdateRuneInfo(hero, line, place, new() { ItemId = rune.ItemId, Rank = rune.Rank, TotalExp = rune.Exp });
}
