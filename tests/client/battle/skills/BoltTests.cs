/*
 * Lets a fighter shoot three bolts and compares their velocities, in tenths and in order of
 * creation. A fan of 40 degrees around a heading turned by 90 gives -100,0 in the middle and 20
 * degrees to either side of it, where 100 * cos 20 = 94 and 100 * sin 20 = 34. A volley of single
 * bolts turns by 90 degrees from shot to shot.
 */
namespace Client.Tests;

public class BoltTests
{
    [Theory]
    [InlineData("Num=3;Angle=40;Rot=90", "-94,34 -100,0 -94,-34")]
    [InlineData("Num=1;Count=3;Duration=0.06;RotAngle=90", "0,100 -100,0 0,-100")]
    public void Bolts_fly_in_fans_and_turning_volleys(string cells, string ways)
    {
        var battle = new Battles(Battles.Level(300101));
        var (from, to) = (Fighter.Stand(EActorSide.EAS_Attack, level: 1, attributes: 1), Fighter.Stand(EActorSide.EAS_Defence, level: 1, attributes: 1));

        from.Use(NewAction.Bolt($"MoveType=EMT_Intersect;Speed=10;Width=0.2;{cells}"), to);
        // The shots of a volley come one after another, so the battle runs until the third is
        // there.
        battle.RunUntil(static () => Bolts.Count() == 3);

        Assert.Equal(ways, string.Join(' ', Bolts.Select(static bolt => ((NMoveDynamic)bolt.Move!).Velocity).Select(static way => $"{Tenths(way.x)},{Tenths(way.y)}")));
    }

    private static IEnumerable<NActorBolt> Bolts => NGlobal.MAction.Node.Children.Select(static node => node.Get<NActorBolt>()).OfType<NActorBolt>();

    private static int Tenths(FP speed) => (int)MathF.Round(speed.AsFloat() * 10);
}
