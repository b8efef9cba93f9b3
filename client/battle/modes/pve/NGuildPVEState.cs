/*
 * Carries a guild boss's health from battle to battle. InitPhase reads the remaining share from
 * the start record, GetHPRatio applies it to bosses alone, and RequestQuitLevel stores what is
 * left as a percentage.
 */
using System.Globalization;

namespace Client.Battle;

/// <summary>The boss of a guild begins with what the guild has left of it.</summary>
public sealed class NGuildPVEState : NPVEState
{
    /// <summary>
    /// Stays 1, full health, when the record's text is empty.
    /// </summary>
    private FP _bossHp = 1;

    public override void InitPhase()
    {
        base.InitPhase();
        if (Record.allBossHp.Length > 0)
            _bossHp = FP.FromDouble(double.Parse(Record.allBossHp, CultureInfo.InvariantCulture));
        View.ShowRank(Record.GuildDamage ?? []);
    }

    public override FP GetHPRatio(NActor pActor) => pActor is NActorBoss ? _bossHp : 1;

    protected override void RequestEndLevel(EBattleRes eBR)
    {
        if (eBR == EBattleRes.EBR_Win)
            View.LeaveGuildBoss(() => Field.Reports.GuildBossEnd(() => ExitLevel(null)));
        else
            RequestQuitLevel(eBR);
    }

    protected override void RequestQuitLevel(EBattleRes eBR)
    {
        // Rounded up, so a boss with 1 of 1000 left counts as 1 percent, not 0. Without an active
        // boss the stored value stays.
        if (Phase.ActiveBoss is [var boss, ..])
            NGlobal.MGame.GuildPackage.GuildLevelPackage.SetBossBloodPercent(Math.Ceiling(boss.HP.AsDouble() * 100 / boss.OrigHP.AsDouble()));
        View.LeaveGuildBoss(() => ExitLevel(null));
    }
}
