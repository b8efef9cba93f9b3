using System.Globalization;

namespace Client.Battle;

/// <summary>How far the player has climbed in the demon tower.</summary>
public sealed class NDataPataPackage : NDataPackage
{
    private const int HighestShownLayer = 5;

    /// <summary>The rewards that wait, by their ids.</summary>
    public HashSet<int> SyncPataAwardsId { get; } = [];

    public int curLayer { get; private set; }

    /// <summary>The layer that the tower's panel shows.</summary>
    public int SLayer { get; set; } = 1;
    public int LastDemonTowerLayer { get; set; }

    /// <summary>The player may leave out some layers.</summary>
    public bool IsSkip { get; set; }

    /// <summary>What the last battle has left of the foes.</summary>
    public string bossHpMp { get; private set; } = "";

    public int demonPoint
    {
        get;
        private set
        {
            field = value;
            NForestRoot.Broadcast("_histroyLayerLabel", value.ToString(CultureInfo.InvariantCulture));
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
            IsSkip = tower.IsSkip;
            demonPoint = tower.DemonPoint;
            DemonTowerDot = GetAwardBtnDot();
        }

        base.SetData(pData);
    }

    /// <summary>The tower after a battle, a skip or a reward.</summary>
    public void SetSyncDemonTower(SyncDemonTowerResponse response)
    {
        (curLayer, IsSkip, bossHpMp) = (response.Layer, response.IsSkip, response.EnemyHpMp);
        demonPoint = response.DemonPoint;
    }

    public bool GetAwardBtnDot() => SyncPataAwardsId.Count > 0;
}
