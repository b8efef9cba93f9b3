/*
 * Shows the tower and starts what the player can do in it: fight the present floor, skip floors,
 * open the waiting box or see the ranking awards. OpenPanel draws at once from the data at hand,
 * then asks the server and draws again when the reply is in. Draw sets the panel's own nodes and
 * pushes the rest by key to whatever listens. OpenBox and Skip both end in Show, which passes the
 * server's rewards to NRequest.Take only in the callback of the reward window.
 */
namespace Client.Features;

/// <summary>The tower, storey by storey. It sinks by one when a storey is won.</summary>
public sealed class UILuaPata : NViewBase
{
    [Authored] public Button m_startFight { get; set; } = null!;
    [Authored] public Label m_fightLevelNum { get; set; } = null!;

    /// <summary>What the last storey has left.</summary>
    [Authored] public Node m_getZoneAwardsBtn { get; set; } = null!;

    /// <summary>The way past storeys that the player knows.</summary>
    [Authored] public Node skip { get; set; } = null!;

    private static NDataPataPackage Tower => NGlobal.MGame.PataPackage;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    /// <summary>
    /// GetLevelIdByLayer gives 0 for a floor that is not in the list, so a curLayer above the
    /// highest floor counts as done.
    /// </summary>
    private static bool IsDone => NGlobal.SysDemonTowerList.GetLevelIdByLayer(Tower.curLayer) == 0;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        NGlobal.MGame.SelectLevelType = LevelType.ELTYPE_DEMON;
        Draw();
        // A battle may have earned something, and a new day may have begun.
        NRequest.RequestSyncDemonTower(() =>
        {
            Draw();
            // The table has just been drawn at SLayer. If curLayer is already higher, that floor
            // is pushed as well, so that the move to it can be shown.
            if (Tower.SLayer < Tower.curLayer)
                Push("_pataAnimal", Tower.curLayer);
        });
        NManagerNet.Instance.Look(static () => NRequest.RequestSyncRankingAwards((int)RankingType.ALL_DEMON_TOWER, static () => { }));
    }

    /// <summary>
    /// SelectLevelType is shared with other panels, and NUIWidgetTrial.Choose sets it too, so it is
    /// set again on each refresh.
    /// </summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        NGlobal.MGame.SelectLevelType = LevelType.ELTYPE_DEMON;
        Draw();
    }

    public void Fight()
    {
        if (IsDone)
            Views.Tip("tower_done");
        else if (Tower.WhyClosed() is { } refusal)
            Views.Say(refusal);
        else
            ChooseTeam();
    }

    public void OpenAwards() =>
        NRequest.RequestSyncRankingAwards((int)RankingType.ALL_DEMON_TOWER, static () => Views.Replace("UIDemonTowerRankAwards"));

    public void OpenBox()
    {
        // WaitingLevel holds a level id, but the request needs the id of the floor, so the floor
        // is looked up by its level. Without a match nothing is sent.
        if (NGlobal.SysDemonTowerList.ElementList.Find(static storey => storey.LevelId == Tower.WaitingLevel) is not { } won)
            return;

        NRequest.RequestDemonTowerBoxReward(won.ID, reply =>
        {
            Draw();
            Show(reply.Rewards, [.. AwardsOf(won)]);
        });
    }

    public void Skip()
    {
        // Read before the request, because curLayer is expected to have moved when the reply
        // comes. If it goes from 5 to 9, the awards of floors 5 to 8 are listed.
        int first = Tower.curLayer;
        NRequest.RequestDemonTowerSkipLayer(rewards =>
        {
            Draw();
            var things = AwardsOf(first, Tower.curLayer - 1);
            // The coins are taken from the player data in the reply and not from the floors' award
            // lists, so they are added after the sum.
            if (RewardGains.Of(rewards.PlayerInfo, CommonAwardType.DEMON_TOWER_CURRENCY) is { } coins)
                things.Add(coins);
            Show(rewards, things);
        });
    }

    private void Show(CommonRewardRes? given, List<NRewardItemData> rewards) => Lobby?.OpenRewardInfo(rewards, ERewardTip.Box, () =>
    {
        // The rewards are taken even if this panel has gone in the meantime; only the drawing
        // needs it alive.
        NRequest.Take(given);
        // There may be coins among them.
        if (this.Alive())
            Draw();
    });

    /// <summary>
    /// Both ends of the range count, and a last below first gives an empty list. Equal awards are
    /// summed: 100 of a thing on one floor and 150 on the next make one entry of 250. RewardVip is
    /// part of the key, so entries that differ in it stay apart.
    /// </summary>
    private static List<NRewardItemData> AwardsOf(int first, int last) =>
    [
        .. from storey in NGlobal.SysDemonTowerList.ElementList
           where storey.ID >= first && storey.ID <= last
           from award in AwardsOf(storey)
           group award.AwardCount by (award.RewardVip, award.AwardType, award.AwardId) into same
           select new NRewardItemData { AwardType = same.Key.AwardType, AwardId = same.Key.AwardId, AwardCount = same.Sum(), RewardVip = same.Key.RewardVip },
    ];

    private static IEnumerable<NRewardItemData> AwardsOf(NSysDemonTower storey) =>
        storey.AwardList.Concat(NGlobal.SysDemonTowerList.GetDemonTowerVipAwards(storey.ID, NGlobal.MGame.Vip.VipLevel) ?? []);

    /// <summary>
    /// Fight calls this only when IsDone is false, so the level chosen here is not 0.
    /// </summary>
    private static void ChooseTeam()
    {
        NGlobal.MGame.SelectLevelID = NGlobal.SysDemonTowerList.GetLevelIdByLayer(Tower.curLayer);
        NRequest.RequestPlayerTeam(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, GuildMercenaryIndex.DEMONTOWER_MER);
    }

    private void Draw()
    {
        m_startFight.ShowReady(!IsDone);
        m_fightLevelNum.Text = IsDone ? "" : NManagerLanguage.TextByKeyAndValue("tower_storey", Tower.curLayer);
        m_getZoneAwardsBtn.SetActive(Tower.WaitingLevel != 0);
        skip.SetActive(Tower.IsSkip);
        Push("_demonTowerPoint", Tower.DemonTowerDot);
        Push("_pataTable", Tower.SLayer);
        Push("_towerCoins", NGlobal.MGame.playerInfo.DemonTowerGold.AsText());
    }
}
