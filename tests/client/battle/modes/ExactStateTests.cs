namespace Client.Tests;

public class ExactStateTests
{
    [Fact]
    public void An_end_that_went_astray_takes_over_how_the_battle_stands_to_the_last_bit()
    {
        var battle = new Battles(Battles.Level(300102));
        battle.RunUntil(() => battle.Turns.Count == 3);
        string kept = ExactState.Write();

        var hero = NGlobal.MPhase.ActorGroup.AttackList[0];
        hero.HP /= 3;
        NGlobal.MPhase.TurnCount++;
        _ = NGlobal.CustomRandom.BuffOddRnd;
        Assert.NotEqual(kept, ExactState.Write());

        ExactState.Apply(kept);
        Assert.Equal(kept, ExactState.Write());
    }
}
