/*
 * Checks the geometry behind collisions with numbers that can be worked out by hand: where circles
 * touch, how far a body may go and when a wide body meets a wall. Results are compared through
 * Near, as fixed-point values are not exact.
 */
namespace Client.Tests;

public class NCalculateTests
{
    [Theory]
    [InlineData(0.2f, 1, 0, 1.73f)]
    [InlineData(0, -1, 0, -1.73f)]
    [InlineData(0, 5, 0, 5)]
    public void A_circle_is_pushed_to_the_nearer_place_where_it_touches_both_others(float x, float y, float newX, float newY)
    {
        var moved = new NCircle(new(FP.FromFloat(x), FP.FromFloat(y)), 1);
        // Touching both unit circles at x = -1 and 1 means a distance of 2 from each, so y is the
        // root of 4 - 1, about 1.73. At y = 5 nothing overlaps and the circle stays.
        bool overlapped = NCalculate.NearestCircle(new(new(-1, 0), 1), new(new(1, 0), 1), ref moved);
        Assert.Equal(y < 5, overlapped);
        Assert.Equal((newX, newY), (moved.Center.x.AsFloat(), moved.Center.y.AsFloat()), Near);
    }

    [Theory]
    [InlineData(0, 1, 3)]
    [InlineData(0, -1, -3)]
    public void A_circle_leaves_another_one_until_it_only_touches_it(float dirX, float dirY, float y)
    {
        // The centres end 2 + 1 = 3 apart, on the side the direction points to.
        var place = NCalculate.TangentCirclePoint(
            TSVector2.zero, 2, new(FP.FromFloat(dirX), FP.FromFloat(dirY)), new(0, 2), fRadiusB: 1);
        Assert.Equal((0, y), (place.x.AsFloat(), place.y.AsFloat()), Near);
    }

    [Fact]
    public void A_body_is_taken_back_to_where_it_only_touches()
    {
        FP round = 10, straight = 10;
        var atCircle = NPhysxCircle.CrossTangent(1, 2, TSVector2.zero, new(0, 2), new(0, 1), ref round);
        var atLine = NPhysxRect.CrossTangent(0, 2, -4, 1, new(5, 2), new(0, 1), ref straight);
        // Radii 1 and 2 touch at y = 3, one further than the start at 2, so 9 of the 10 remain.
        Assert.Equal((3, 9), (atCircle.y.AsFloat(), round.AsFloat()), Near);
        Assert.Equal((3, 9), (atLine.y.AsFloat(), straight.AsFloat()), Near);
    }

    [Theory]
    [InlineData(10, true)]
    [InlineData(3, false)]
    public void A_wide_body_meets_a_wall_beside_its_centre(int reach, bool meets)
    {
        // Nodes need a loop, even though it is never run here.
        _ = new Loop();
        // The wall is so short that the centre's ray passes it.
        var wall = new Node("wall").Add<NPhysxLine>();
        // The wall begins at x = 0.5, within the body's radius of 1 around x = 0.
        wall.Draw(new(2, 5), new(FP.Half, 5));
        FP distance = reach;
        var place = TSVector2.zero;
        Assert.Equal(meets, wall.CrossPointWithWidth(new(null, new(TSVector2.zero, new(0, 1), 1), 1, 1), ref distance, ref place));
        // The body touches after 5 - 1 = 4. A reach of 3 falls short, and both values stay as they
        // were.
        Assert.Equal(meets ? (5, 4) : (0, 3), (place.y.AsFloat(), distance.AsFloat()), Near);
    }

    private static bool Near((float X, float Y) a, (float X, float Y) b) => Math.Abs(a.X - b.X) < 0.02f && Math.Abs(a.Y - b.Y) < 0.02f;
}
