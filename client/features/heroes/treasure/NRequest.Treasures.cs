/*
 * Sends the treasure requests and puts what comes back into the client's state before the caller's
 * callback runs, so that a callback can read the new state at once. Answers about treasures go
 * into TreasureInfoPackage, while a rise and a breakdown also hand their Res to Take. A rise sets
 * IsChangeTreasure, and PlayerCardTreasureRequest clears it together with storing new totals.
 */
namespace Client.Net;

/// <summary>Treasures, which go by their items.</summary>
public static partial class NRequest
{
    private const int TreasureCoin = 1300003;

    public static void RequestOpenTreasurePage(Callback callback) => Send(Rpcs.OpenTreasurePage, new(), reply =>
    {
        HandleOpenTreasurePage(reply);
        callback();
    });

    public static void HandleOpenTreasurePage(OpenTreasurePageResponse response) => NGlobal.MGame.TreasureInfoPackage.Initialize(response);

    public static void RequestTreasureInfoList(int itemId, Callback<TreasureInfoResponse> callback) =>
        Send(Rpcs.TreasureInfoList, new() { ItemId = itemId }, reply =>
        {
            HandleTreasureInfo(reply);
            callback(reply);
        });

    public static void HandleTreasureInfo(TreasureInfoResponse response) => NGlobal.MGame.TreasureInfoPackage.SetData(response);

    /// <summary>Raises a treasure or a part to its next level, which makes heroes stronger.</summary>
    public static void RequestTreasureRankUp(Callback callback, int itemId, int level) =>
        Send(Rpcs.TreasureRankUp, new() { ItemId = itemId, Level = level }, reply =>
        {
            // A reply without a treasure leaves the package as it was, but Res is still taken and
            // the callback still runs.
            if (reply.Treasure is { } unit)
                NGlobal.MGame.TreasureInfoPackage.Update(unit);
            NGlobal.MGame.IsChangeTreasure = true;
            Take(reply.Res);
            callback();
        });

    /// <summary>Breaks down what was picked in the bag.</summary>
    public static void RequestTreasureDecompose(Callback callBack)
    {
        var chosen = NGlobal.MGame.StuffInfoPackage.GetComonItem().Select(static item => new TreasureDecomposeItem { ItemId = item.StuffItemId, Count = item.StuffItemCount });
        Send(Rpcs.TreasureDecompose, new() { Items = { chosen } }, reply =>
        {
            // Read before Take, which changes the balance: the difference is what was gained, so
            // 120 before and 150 after are told as 30 coins.
            int before = NGlobal.MGame.playerInfo.TreasureGold;
            Take(reply.Res);
            NForestRoot.Broadcast("UpdatePoint");
            var coins = new NRewardItemData
            {
                AwardType = (int)CommonAwardType.TREASURE_CURRENCY, AwardId = TreasureCoin, AwardCount = NGlobal.MGame.playerInfo.TreasureGold - before,
            };
            // Without a lobby the reward window is left out, and the callback runs all the same.
            NContainerLobby.Instance?.OpenRewardInfo([coins], ERewardTip.GetRewards);
            callBack();
        });
    }

    /// <summary>Asks what the treasures give to the heroes of a team; 0 is an empty place.</summary>
    public static void PlayerCardTreasureRequest(int[] selectids, Callback callback) =>
        Send(Rpcs.PlayerCardTreasureProperty, new() { PlayerCardIds = { selectids } }, reply =>
        {
            (NGlobal.MGame.IsChangeTreasure, NGlobal.MGame.TreasureProperty) = (false, reply.CardTreasureProperty ?? new());
            callback();
        });
}
