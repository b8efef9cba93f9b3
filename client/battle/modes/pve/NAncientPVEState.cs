/*
 * Adds a finale to an ancient dungeon battle, steered by two flags of the player's package.
 * FinaleEffects names the effects that Finale will show, and Finale plays them as a routine with
 * pauses between. The result is reported through Field.Reports, which gets ExitLevel as its
 * callback.
 */
using System.Collections;

namespace Client.Battle;

/// <summary>A battle of the ancient dungeon against monsters. The first of two may end with something that the winners didn't expect.</summary>
public sealed class NAncientPVEState : NPVEState
{
    private const string Fog = "vfx_g_n_miwu_01_Ancient";
    private const string Charm = "vfx_g_n_meihuo_01";
    private const int Shock = 1, FogTime = 3, RevivalTime = 2;

    private static NDataAncientPackage Ancient => NGlobal.MGame.AncientPackage;

    public override IEnumerable<string> FinaleEffects =>
        Ancient.ismiwu ? [Fog, .. CurAttackInfoList.Select(static _ => Charm)] : Ancient.isrevive ? [NActorBoss.Revival] : [];

    public override IEnumerator Finale()
    {
        // The finale starts at normal speed, whatever speed the battle ran at.
        Time.Scale = 1;
        if (Ancient.ismiwu)
        {
            View.ShowOnField(Fog);
            foreach (var hero in Phase.ActorGroup.AttackList)
                hero.Looks.PlayEffect("OnCharm", Charm);
            yield return (FP)FogTime;
        }

        if (Ancient.isrevive)
        {
            yield return (FP)Shock;
            foreach (var boss in Phase.ActiveBoss)
                boss.BossRebornEffect();
            // Revival takes 1 + 2 = 3 seconds in all; with the fog before it, 6.
            yield return (FP)RevivalTime;
        }
    }

    protected override void RequestEndLevel(EBattleRes eBR) => Field.Reports.AncientEnd(eBR, ExitLevel);
}
