/*
 * Gives a boss of radius 2 one turn with three weak segments and one with a single segment, and
 * checks that either leads to one circle with the known centre and radius, give or take one raw
 * unit.
 */
namespace Client.Tests;

public class WeakCircleTests
{
    [Theory]
    [InlineData(0, 21261, 106888, 72820)]
    [InlineData(1, 126083, -25080, 25571)]
    public void A_soft_side_is_the_circle_over_its_segments(int turn, long x, long y, long radius)
    {
        var boss = new NBossWeakPoint();
        boss.Init([[0, 1, 2], [5]]);
        boss.TurnReset(turn, TSVector2.zero, radius: 2);

        var circle = Assert.Single(boss.Circles);
        Assert.All(
            [circle.Center.x.Raw - x, circle.Center.y.Raw - y, circle.Radius.Raw - radius],
            static difference => Assert.InRange(difference, -1, 1));
    }
}
