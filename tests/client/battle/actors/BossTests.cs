/*
 * Tests how bosses shield, raise and leave each other, in a level whose first phase is rewritten
 * for each test. Begin puts a new row into the shared phase table, builds the battle and plays
 * until the first turn; Fell then takes a monster's whole health, and the test looks at states or
 * plays on. The constructor keeps the old row and Dispose puts it back. Changes to the map row
 * have to come before Begin, since the battle is built there.
 */
namespace Client.Tests;

public sealed class BossTests : IDisposable
{
    private const int Level = 300105;
    private const int FirstPhase = 3001051;
    /// <summary>
    /// The buff that bosses give each other while both stand. Only the tests that need the shield
    /// set it.
    /// </summary>
    private const int SideBySide = 325241;

    private readonly NSysPhaseInfo _phase;

    public BossTests()
    {
        GameData.Load();
        _phase = NGlobal.SysPhaseInfoList[FirstPhase]!;
        // Lets a boss raise its fallen partner, in all tests of the class.
        GameData.Change(NGlobal.MapInfoList[Level]!, nameof(NMapInfo.Boss_Revive_Skill), 1);
    }

    /// <summary>
    /// The table is static, so without this the next user of the level would meet the monsters of
    /// the last test.
    /// </summary>
    public void Dispose() => NGlobal.SysPhaseInfoList[FirstPhase] = _phase;

    [Fact]
    public void Bosses_shield_each_other_only_while_both_stand()
    {
        GameData.Change(NGlobal.MapInfoList[Level]!, nameof(NMapInfo.Boss_Alive_Buff), new[] { SideBySide });
        Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss, EMonsterType.EMT_Boss);
        var (first, second) = (NGlobal.MPhase.ActiveBoss[0], NGlobal.MPhase.ActiveBoss[1]);
        Assert.True(second.PDefence > second.OrigPDefence);

        // Losing all health gives only a false death while the partner stands, so Dead is called
        // as well to make the fall count.
        Fell(first);
        first.Dead();

