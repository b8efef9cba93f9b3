/*
 * Runs one skill with root motion and checks both ends of the run: the owner is at the target when
 * the hit is felt, at a fixed update step, and back at its first place once the updates are quiet.
 */
namespace Client.Tests;

public class RunUpTests
{
    [Fact]
    public void A_skill_with_a_run_up_strikes_at_the_target_and_goes_home()
    {
        var battle = new Battles(Battles.Level(300101));
        var owner = Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 100);
        var foe = Fighter.Stand(EActorSide.EAS_Neutral, level: 1, attributes: 1);
        foe.Node.PlaceAt(new(0, 0, 1));
        foe.HasBody(FP.Half);
        NGlobal.MPhase.ActorGroup.Add(foe);
        owner.Node.PlaceAt(new(0, 0, 4));
        var row = GameData.Table<NFSkillInfoList>(
            "ID@SelectMode@SelectGroup@ActionInfo@RootMotion@RootMotionDelay@ForwardTime@RootMotionStay@BackwardTime\n"
            + "1@ESM_Nearest@ESG_Diff@410113:EAT_Buff@1@0.2@0.3@0.1@0.2")[1]!;

        new NFSkill(owner, 1, row).Action(owner.Place, FP.Zero, null, weak: false);

        battle.RunUntil(() => foe.Felt.Count == 1);
        // The owner comes from 4, so it stops on the foe's near side, at 1 plus the radius.
        Assert.Equal((26, new TSVector2(0, 1 + foe.Radius)), (NGlobal.ManagerUpdate.Step, owner.FieldPlace));
        battle.RunUntil(() => NGlobal.ManagerUpdate.Quiet);
        Assert.Equal(new(0, 4), owner.FieldPlace);
    }
}
