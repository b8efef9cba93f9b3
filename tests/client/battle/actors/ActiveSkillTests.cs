namespace Client.Tests;

public class ActiveSkillTests
{
    public static IEnumerable<TheoryDataRow<int>> Heroes
    {
        get
        {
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
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var hero = (NActorHero)NGlobal.MPhase.ActiveActor!;

        Assert.False(NGlobal.MPhase.PrepareActorASkill(0));
        NGlobal.MPhase.PrepareActorASkill(0);
        hero.CurCDs = [0];
        Assert.True(NGlobal.MPhase.PrepareActorASkill(0));
        Assert.True(NGlobal.MPhase.Attack(new(20, 60)));
        Assert.False(NGlobal.MPhase.PrepareActorASkill(0));
        battle.RunUntil(() => hero.UsingASkill);
        battle.RunUntil(() => battle.Turns.Count == 2);

        Assert.Equal((false, EActorState.EAS_Sleep), (hero.UsingASkill, hero.CurState));
        Assert.InRange(hero.CurCDs[0], 1, hero.HeroInfo.ASkillCDs[3].AsInt());
        Assert.Equal(1, hero.SkillCountDict[NActorHero.ASkillIndex]);
    }
}