        Assert.Equal(second.OrigPDefence, second.PDefence);
    }

    [Fact]
    public void A_fallen_boss_is_raised_by_its_partner_until_both_have_fallen()
    {
        var battle = Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss, EMonsterType.EMT_Boss);
        var (first, second) = (NGlobal.MPhase.ActiveBoss[0], NGlobal.MPhase.ActiveBoss[1]);

        Fell(first);
        Assert.Equal(EActorState.EAS_FalseDead, first.CurState);

        // Health is taken before the revival, since the partner pays for it: both end with 40 to
        // 50 percent of this value.
        var whole = second.HP;
        battle.RunUntil(() => !first.IsDead);
        Assert.InRange((first.HP / whole).AsFloat(), 0.4f, 0.5f);
        Assert.InRange((second.HP / whole).AsFloat(), 0.4f, 0.5f);

        // Now nobody is left to raise the other. The second fall has to turn the first boss's
        // false death into a real one too, and end the game.
        Fell(second);
        Fell(first);
        Assert.Equal((EActorState.EAS_Dead, EActorState.EAS_Dead), (first.CurState, second.CurState));
        Assert.True(battle.Field.IsControlState(EControlState.ECS_GAMEEND));
    }

    [Fact]
    public void A_boss_doesnt_raise_its_partner_with_its_last_health()
    {
        var battle = Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss, EMonsterType.EMT_Boss);
        var (first, second) = (NGlobal.MPhase.ActiveBoss[0], NGlobal.MPhase.ActiveBoss[1]);
        Fell(first);
        // With 1.5 health left, the skill must neither raise the partner nor cost the boss its own
        // life.
        second.HP = 1 + FP.Half;
        second.CanSkill();
        Assert.Equal((true, false), (first.IsDead, second.IsDead));
        battle.RunToEnd(0.1);
        Assert.Equal(EBattleRes.EBR_Win, battle.Result);
    }

    [Fact]
    public void An_executed_boss_stays_down()
    {
        var battle = Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss, EMonsterType.EMT_Boss);
        var (first, second) = (NGlobal.MPhase.ActiveBoss[0], NGlobal.MPhase.ActiveBoss[1]);
        // The buff kills for good: the state is EAS_Dead at once, not EAS_FalseDead, though a
        // partner stands who could help.
        NGlobal.MAction.OnActions([NewAction.Buff(EBuffType.EBT_Beheaded, "Param1=1;TurnCount=1")], first);
        Assert.Equal((EActorState.EAS_Dead, false), (first.CurState, second.IsDead));

        Fell(second);
        battle.RunToEnd(0.1);
        Assert.Equal(EBattleRes.EBR_Win, battle.Result);
    }

    [Fact]
    public void A_boss_comes_back_without_what_buffs_had_changed()
    {
        GameData.Change(NGlobal.MapInfoList[Level]!, nameof(NMapInfo.Boss_Alive_Buff), new[] { SideBySide });
        var battle = Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss, EMonsterType.EMT_Boss);
        var boss = NGlobal.MPhase.ActiveBoss[0];
        var shielded = boss.MDefence;
        Assert.True(shielded > boss.OrigMDefence);

        Fell(boss);
        // Being alive isn't enough, since the shield is compared below and needs its buff back
        // first.
        battle.RunUntil(() => !boss.IsDead && boss.BuffQueue.BuffObjList.Count > 0);

        // Exactly the old value: a shield left over from before the fall would be added twice, a
        // lost one would give less.
        Assert.Equal(shielded, boss.MDefence);
    }

    [Fact]
    public void A_boss_that_flees_takes_its_guards_along_and_the_others_fight_on()
    {
        var battle = Begin(EPhaseType.EPT_BossWarmUp, EMonsterType.EMT_Boss, EMonsterType.EMT_Guard, EMonsterType.EMT_Pawn);
        var foes = NGlobal.MPhase.ActorGroup.DefenceList;

        Fell(foes[0]);
        // The boss takes the guard along, while the pawn stays and keeps the phase going.
        Assert.Equal([true, true, false], foes.Select(static foe => foe.IsDead));

        Fell(foes[2]);
        battle.RunUntil(() => battle.Field.ActivePhaseIndex == 1);
    }

    [Fact]
    public void A_phase_that_two_bosses_flee_from_ends_with_the_second()
    {
        var battle = Begin(EPhaseType.EPT_BossWarmUp, EMonsterType.EMT_Boss, EMonsterType.EMT_Boss);
        // The loop runs over a copy, so a boss that leaves the list as it falls doesn't disturb
        // it.
        foreach (var boss in NGlobal.MPhase.ActiveBoss.ToArray())
            Fell(boss);
        battle.RunUntil(() => battle.Field.ActivePhaseIndex == 1);
    }

    [Fact]
    public void A_creature_that_comes_too_late_for_its_boss_falls_too()
    {
        var battle = Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss);
        var boss = NGlobal.MPhase.ActiveBoss[0];
        // The delay of 0.4 is the point: the boss falls while its creature is still on the way. If
        // the creature stayed, a foe would be left and the battle not won.
        var call = NewAction.Ring("RingTouchMode=ERTM_Last;DelayTime=0.4;Radius=1;TurnCount=3;SelectGroup=ESG_Diff;RingShapeType=ERST_Circle;SummonActor=130001");

        NGlobal.MAction.OnActions([call], boss);
        Fell(boss);
        battle.RunToEnd(0.1);

        Assert.Equal(EBattleRes.EBR_Win, battle.Result);
    }

    [Fact]
    public void The_soft_sides_of_a_boss_are_hidden_while_an_active_skill_opens()
    {
        var battle = Begin(EPhaseType.EPT_BossFinal, EMonsterType.EMT_Boss);
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var (seen, hero) = (new SoftSides(), (NActorHero)NGlobal.MPhase.ActiveActor!);
        // Shown starts as true, so a false one after the attack proves that the boss was told to
        // hide them.
        NGlobal.MPhase.ActiveBoss[0].Looks = seen;
        hero.CurCDs = [0];
        NGlobal.MPhase.PrepareActorASkill(0);

        NGlobal.MPhase.Attack(new(20, 60));
        Assert.False(seen.Shown);
        battle.RunUntil(() => hero.UsingASkill);
        Assert.True(seen.Shown);
    }

    /// <summary>Begins a level whose first phase has other monsters, none of which falls by itself.</summary>
    private static Battles Begin(EPhaseType type, params EMonsterType[] monsters)
    {
        // Repeats a cell once for each monster, since the lists of a row run side by side: two
        // monsters give "120101;120101".
        string Each(string cell) => string.Join(';', monsters.Select(_ => cell));
        // Sets the monsters 2 apart in one line: three of them stand at "-2,4;0,4;2,4".
        string places = string.Join(';', monsters.Select(static (_, i) => $"{2 * i - 2},4"));
        // Parses a table of one row from text, a line of column names and a line of cells, and
        // takes the row out by its ID.
        NGlobal.SysPhaseInfoList[FirstPhase] = GameData.Table<NSysPhaseInfoList>(
            "ID@PHASE_TYPE@MONSTER_ID@MONSTER_TYPE@MONSTER_POSITION@MONSTER_RADIUS@MONSTER_HP_RATIO@SCENE_ID\n"
            + $"{FirstPhase}@{(int)type}@{Each("120101")}@{string.Join(';', monsters.Select(static m => (int)m))}"
            + $"@{places}@{Each("0.5")}@{Each("90")}@121000;121000;121000;121000")[FirstPhase];
        GameData.Change(NGlobal.MapInfoList[Level]!, nameof(NMapInfo.monsterRank), 1);
        GameData.Change(NGlobal.MapInfoList[Level]!, nameof(NMapInfo.bossRank), 1);
        var battle = new Battles(Battles.Level(Level));
        // Plays on until the first turn, so that the tests find the monsters in their lists.
        battle.RunUntil(() => battle.Turns.Count == 1);
        return battle;
    }

    /// <summary>
    /// Takes exactly the health that is left, so it works after earlier losses too.
    /// </summary>
    private static void Fell(NActor monster) => monster.ChangeHP(new(-monster.HP));

    private sealed class SoftSides : ActorLooks
    {
        public bool Shown { get; private set; } = true;

        public override void WeakPoints(NBossWeakPoint points, bool show) => Shown = show;
    }
}
