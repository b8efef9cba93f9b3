namespace Client.Tests;

public class MonsterTests
{
    private readonly Battles _battle = new(Battles.Level(300101));

    [Fact]
    public void A_monster_answers_once_when_it_has_lost_half_its_health()
    {
        var puffcap = Put(120002);
        var clouds = new List<int>();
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
            _battle.RunUntil(static () => NGlobal.ManagerUpdate.UnderWay == 1);
            _battle.RunUntil(static () => NGlobal.ManagerUpdate.UnderWay == 0);
        }
    }

    [Fact]
    public void Blows_on_an_obstacle_are_in_nobodys_figures()
    {
        _ = new Battles(Battles.Level(300106));
        var hero = Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 100);
        var group = NGlobal.MPhase.ActorGroup;
        foreach (NActor to in (NActor[])[group.ActorList.OfType<NActorBarrier>().First(), group.DefenceList[0]])
        {
            Assert.Equal(0, NGlobal.MData.Of(hero, EActorSide.EAS_Attack).DamageData);
            NGlobal.MAction.OnActions(Fighter.Skill, to.Place, hero, to, [to], TSVector2.up, [NewAction.Buff(EBuffType.EBT_PDamage, "Param3=1")], weak: false);
        }

        Assert.True(NGlobal.MData.Of(hero, EActorSide.EAS_Attack).DamageData > 0);
    }

    /// <summary>Turns one of the level's monsters into another kind.</summary>
    private static NActorMonster Put(int id)
    {
        var group = NGlobal.MPhase.ActorGroup;
        NGlobal.BFBake.BakeChangeMonster((NActorMonster)group.DefenceList[0], id);
        return (NActorMonster)group.DefenceList[^1];
    }
}
