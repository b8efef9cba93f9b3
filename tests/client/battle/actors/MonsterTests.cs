/*
 * Tests what monsters do when hurt or touched, on one level that is built anew for each test. Put
 * swaps a monster for the kind under test, which then stands in NGlobal's current group.
 */
namespace Client.Tests;

public class MonsterTests
{
    private readonly Battles _battle = new(Battles.Level(300101));

    [Fact]
    public void A_monster_answers_once_when_it_has_lost_half_its_health()
    {
        var puffcap = Put(120002);
        var clouds = new List<int>();
        // Health goes from 100 to 70, 40 and 30 percent. The second blow crosses the half and
        // leaves one ring, and the third adds none.
        foreach (float share in (float[])[0.3f, 0.3f, 0.1f])
        {
            puffcap.ChangeHP(new(-puffcap.OrigHP * FP.FromFloat(share)));
            clouds.Add(NGlobal.MPhase.ActorGroup.RingList.Count);
        }

        Assert.Equal([0, 1, 1], clouds);
    }

    [Fact]
    public void A_monster_of_glass_splinters_at_every_touch()
    {
        var glassback = Put(120007);
        for (int touch = 0; touch < 3; touch++)
        {
            glassback.SetState2(EActorState.EAS_Hit);
            // Each touch has to send something on its way, and it has to be gone before the next
            // touch.
            _battle.RunUntil(static () => NGlobal.ManagerUpdate.UnderWay == 1);
            _battle.RunUntil(static () => NGlobal.ManagerUpdate.UnderWay == 0);
        }
    }

    [Fact]
    public void An_obstacle_uses_the_skills_of_its_row()
    {
        GameData.Change(NGlobal.SysPhaseInfoList[3001011]!, nameof(NSysPhaseInfo.MonsterTypes), new[] { EMonsterType.EMT_Barrier, EMonsterType.EMT_Pawn });
        // The battle in the field was built from the unchanged row, so a second one is needed.
        // NGlobal then points to the new one.
        _ = new Battles(Battles.Level(300101));
        var obstacle = NGlobal.MPhase.ActorGroup.DefenceList.OfType<NActorBarrier>().Single();
        // One of three tries has to succeed, since the obstacle needn't be ready at the first.
        Assert.Contains(true, Enumerable.Range(0, 3).Select(_ => obstacle.CanSkill()));
    }

    /// <summary>Turns one of the level's monsters into another kind.</summary>
    private static NActorMonster Put(int id)
    {
        var group = NGlobal.MPhase.ActorGroup;
        NGlobal.BFBake.BakeChangeMonster((NActorMonster)group.DefenceList[0], id);
        // The changed monster is added at the end of the list, not in the old one's place.
        return (NActorMonster)group.DefenceList[^1];
    }
}
