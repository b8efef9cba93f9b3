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
            NGlobal.BFBake.ActorScenes.ForEach(wall => wall.Looks = seen);
            return seen.Answers > 2;
        });
        Assert.Equal(0, seen.Turns);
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
