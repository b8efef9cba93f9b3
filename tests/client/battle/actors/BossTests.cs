namespace Client.Tests;

public sealed class BossTests : IDisposable
{
    private const int Level = 300105;
    private const int FirstPhase = 3001051;

    private readonly NSysPhaseInfo _phase;

    public BossTests()
    {
        GameData.Load();
        _phase = NGlobal.SysPhaseInfoList[FirstPhase]!;
        NGlobal.MapInfoList[Level]!.Boss_Revive_Skill = 1;
        NGlobal.SysPhaseInfoList[FirstPhase] = GameData.Table<NSysPhaseInfoList>(
            "ID@PHASE_TYPE@MONSTER_ID@MONSTER_TYPE@MONSTER_POSITION@MONSTER_RADIUS@MONSTER_HP_RATIO@SCENE_ID\n"
            + $"{FirstPhase}@4@120101;120101@3;3@-2,4;2,4@1;1@90;90@121000;121000;121000;121000")[FirstPhase];
    }

    public void Dispose()
    {
        NGlobal.MapInfoList[Level]!.Boss_Revive_Skill = 0;
        NGlobal.SysPhaseInfoList[FirstPhase] = _phase;
    }

    [Fact]
    public void A_fallen_boss_is_raised_by_its_partner_until_both_have_fallen()
    {
        var battle = new Battles(Battles.Level(Level));
        battle.RunUntil(() => battle.Turns.Count == 1);
        var (first, second) = (NGlobal.MPhase.ActiveBoss[0], NGlobal.MPhase.ActiveBoss[1]);

        Fell(first);
        Assert.Equal(EActorState.EAS_FalseDead, first.CurState);

        var whole = second.HP;
        battle.RunUntil(() => !first.IsDead);
        Assert.InRange((first.HP / whole).AsFloat(), 0.4f, 0.5f);
        Assert.InRange((second.HP / whole).AsFloat(), 0.4f, 0.5f);

        Fell(second);
        Fell(first);
        Assert.Equal((EActorState.EAS_Dead, EActorState.EAS_Dead), (first.CurState, second.CurState));
        Assert.True(battle.Field.IsControlState(EControlState.ECS_GAMEEND));
    }

    private static void Fell(NActor boss) => boss.ChangeHP(new(-boss.HP));
}
