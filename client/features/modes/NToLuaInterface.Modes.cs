namespace Client.Lua;

public static partial class NToLuaInterface
{
    private const int TowerAwards = 2;
    private const int SignInAwards = 3;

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

    /// <summary>The script is called before the player has the reward here, too.</summary>
    public static void RequestDemonTowerBoxRewards(int layer, Callback callback) => NRequest.RequestDemonTowerBoxReward(layer, reply =>
    {
        callback();
        NGlobal.MGame.UpdataAllCommonReward(reply.Rewards ?? new());
    });

    public static void RequestDemonTowerSkipLayers(Callback callback) => NRequest.RequestDemonTowerSkipLayer(rewards =>
    {
        NGlobal.MGame.UpdataAllCommonReward(rewards);
        callback();
    });

    public static void RequestGodRoad(bool isreset, Callback callback) => NRequest.RequestGodRoad(isreset, callback);

    /// <summary>The script is called when the chest is open, and again when the player has taken what is in it.</summary>
    public static void RequestGodRoadBoxReward(int index, Callback callback) => NRequest.RequestGodRoadBoxReward(index, callback);

    public static void GodRoadMopUpRequest(int mopupindex, Callback callback) => NRequest.RequestGodRoadMopUp(mopupindex, callback);

    public static void RequestResetCloisterMessage(Callback callback, int cost) => NRequest.RequestResetCloisterMessage(callback, cost);

    public static void RequestOpenAPvpPanel(Callback callback) => NRequest.ShowAPvpPanelRequest(callback);

    /// <summary>Fights whom the script has chosen.</summary>
    public static void RequestAPVPStart()
    {
        var arena = NGlobal.MGame.APvpPackage;
        if (arena.GetAPvpCompetitiorByUseId(arena.SelectUserId) is { } chosen)
            NRequest.APVPStartRequest(chosen);
    }

    /// <summary>Saves the three teams and their beasts if they differ from those that the server has.</summary>
    /// <param name="type">1 for attack, 2 for defence.</param>
    public static void UpdateAPVPPlayerTeam(
        int type, string team1, string team2, string team3, int shenshou1, int shenshou2, int shenshou3, Callback callback)
    {
        string[] teams = [team1, team2, team3];
        int[] beasts = [shenshou1, shenshou2, shenshou3];
        var known = NGlobal.MGame.APvpPackage.Lineup(type);
        if (type is TrioLineup.Attack or TrioLineup.Defence && known.Teams.SequenceEqual(teams) && known.ShenShou.SequenceEqual(beasts))
            callback();
        else
            NRequest.UpdateAPVPPlayerTeam(type, teams, beasts, callback);
    }

    public static void RequestAPvpReplace(Callback callback) => NRequest.APvpReplaceRequest(callback);

    public static void RequestAPvpCompetitiorHistoryList(Callback callback) => NRequest.APvpCompetitiorHistoryListRequest(callback);

    /// <summary>Saves the team and goes into the ancient dungeon with it.</summary>
    public static void AncientStart(string playerids, int PlayerTeam_Ancient_team, int shenShouId) =>
        NRequest.AncientStart(playerids, PlayerTeam_Ancient_team, shenShouId);

    public static void MasterGameChallengeStartRequest(int chanllengerId, string playerCardIds, string positionInfos, int rank)
    {
        NGlobal.MGame.SelectLevelType = LevelType.ELTypeCrossServerMasterPvp;
        NRequest.MasterGameChallengeStart(chanllengerId, playerCardIds, positionInfos, rank);
    }

    public static void CancelMatchFairBattleRequest(Callback callback) => NRequest.RequestCancelMatchFairBattle(callback);

    public static void RequestBuyTimer(int levelType) => NRequest.BuyTimerRequest((LevelType)levelType, 0);

    public static void RequestBuyCount(int levelType) => NRequest.BuyCountRequest((LevelType)levelType);

    public static void LuaCallGuildPage(Callback callback) => NRequest.CallGuildPage(callback);

    public static void RequestUseItem(int stuffId, int count, int playerActorId, Callback callback) =>
        NRequest.RequestUseConsumeItem(stuffId, count, playerActorId, callback);

    /// <param name="selectId">What the player has chosen from the chest.</param>
    public static void RequestOpenChestPool(int playerItemId, int count, int selectId, Callback<List<NRewardItemData>> callback) =>
        NRequest.RequestOpenChestPool(playerItemId, count, selectId, reply => callback(RewardGains.Of(reply)));
}
