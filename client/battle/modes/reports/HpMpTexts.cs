using System.Globalization;

namespace Client.Battle;

/// <summary>What a battle leaves of both sides, as the modes report it that keep wounds: "health,charge;" for each hero.</summary>
public sealed record HpMpTexts(string Heroes, string Enemies, string Beast, string EnemyBeast)
{
    private const string Nothing = "0,0;";

    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NActorGroup Group => Phase.ActorGroup;

    /// <param name="monsters">Each enemy keeps wounds of its own, under its own name; a team of heroes shares them.</param>
    public static HpMpTexts Of(EBattleRes result, bool monsters)
    {
        int beast = Group.ShenShou?.ActorInfo.ID ?? 0, enemyBeast = Group.EnemyShenShou?.ActorInfo.ID ?? 0;
        var heroes = Group.AttackList.Where(static hero => hero is not NActorEmpty).ToList();
        if (result == EBattleRes.EBR_Win)
        {
            string health = Text(Share(Phase.CurAttackHP, Phase.SumAttackHP));
            return new(
                string.Concat(heroes.Select(hero => $"{health},{Text(((NActorHero)hero).AngerValue)};")),
                string.Concat(Group.DefenceList.Select(static _ => Nothing)), $"{beast},{health}", $"{enemyBeast},0");
        }

        string left = Text(Share(Phase.CurDefenceHP, Phase.SumDefenceHP));
        return new(
            string.Concat(heroes.Select(static _ => Nothing)),
            string.Concat(Group.DefenceList.Select(enemy => monsters ? $"{enemy.InstanceID},{Text(Share(enemy.HP, enemy.OrigHP))};" : $"{left},0;")),
            $"{beast},0", monsters ? $"{enemyBeast},0" : $"{enemyBeast},{left}");
    }

    private static FP Share(FP part, FP whole) => whole > 0 ? TSMath.Max(0, part / whole) : FP.Zero;

    private static string Text(FP value) => value.AsFloat().ToString("G7", CultureInfo.InvariantCulture);
}
