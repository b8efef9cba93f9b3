using System.Globalization;

namespace Client.Features;

/// <summary>How far the player has climbed in the demon tower.</summary>
public sealed class NDataPataPackage : NDataPackage
{
    private const int HighestShownLayer = 5;
    private const int StoreyOpensAtLevel = 801;

    /// <summary>The rewards that wait: their ids, each with a 1.</summary>
    public Dictionary<int, int> SyncPataAwardsId { get; } = [];

    public int curLayer { get; set; }

    /// <summary>The layer that the tower's panel shows.</summary>
    public int SLayer { get; set; } = 1;
    public int LastDemonTowerLayer { get; set; }

    /// <summary>The player may leave out some layers.</summary>
    public bool IsSkip { get; set; }

    /// <summary>What the last battle has left of the foes.</summary>
    public string bossHpMp { get; set; } = "";

    /// <summary>The level of a storey that was won and has left something; 0 for none.</summary>
    public int WaitingLevel { get; private set; }

    /// <summary>Which page a script has open, and the score that it counts up to.</summary>
    public int ViewIndex { get; set; }
    public int MaxScore { get; set; }

    /// <summary>The tower sinks by a storey just now.</summary>
    public bool isMoveing { get; set; }

    /// <summary>What the rewards that were taken have brought, once <see cref="SetPataAllMoney"/> has counted it for a script.</summary>
    public int AddRmb { get; set; }
    public int AddGlod { get; set; }
    public int AddPataCurrency { get; set; }

    public int demonPoint
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_histroyLayerLabel", value.AsText());
        }
    }

    /// <summary>A reward waits.</summary>
    public bool DemonTowerDot
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_demonTowerPoint", value);
            NForestRoot.Broadcast("_demonTowerBtnPoint", value);
        }
    }

    public override void SetData(object? pData)
    {
        if (pData is SyncDemonTowerResponse tower)
        {
            int highest = NGlobal.SysConfig.GetIntArrayValue("Pata_Show_Layer")?.ElementAtOrDefault(HighestShownLayer) ?? 0;
            SLayer = curLayer = tower.Layer == 0 ? 1 : highest > 0 ? Math.Min(tower.Layer, highest) : tower.Layer;
            Take(tower);
            DemonTowerDot = GetAwardBtnDot();
        }

        base.SetData(pData);
    }

    /// <summary>The tower after a battle, a skip or a reward.</summary>
    /// <param name="response">Null when the server has left it out, which changes nothing.</param>
    public void SetSyncDemonTower(SyncDemonTowerResponse? response)
    {
        if (response is null)
            return;

        int before = demonPoint;
        (curLayer, bossHpMp) = (response.Layer, response.EnemyHpMp);
        Take(response);
        if (demonPoint != before)
            NGlobal.MBehavior.DemonPoint(demonPoint - before);
    }

    /// <summary>The share of health that the first foe of the storey has left.</summary>
    public float GetBossBlood() => bossHpMp.Length == 0 ? 1
        : bossHpMp.Split(';')[0].Split(',').ElementAtOrDefault(1) is { } left && float.TryParse(left, CultureInfo.InvariantCulture, out float health) ? health : 0;

    /// <summary>Why the player can't fight in the present storey yet.</summary>
    public string? WhyClosed() => NGlobal.MapInfoList[NGlobal.SysDemonTowerList.GetLevelIdByLayer(curLayer)] is { } level && level.rankLimit > NGlobal.MGame.playerInfo.Level
        ? NManagerLanguage.TextByKeyAndValue(StoreyOpensAtLevel, level.rankLimit) : null;

    /// <param name="rankDown">The storey that the award is for.</param>
    public int GetPataAwardStateById(int rankDown, int awardId) =>
        SyncPataAwardsId.ContainsKey(awardId) ? AwardState.Waits : NGlobal.MGame.playerInfo.HistoryMaxTowerLayer < rankDown ? AwardState.NotReached : AwardState.Taken;

    public void SetPataAllMoney(int rankType) => (AddRmb, AddGlod, AddPataCurrency) = (
        TakenAwards.Sum(rankType, CommonAwardType.RMB), TakenAwards.Sum(rankType, CommonAwardType.GOLD), TakenAwards.Sum(rankType, CommonAwardType.DEMON_TOWER_CURRENCY));

    private void Take(SyncDemonTowerResponse tower) =>
        (IsSkip, WaitingLevel, demonPoint) = (tower.IsSkip, tower.LastLevelId, tower.DemonPoint);

    public bool GetAwardBtnDot() => SyncPataAwardsId.Count > 0;
}
