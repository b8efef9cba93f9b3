/*
 * Checks that launches spent on the way to the boss are taken off the level's limit for a fast
 * win.
 */
namespace Client.Tests;

public class SurpriseTests
{
    [Fact]
    public void Launches_before_the_boss_leave_fewer_for_three_stars()
    {
        const int surprise = 308101;
        var record = Battles.Level(surprise);
        record.gameType = EGameType.EGT_BeCome;
        record.playerCardInfo = [Battles.Card(1, 110001, 6400, 2000, 400), Battles.Card(2, 110002, 4800, 600, 1900)];
        var battle = new Battles(record);

        battle.RunUntil(() => battle.Field.IsBossPhase);

        Assert.InRange(battle.Field.SumTurnCount, 1, 5);
        // With 2 launches spent, RoundLimit has to be fastClean - 2.
        Assert.Equal(NGlobal.MapInfoList[surprise]!.fastClean, battle.Field.SumTurnCount + battle.Field.RoundLimit);
    }
}
