using Protocol;

namespace Client.Tests;

public class BeastTests
{
    [Fact]
    public void A_beast_takes_turns_of_its_own_when_the_heroes_have_fed_it()
    {
        var smooth = Fight(1 / 60.0, out int attacks);
        var slow = Fight(1 / 10.0, out _);

        Assert.InRange(attacks, 1, smooth.Turns.Count);
        Assert.Equal(smooth.Fingerprints, slow.Fingerprints);
    }

    private static Battles Fight(double frame, out int attacks)
    {
        var record = Battles.Level(300105);
        record.Rules = record.Rules! with { HaveShenShou = true };
        record.shenShouInfo = [new() { ShenshouId = 180002, Level = 5, Star = 1, Quality = 40, Blood = 100, PhysicalAttack = 10 }];
        var battle = new Battles(record);
        var beast = NGlobal.MPhase.ActorGroup.ShenShou!;
        int appeared = 0;
        bool away = true;
        battle.RunUntil(
            () =>
            {
                appeared += away && beast.CurState != EActorState.EAS_Sleep ? 1 : 0;
                away = beast.CurState == EActorState.EAS_Sleep;
                return battle.Result.HasValue;
            },
            frame);
        attacks = appeared;
        return battle;
    }
}
