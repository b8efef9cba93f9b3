/*
 * Checks how baked walls react to a touch, by giving them a SeenTurns in place of their looks,
 * which only counts the calls it gets. The battle plays by itself while the condition of RunUntil
 * puts the counter in and asks whether enough has been seen.
 */
namespace Client.Tests;

public class WallTests
{
    [Fact]
    public void A_lit_wall_answers_a_touch_without_turning()
    {
        var battle = new Battles(Battles.Level(300204));
        var seen = new SeenTurns();
        battle.RunUntil(() =>
        {
            // Set anew before every step, so walls that join the list later are counted too. All
            // share one counter, so the answers may come from different walls.
            NGlobal.BFBake.ActorScenes.ForEach(wall => wall.Looks = seen);
            return seen.Answers > 2;
        });
        Assert.Equal(0, seen.Turns);
    }

    /// <summary>The first wall stands for the ground.</summary>
    [Theory]
    [InlineData(EGameType.EGT_Ancient_PVE)]
    [InlineData(EGameType.EGT_Ancient_PVP)]
    public void The_ground_strikes_heroes_whoever_they_fight(EGameType type)
    {
        const int level = 321141;
        var record = Battles.Arena();
        (record.levelid, record.gameType, record.Rules) = (level, type, new(level, LevelType.ELTypeAncientOrdinary, PlayerTeam: 1, HaveShenShou: true));
        // It waits for the rivals' second turn.
        record.enemyPlayerCardInfo!.ForEach(static hero => hero.Blood *= 100);
        var battle = new Battles(record);
        var ground = new SeenTurns();
        battle.RunUntil(() =>
        {
            // Only the first wall gets the counter, so an answer can't be another wall's.
            NGlobal.BFBake.ActorScenes[0].Looks = ground;
            return ground.Answers > 0;
        });
    }

    private sealed class SeenTurns : ActorLooks
    {
        public int Answers { get; private set; }
        public int Turns { get; private set; }

        public override void PlaySkill(NFSkillInfo skill, TSVector2 direction) => Answers++;
        public override void Face(TSVector2 direction) => Turns++;
        public override void TurnTo(TSVector2 direction, FP seconds, FP after) => Turns++;
    }
}
