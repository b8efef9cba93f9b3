/*
 * Tests creatures that heroes leave on the field through a ring with SummonActor: where their
 * strength comes from and how long they stay.
 */
namespace Client.Tests;

public class SummonTests
{
    [Fact]
    public void A_summon_takes_its_strength_from_its_maker_outlives_it_and_leaves_after_its_turns()
    {
        _ = new Battles(Battles.Level(300101));
        var group = NGlobal.MPhase.ActorGroup;
        var hero = (NActorHero)group.AttackList[0];
        var action = NewAction.Ring("RingTouchMode=ERTM_Last;Radius=1;Count=1;TurnCount=3;SelectGroup=ESG_Diff;RingShapeType=ERST_Circle;SummonActor=130001");

        NGlobal.MAction.OnActions([action], hero);

        var summon = (NActorSummon)Assert.Single(group.AttackSummonList);
        var (row, card) = (NGlobal.SummonInfoList[130001]!, hero.OwnedCardInfo);
        // The summon's row holds factors, which are multiplied by the values of its maker's card.
        Assert.Equal((row.HPDefault * (int)card.Blood, row.PAttackDefault * (int)card.PhysicalAttack), (summon.OrigHP, summon.PAttack));

        hero.SetState(EActorState.EAS_Dead);
        // The ring dies with its maker, but the summon made through it lives on.
        Assert.Equal(EActorState.EAS_Dead, Assert.Single(group.RingList).CurState);
        // ResetTurn is called directly in place of whole turns. The summon survives the first call
        // and falls at the second.
        summon.ResetTurn();
        Assert.False(summon.IsDead);
        summon.ResetTurn();
        Assert.True(summon.IsDead);
    }

    [Fact]
    public void Who_has_practised_leaves_a_stronger_hound()
    {
        var record = Battles.Level(300101);
        record.playerCardInfo = [Battles.Card(1, 110007, 560, 165, 60)];
        // Has to be set before the battle is built from the record.
        record.playerCardInfo[0].Skill1Level = 5;
        var battle = new Battles(record);
        battle.Field.AutoBattle = false;
        battle.RunUntil(static () => NGlobal.MPhase.ActiveActor is { CurState: EActorState.EAS_Idle });
        var pip = (NActorHero)NGlobal.MPhase.ActiveActor!;

        // Runs the standing part of the skill alone, without a launch and without ending the turn.
        pip.ActionFSkillNow(pip.SADict[NActorHero.ASkillStandIndex]!.FSkills, needEnd: false);

        // 165 is the number given to the card above. The practised skill has to add exactly 4 * 5
        // = 20 to the plain strength.
        var plain = NGlobal.SummonInfoList[130001]!.PAttackDefault * 165;
        battle.RunUntil(() => NGlobal.MPhase.ActorGroup.AttackSummonList is [var hound] && hound.PAttack == plain + 4 * 5);
    }
}
