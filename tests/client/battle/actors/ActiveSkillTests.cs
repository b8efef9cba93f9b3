/*
 * Plays battles in which a hero launches with its charged active skill, and checks the charge, the
 * phases of the skill and the end of the turn. Data rows are changed before the Battles is built,
 * then the hero is charged by setting its countdown to zero, PrepareActorASkill arms the skill,
 * and Attack launches it. Everything is read through the static NGlobal, which holds the current
 * battle.
 */
namespace Client.Tests;

public class ActiveSkillTests
{
    public static IEnumerable<TheoryDataRow<int>> Heroes
    {
        get
        {
            // The rows are listed before any test has run, so the tables have to be loaded here.
            GameData.Load();
            return NGlobal.SysActorList.ElementList.Select(static hero => new TheoryDataRow<int>(hero.ID));
        }
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void A_charged_skill_takes_the_place_of_a_plain_launch_and_must_charge_anew(int id)
    {
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_PVPTest;
        record.playerCardInfo![0].ActorId = id;
        var battle = new Battles(record);
        // With automatic play off, the hero waits in EAS_Idle until the test launches it.
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var hero = (NActorHero)NGlobal.MPhase.ActiveActor!;

        // An uncharged skill is refused, and asking twice mustn't spoil the later request that
        // succeeds.
        Assert.False(NGlobal.MPhase.PrepareActorASkill(0));
        NGlobal.MPhase.PrepareActorASkill(0);
        hero.CurCDs = [0];
        Assert.True(NGlobal.MPhase.PrepareActorASkill(0));
        Assert.True(NGlobal.MPhase.Attack(new(20, 60)));
        // The launch has used up the charge, even before the skill itself is seen running.
        Assert.False(NGlobal.MPhase.PrepareActorASkill(0));
        battle.RunUntil(() => hero.UsingASkill);
        battle.RunUntil(() => battle.Turns.Count == 2);

        Assert.Equal((false, EActorState.EAS_Sleep), (hero.UsingASkill, hero.CurState));
        // At least 1, so the countdown has begun anew, and at most the full one from the hero's
        // row.
        Assert.InRange(hero.CurCDs[0], 1, hero.HeroInfo.ASkillCDs[3].AsInt());
        Assert.Equal(1, hero.SkillCountDict[NActorHero.ASkillIndex]);
    }

    /// <summary>By the bits of the number, the skill also stands before the run, strikes on it and strikes where it ends.</summary>
    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7)]
    public void A_first_attack_ends_its_turn_whatever_else_the_skill_does(int others)
    {
        GameData.Load();
        var (row, info) = (NGlobal.ASkillInfoList[810101]!, NGlobal.HeroInfoList[110001]!);
        // This takes the value of StateAttack before the loop below may clear it, so the first
        // attack exists in all eight cases.
        GameData.Change(row, nameof(row.StateFirstAttack), row.StateAttack);
        GameData.Change(info, nameof(info.StateFirstAttackSpeed), (FP)1000);
        foreach (var (i, phase) in ((string[])[nameof(row.StateStand), nameof(row.StateAttack), nameof(row.StateStop)]).Index())
        {
            // A clear bit removes the phase. For 5, binary 101, the stand and the stop stay and
            // the attack on the run goes.
            if ((others >> i & 1) == 0)
                GameData.Change(row, phase, null);
        }

        var battle = new Battles(Battles.Level(300101));
        var hero = Charged(battle);
        // Aims along the line to the first foe, so that the hero meets somebody and the first
        // attack can happen.
        Assert.True(NGlobal.MPhase.Attack((NGlobal.MPhase.ActorGroup.DefenceList[0].FieldPlace - hero.FieldPlace) * 10));
        battle.RunUntil(() => hero.CurState == EActorState.EAS_FirstAttack);
        // The second turn only comes if the first has ended, so a skill stuck in a phase would
        // never get here.
        battle.RunUntil(() => battle.Turns.Count == 2);
    }

    [Fact]
    public void A_skill_with_a_range_aims_far_and_still_ends_its_turn()
    {
        GameData.Load();
        GameData.Change(NGlobal.ASkillInfoList[810101]!, nameof(NASkillInfo.RangeTypes), new[] { EHintType.EHT_Range });
        var battle = new Battles(Battles.Level(300101));
        var hero = Charged(battle);

        hero.ShowDir(new(20, 60));
        // While aiming, the preview moves at ten times the speed. Attack has to put the ordinary
        // speed back, or the hero would be launched with the tenfold one.
        Assert.Equal(hero.Speed * 10, hero.Move!.Speed);
        Assert.True(NGlobal.MPhase.Attack(new(20, 60)));
        Assert.Equal(hero.Speed, hero.Move.Speed);
        battle.RunUntil(() => hero.UsingASkill);
        battle.RunUntil(() => battle.Turns.Count == 2);
    }

    /// <summary>The first hero, whose next launch uses its skill.</summary>
    private static NActorHero Charged(Battles battle)
    {
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var hero = (NActorHero)NGlobal.MPhase.ActiveActor!;
        hero.CurCDs = [0];
        Assert.True(NGlobal.MPhase.PrepareActorASkill(0));
        return hero;
    }
}
