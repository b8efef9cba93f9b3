/*
 * Checks that a battle with Teaches set stops a running hero before its hit and hands out GoOn to
 * release it.
 */
namespace Client.Tests;

public class LessonTests
{
    [Fact]
    public void A_lesson_holds_a_launched_hero_just_before_it_hits()
    {
        var battle = new Battles(Battles.Level(300101)) { Teaches = true };
        battle.RunUntil(() => battle.GoOn != null);
        var hero = NGlobal.MPhase.ActiveActor!;
        var (place, step) = (hero.FieldPlace, NGlobal.ManagerUpdate.Step);
        // A hundred steps pass, and the hero still runs on the same spot without having hit.
        battle.RunUntil(() => NGlobal.ManagerUpdate.Step > step + 100);
        Assert.Equal((EActorState.EAS_Run, place, 0), (hero.CurState, hero.FieldPlace, hero.SkillCountDict[NActorHero.ISkillIndex]));

        // Switched off before the release, so that the hero isn't held a second time.
        battle.Teaches = false;
        battle.GoOn!();
        battle.RunUntil(() => hero.SkillCountDict[NActorHero.ISkillIndex] > 0);
    }
}
