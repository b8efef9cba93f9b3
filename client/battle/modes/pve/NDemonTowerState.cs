using System.Globalization;

namespace Client.Battle;

/// <summary>A storey of the tower. Heroes keep their wounds from storey to storey, and foes keep theirs until they are beaten.</summary>
public sealed class NDemonTowerState : NPVEState
{
    public override FP HealRatio => Parameters.DemonTowerHealRatio;

    public override void InitPhase()
    {
        base.InitPhase();
        var standing = new HashSet<string>();
        foreach (string foe in Record.allBossHp.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            if (foe.Split(',') is not [var id, var health] || !float.TryParse(health, CultureInfo.InvariantCulture, out float left))
                continue;

            standing.Add(id);
            Carry(id, FP.FromFloat(left), FP.Zero);
        }

        if (standing.Count > 0)
            SysPhaseInfos = [SysPhaseInfos[0].With(place => standing.Contains(place.AsText())), .. SysPhaseInfos[1..]];
    }

    protected override void Enter() => Carry(CurAttackInfoList, KeptHealth.Tower);

    /// <summary>The server hears nothing: whoever leaves hasn't fought.</summary>
    protected override void RequestQuitLevel(EBattleRes eBR) => ExitLevel(null);

    protected override void RequestEndLevel(EBattleRes eBR) =>
        Field.Reports.TowerEnd(this, eBR, HpMpTexts.Of(eBR, monsters: true), ExitLevel);
}
