/*
 * Forwards what scripts ask about game modes, their awards and purchases to NRequest. Scripts give
 * enum values as plain integers, which are cast here. Callbacks go straight through, except where
 * another step has to come before or after them.
 */
namespace Client.Lua;

public static partial class NToLuaInterface
{
    private const int TowerAwards = 2;
    private const int SignInAwards = 3;

    /// <summary>
    /// The tower is synced from the callback of the awards request, so the two run one after the
    /// other. The script's callback belongs to the second and isn't reached if the first never
    /// calls back.
    /// </summary>
    public static void RequestDemonTowerSync(Callback callback) =>
        NRequest.RequestSyncRankingAwards(TowerAwards, () => NRequest.RequestSyncDemonTower(callback));

    public static void RequestDemonTowerSync2(Callback callback) => NRequest.RequestSyncRankingAwards(TowerAwards, callback);

    public static void RequestSignInSync(Callback callback) => NRequest.RequestSyncRankingAwards(SignInAwards, callback);

    /// <summary>The script is called before the player has the reward, so that it can show the difference.</summary>
    public static void RequestGetRankAwards(int awardId, int rankingType, Callback callback) =>
        NRequest.RequestRewardRankingAward(awardId, (RankingType)rankingType, reward =>
        {
            callback();
            NGlobal.MGame.UpdataAllCommonReward(reward);
        });

    public static void RequestGodRoad(bool isreset, Callback callback) => NRequest.RequestGodRoad(isreset, callback);

    public static void RequestResetCloisterMessage(Callback callback, int cost) => NRequest.RequestResetCloisterMessage(callback, cost);

    public static void RequestOpenAPvpPanel(Callback callback) => NRequest.ShowAPvpPanelRequest(callback);

    public static void RequestAPvpReplace(Callback callback) => NRequest.APvpReplaceRequest(callback);

    public static void RequestAPvpCompetitiorHistoryList(Callback callback) => NRequest.APvpCompetitiorHistoryListRequest(callback);

    /// <summary>
    /// The cast doesn't check the number, so a value that LevelType doesn't define is still passed
    /// on.
    /// </summary>
    public static void RequestBuyTimer(int levelType) => NRequest.BuyTimerRequest((LevelType)levelType, 0);

    public static void RequestBuyCount(int levelType) => NRequest.BuyCountRequest((LevelType)levelType);

    public static void LuaCallGuildPage(Callback callback) => NRequest.CallGuildPage(callback);

    public static void RequestUseItem(int stuffId, int count, int playerActorId, Callback callback) =>
        NRequest.RequestUseConsumeItem(stuffId, count, playerActorId, callback);
}
