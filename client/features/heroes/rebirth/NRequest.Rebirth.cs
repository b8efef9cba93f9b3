/*
 * Sends the requests for a hero's rebirth: its prices, what would come back, and the rebirth
 * itself. Replies go into the player's packages before the callback runs, so a view can already
 * read the new state there. The first two only store what is to be shown, while EnterCardReborn
 * also updates weapons, runes and rewards.
 */
namespace Client.Net;

/// <summary>Heroes who start over.</summary>
public static partial class NRequest
{
    /// <summary>Asks what it costs.</summary>
    public static void CardRebornPreView(int actorId, Callback<CardRebornPreViewResponse> callback) =>
        Send(Rpcs.CardRebornPreView, new() { ActorId = actorId }, reply =>
        {
            NGlobal.MGame.CardInfoPackage.TakeRebornPrices(reply);
            callback(reply);
        });

    /// <summary>Asks what would come back.</summary>
    public static void ShowCardRebornStuff(int actorId, int kind, Callback<ShowCardRebornStuffResponse> callback) =>
        Send(Rpcs.ShowCardRebornStuff, new() { ActorId = actorId, RebronType = kind }, reply =>
        {
            NGlobal.MGame.CardInfoPackage.TakeRebornStuffs(reply);
            callback(reply);
        });

    /// <summary>The callback gets what has come back.</summary>
    public static void EnterCardReborn(int actorId, int kind, Callback<List<NRewardItemData>> callback) =>
        Send(Rpcs.EnterCardReborn, new() { ActorId = actorId, RebronType = kind }, reply =>
        {
            NGlobal.MGame.WeaponPackage.InitActorWeaponInfo(reply.WeaponInfos ?? new());
            // The hero's runes go before those of the reply are taken; in the reverse order, runes
            // just received for this hero could be lost.
            NGlobal.MGame.RunePackage.RemoveRuneInfoByActorId(actorId);
            foreach (var rune in reply.SyncPlayerRuneMsgs)
                TakeRune(rune);
            Take(reply.Rewards);
            NGlobal.MBehavior.CardReborn();
            NGlobal.MGame.CardInfoPackage.GetRebornStuffs = [.. reply.StuffItems];
            // The caller gets StuffItems only; Rewards has already been handled by Take.
            callback([.. reply.StuffItems.Select(NRewardItemData.Of)]);
        });
}
