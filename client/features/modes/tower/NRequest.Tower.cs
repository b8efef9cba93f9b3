/*
 * Sends the tower's requests and writes the replies into the game's packages before any callback
 * runs, so callers read fresh state. A battle goes from DemonTowerStart, which picks the level and
 * settles the team, through RequestDemonTowerStart, which builds the scene, to
 * RequestDemonTowerEnd, which reports the outcome. SelectLevelID links these steps and must stay
 * unchanged between them.
 */
namespace Client.Net;

/// <summary>The tower: its storeys, what they give, and the way past those that the player knows.</summary>
public static partial class NRequest
{
    /// <summary>
    /// The least number of places in a battle scene: three heroes get one Nobody added, while four
    /// or more get none.
    /// </summary>
    private const int TeamPlaces = 4;

    private static readonly OwnedCardInfo Nobody = new() { Id = NConstValue.EmptyActorID, ActorId = NConstValue.EmptyActorID };

    public static void RequestSyncDemonTower(Callback callBack) => Send(Rpcs.SyncDemonTower, new(), reply =>
    {
        NGlobal.MGame.PataPackage.SetSyncDemonTower(reply);
        callBack();
    });

    /// <summary>Opens what a storey that was won has left. Whoever asks shows it and then takes it.</summary>
    public static void RequestDemonTowerBoxReward(int layer, Callback<DemonTowerBoxRewardResponse> callback) =>
        Send(Rpcs.DemonTowerBoxReward, new() { Layer = layer }, reply =>
        {
            // Synced before the callback, so that whoever shows the reward already sees the new
            // tower state.
            NGlobal.MGame.PataPackage.SetSyncDemonTower(reply.Res);
            callback(reply);
        });

    public static void RequestDemonTowerSkipLayer(Callback<CommonRewardRes> callback) => Send(Rpcs.DemonTowerSkipLayer, new(), reply =>
    {
        var tower = NGlobal.MGame.PataPackage;
        Take(heroes: reply.OwnedCardInfo);
        tower.SetSyncDemonTower(reply.Res);
        // SetSyncDemonTower moves only curLayer, so the shown layer is brought along here, without
        // the sinking animation.
        tower.SLayer = tower.curLayer;
        callback(reply.Rewards ?? new());
        NGlobal.MBehavior.PataSkipLevel();
    });

    /// <summary>Begins the present storey.</summary>
    public static void DemonTowerStart(string playerids, int teamid, int shenShouId)
    {
        var game = NGlobal.MGame;
        // Set before WithTeam, because RequestDemonTowerStart reads the level from here when it
        // runs.
        game.SelectLevelID = NGlobal.SysDemonTowerList.GetLevelIdByLayer(game.PataPackage.curLayer);
        WithTeam(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, playerids, teamid, shenShouId, RequestDemonTowerStart);
    }

    public static void RequestDemonTowerEnd(EBattleRes eBR, string sMD5, HpMpTexts left, Callback<LevelEndData> callback)
    {
        var game = NGlobal.MGame;
        var request = new DemonTowerEndRequest
        {
            LevelId = game.SelectLevelID,
            LevelClear = eBR == EBattleRes.EBR_Win,
            BossHpMp = left.Enemies,
            UserActorHpMp = left.Heroes,
            ShenShouHp = left.Beast,
            UserData = sMD5,
            ClearCount = NGlobal.MBattleField.CurrentRound,
        };
        // Kept at once, so the foes' remaining health is known before the reply, and stays if the
        // reply has no Res. Otherwise the server's text replaces it.
        game.PataPackage.bossHpMp = left.Enemies;
        Report(Rpcs.DemonTowerEnd, request, reply =>
        {
            var heroes = TakeHeroes(reply.OwnedCardInfo, game.demonTowerMercenaryInfo);
            game.ShenShouPackage.AddOwnedShenShou(reply.OwnedShenShouInfo);
            // Worked out while game.playerInfo still holds the player from before the reply; keep
            // it above the assignment below.
            var coins = RewardGains.Of(reply.PlayerInfo, CommonAwardType.DEMON_TOWER_CURRENCY);
            if (reply.PlayerInfo is { } player)
            {
                game.playerInfo = player;
                NGlobal.MBehavior.PataMaxLayer();
            }

            game.PataPackage.SetSyncDemonTower(reply.Res);
            // Only a battle that wasn't won clears the stored team; after a victory the same
            // heroes stay chosen.
            if (!request.LevelClear)
                ForgetTeam(PlayerTeamIndex.PlayerTeam_DEMON_TOWER);
            // Both hero lists are the same object, so comparing old with new shows no growth.
            callback(new() { result = request.LevelClear, coins = coins, ownedCardInfo = heroes, oldOwnedCardInfo = heroes });
        });
    }

    private static void RequestDemonTowerStart() => Send(Rpcs.DemonTowerStart, new() { LevelId = NGlobal.MGame.SelectLevelID }, reply =>
    {
        var start = reply.LevelStart ?? new();
        var scene = LevelScene(EGameType.EGT_DemonTower, start);
        // Hired heroes are updated in their own list, and the rest in the player's; the scene gets
        // them all, padded with empty places.
        scene.playerCardInfo = Fill(TakeHeroes(start.OwnedCardInfo, NGlobal.MGame.demonTowerMercenaryInfo));
        scene.allBossHp = reply.BossHpMp;
        StartGame(scene);
        NGlobal.MBehavior.DemonTowerLevel();
    });

    /// <summary>Empty places take turns as well, so wounds and places stay with their heroes.</summary>
    private static List<OwnedCardInfo> Fill(List<OwnedCardInfo> heroes) =>
        [.. heroes, .. Enumerable.Repeat(Nobody, Math.Max(0, TeamPlaces - heroes.Count))];

    /// <summary>Takes over the records of heroes; one who is only hired never joins the player's.</summary>
    private static List<OwnedCardInfo> TakeHeroes(IEnumerable<OwnedCardInfo> heroes, List<MercenaryInfo> hired)
    {
        // Copied once, so the sequence is walked a single time and the caller gets a list of its
        // own.
        List<OwnedCardInfo> all = [.. heroes];
        foreach (var hero in all)
        {
            // Matches only when exactly one mercenary is hired and the ids agree; an empty or
            // longer list sends the hero to the player's own records.
            if (hired is [var guest] && guest.OwnedCardInfo?.Id == hero.Id)
                hired[0] = guest.With(g => g.OwnedCardInfo = hero);
            else
                NGlobal.MActor.ReplaceOwnedCardInfoEx(hero);
        }

        return all;
    }

    /// <summary>The heroes of a team have fallen. One that isn't known here comes from the server when it is needed.</summary>
    private static void ForgetTeam(PlayerTeamIndex slot)
    {
        // Empties the heroes and the beast but keeps the TeamId. A slot with no team is left
        // alone.
        if (NGlobal.MGame.GetPlayerTeam(slot) is { } team)
            NGlobal.MGame.SetPlayerTeam(slot, "", team.TeamId, null, 0);
    }
}
