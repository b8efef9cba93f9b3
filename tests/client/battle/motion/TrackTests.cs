/*
 * Checks the ways of launched heroes and bolts, first as computed and then as played. Field sets
 * up the units, and its Track and Fire return the points of a way: the start, the contacts in
 * order, and the end. Most tests compare these points with known ones. The last two also call Run
 * and then GameFixedUpdate until FinishCP changes the hero's state, and compare where the hero
 * really comes to rest with the end of the track.
 */
using Client.Battle;

namespace Client.Tests;

public class TrackTests
{
    private static readonly FP Tolerance = FP.FromFloat(0.001f);

    private readonly Field _field = new();

    /// <summary>
    /// A contact is written as point&gt;velocity, with the velocity after the contact, and spaces
    /// between contacts; the end is given in raw values. In the second row the walls turn around x
    /// at 3.7, then y at 6.6, then x again at -3.7. The passing hero of the fourth row has two
    /// contacts, at y 1 and 3, one radius before and behind the centre of the monster. The sticking
    /// one of the last row keeps no speed, so it ends at its contact: 0.4 is 26214 raw.
    /// </summary>
    [Theory]
    [InlineData(EMoveType.EMT_Bounce, 0, -5, 0, 1, 10, 2, false, "", 0, -3283)]
    [InlineData(EMoveType.EMT_Stick, 0, 0, 3, 4, 20, 1, false,
        "3.7,4.933>-8.174,10.899 2.45,6.6>-6.815,-9.087 -3.7,-1.6>0.654,-0.871", -203543, -156830)]
    [InlineData(EMoveType.EMT_Bounce, 0, -4, 0, 1, 20, 2, true, "0,0.634>0,-8.632", 0, -238161)]
    [InlineData(EMoveType.EMT_Intersect, 0, -4, 0, 1, 20, 2, true, "0,1>0,8.991 0,3>0,4.386", 0, 337086)]
    [InlineData(EMoveType.EMT_Stick, 0, -4, 0, 1, 20, 2, true, "0,0.4>0,0", 0, 26214)]
    public void A_launch_takes_its_known_way(
        EMoveType kind, int x, int y, int dirX, int dirY, int speed, int friction, bool monster, string contacts, long endX, long endY)
    {
        // These ways lead to the usual speed at which a launch ends; the demo has another.
        NGlobal.ParameterInfoList = new();
        if (monster)
            _field.Put(EActorType.EAT_Monster, EActorSide.EAS_Defence, new(0, 2), 1);
        var move = _field.Hero(Moves(kind, friction), new(x, y), speed);

        var track = _field.Track(move, new(dirX, dirY));

        // A row without contacts has an empty text. Splitting that would leave one empty piece, on
        // which Vector fails, so empty pieces are dropped.
        var expected = contacts.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(c => c.Split('>').Select(Vector).ToArray()).ToArray();
        // The start and the end of the track are no contacts, hence two points less here and an
        // index of i + 1 below.
        Assert.Equal(expected.Length, track.Length - 2);
        for (int i = 0; i < expected.Length; i++)
        {
            Near(expected[i][0], track[i + 1].Point);
            Near(expected[i][1], track[i + 1].Velocity);
        }

        // Contacts may be off by Tolerance, but the end must match to the last bit.
        Assert.Equal((endX, endY), (track[^1].Point.x.Raw, track[^1].Point.y.Raw));
    }

    /// <summary>A bolt starts at (0, 4), flies up, and would come back from the wall to a monster at (0, 0).</summary>
    [Theory]
    [InlineData(EBoltEndType.EBET_FirstHit, EMoveType.EMT_Bounce, -1, "Scene Diff", 1)]
    [InlineData(EBoltEndType.EBET_FirstHit, EMoveType.EMT_Intersect, -1, "Scene", 6.99f)]
    [InlineData(EBoltEndType.EBET_Scene, EMoveType.EMT_Bounce, -1, "Scene", 6.99f)]
    [InlineData(EBoltEndType.EBET_TimeLimit, EMoveType.EMT_Intersect, 0.1f, "", 5)]
    [InlineData(EBoltEndType.EBET_TimeLimit, EMoveType.EMT_Intersect, 1.2f, "Scene Diff Diff", -2)]
    public void A_bolt_ends_as_its_row_says(EBoltEndType end, EMoveType kind, float timeLimit, string contacts, float lastY)
    {
        // The wall is met at about y 6.99. At speed 10, a limit of 0.1 seconds ends the bolt at y
        // 5; one of 1.2 seconds gives it 12 units, about 3 up to the wall and 9 back, so it ends
        // near -2. On that way back it goes through the monster and touches it twice, going in and
        // coming out.
        _field.Put(EActorType.EAT_Monster, EActorSide.EAS_Defence, new(0, 0), 1);
        var row = new NBoltInfo { EndType = end, MoveType = kind, Speed = 10, Width = FP.Half, TimeLimit = FP.FromFloat(timeLimit) };

        var track = _field.Fire(row, new(0, 4), new(0, 1));

        // Leaves out the start and the end, and cuts the common prefix off the names of the
        // contact types.
        Assert.Equal(contacts, string.Join(' ', track[1..^1].Select(p => $"{p.Type}"["ECPT_".Length..])));
        Assert.True((track[^1].Point - new TSVector2(0, FP.FromFloat(lastY))).Length < FP.FromFloat(0.25f), $"ends at {track[^1].Point}");
    }

    [Fact]
    public void A_slow_bolt_flies_as_well()
    {
        var track = _field.Fire(new() { EndType = EBoltEndType.EBET_TimeLimit, Speed = FP.FromFloat(0.09f), Width = FP.Half, TimeLimit = 2 }, new(0, 4), new(0, 1));

        // Two seconds at 0.09 make 0.18, so the bolt gets from y 4 to 4.18.
        Assert.Equal(4.18f, track[^1].Point.y.AsFloat(), tolerance: 0.01f);
    }

    /// <summary>A block of 2 by 1 around (0, 2), hit from below.</summary>
    [Theory]
    [InlineData(EMoveType.EMT_Bounce, 0, "1")]
    [InlineData(EMoveType.EMT_Bounce, 90, "0.5")]
    [InlineData(EMoveType.EMT_Bounce, 88, "1")]
    [InlineData(EMoveType.EMT_Intersect, 0, "1.5 2.5")]
    public void Blocks_are_hit_on_their_sides(EMoveType kind, int turn, string heights)
    {
        // Unturned, the block has its lower side at y 2 - 0.5 = 1.5, and a bouncing hero of radius
        // 0.5 stops short at 1. Turned by 90 degrees the side lies at 1 and the contact at 0.5,
        // while 88 degrees give the same contact as no turn. An intersecting hero has its contacts
        // on the sides themselves, 1.5 and 2.5.
        var block = _field.Put(EActorType.EAT_Monster, EActorSide.EAS_Defence, new(0, 2), 1);
        var shape = block.Node.Add<NPhysxRect>();
        shape.Side = new(2, 1);
        shape.RotateTo(new(0, turn, 0));
        block.Shape(shape);
        // Starting at x 0.3 keeps the hero off the middle, yet under the block in both positions,
        // whose half widths are 1 and 0.5.
        var move = _field.Hero(Moves(kind, 2), new(FP.FromFloat(0.3f), -4), 20);

        var track = _field.Track(move, new(0, 1));

        Assert.Equal(heights, string.Join(' ', track[1..^1].Select(p => p.Point.y)));
    }

    [Fact]
    public void Boots_on_the_way_carry_the_runner_as_far_as_computed()
    {
        const int boostShoes = 190002;
        GameData.Load();
        var hero = _field.Hero(Moves(EMoveType.EMT_Bounce, 2), new(0, -6), 10);
        // Taken before the boots are put down, as the measure for how far the same launch gets
        // without them.
        var without = _field.Track(hero, new(0, 1))[^1].Point;
        var boots = _field.Prop(boostShoes, new(0, -3));

        var track = _field.Track(hero, new(0, 1));
        // Computing a way must not use up the boots, or the run below would go without them.
        Assert.True(boots.Valid);
        Assert.True(track[^1].Point.y > without.y + 1, $"{track[^1].Point} instead of more than {without}");

        hero.Run(new(0, 1));
        var runner = hero.Node.Get<Body>()!;
        runner.CurState = EActorState.EAS_Run;
        // Ends the loop below, which runs for as long as the state is EAS_Run.
        hero.FinishCP = () => runner.CurState = EActorState.EAS_Sleep;
        while (runner.CurState == EActorState.EAS_Run)
            hero.GameFixedUpdate();
        Near(track[^1].Point, runner.FieldPlace);
    }

    /// <summary>Played back, a launch touches what was computed, never jumps, and ends where it should, on the field.</summary>
    [Theory]
    [InlineData(EMoveType.EMT_Bounce)]
    [InlineData(EMoveType.EMT_Intersect)]
    [InlineData(EMoveType.EMT_Stick)]
    public void Every_launch_runs_as_computed(EMoveType kind)
    {
        const int launches = 3000;
        var longestStep = FP.FromFloat(0.7f);
        // Eight monsters with radii from 0.5 to 0.78 and four heroes with radii from 0.82 to 0.94,
        // on opposite sides. They are created once, and Scatter moves them before each launch.
        var units = Enumerable.Range(0, 12).Select(i => _field.Put(
            i < 8 ? EActorType.EAT_Monster : EActorType.EAT_Hero, i < 8 ? EActorSide.EAS_Defence : EActorSide.EAS_Attack,
            default, FP.FromFloat(0.5f + i * 0.04f))).ToArray();
        var move = _field.Hero(Fast(kind), default, 30);
        var hero = move.Node.Get<Body>()!;
        var touched = new List<NActor>();
        // Contacts with friends, foes and walls go into one list, so that their order can be
        // compared across the kinds.
        move.CPSame = move.CPDiff = move.CPScene = (other, _) =>
        {
            touched.Add(other);
            return true;
        };
        move.FinishCP = () => hero.CurState = EActorState.EAS_Sleep;

        // The seed is fixed, so the number of a failing launch leads to the same scene again.
        var random = new Random(2024);
        for (int launch = 0; launch < launches; launch++)
        {
            Scatter(random, [.. units, hero]);
            var dir = Anywhere(random, 1, 1);
            var track = _field.Track(move, dir);
            var end = track[^1].Point;
            // The field reaches to 4 in x and to 7 in y on both sides of its centre, and an end on
            // the border itself counts as outside.
            if (TSMath.Abs(end.x) >= 4 || TSMath.Abs(end.y) >= 7)
                Assert.Fail($"launch {launch} ends outside the field, at {end}");

            touched.Clear();
            // The state has to be set before the loop, which would otherwise not take a single
            // step, and the final place would be the start.
            hero.CurState = EActorState.EAS_Run;
            move.Run(dir);
            while (hero.CurState == EActorState.EAS_Run)
            {
                var before = hero.FieldPlace;
                move.GameFixedUpdate();
                if (TSVector2.Distance(before, hero.FieldPlace) > longestStep)
                    Assert.Fail($"launch {launch} jumps from {before} to {hero.FieldPlace}");
            }

            // The track holds other points too, such as its start and end, which call none of the
            // callbacks. Only these three types have an entry in touched.
            var contacts = track.Where(p => p.Type is ECrossPointType.ECPT_Same or ECrossPointType.ECPT_Diff or ECrossPointType.ECPT_Scene);
            if (!touched.SequenceEqual(contacts.Select(p => p.Owner!)) || TSVector2.Distance(hero.FieldPlace, end) > Tolerance)
                Assert.Fail($"launch {launch} runs to {hero.FieldPlace} instead of {end}, or touches others than computed");
        }
    }

    /// <summary>Puts bodies anywhere on the field, some of them halfway in a wall, so that they don't overlap.</summary>
    private static void Scatter(Random random, Body[] bodies)
    {
        // Draws a place again until the body is clear of those placed before it; later bodies then
        // keep clear of this one. This ends only while there is room left for each body. A centre
        // may be at 3.5, so one of radius 0.94 can reach to 4.44, past the border at 4.
        for (int i = 0; i < bodies.Length; i++)
        {
            var body = bodies[i];
            do
                body.Node.PlaceAt(Anywhere(random, 3.5, 6.5).ToVector());
            while (bodies.Take(i).Any(other => TSVector2.Distance(other.FieldPlace, body.FieldPlace) < other.Radius + body.Radius));
        }
    }

    /// <summary>
    /// NextDouble gives 0 up to but not including 1, which is spread over -x to x: 0.75 with x =
    /// 3.5 becomes 0.5 * 3.5 = 1.75. The x part is drawn first, so swapping the parts would change
    /// the scenes of a seed.
    /// </summary>
    private static TSVector2 Anywhere(Random random, double x, double y) =>
        new(FP.FromDouble((random.NextDouble() * 2 - 1) * x), FP.FromDouble((random.NextDouble() * 2 - 1) * y));

    /// <summary>
    /// Unlike Moves, this sets the stiff radius and speeds and a much lower RatioSpeedThreshold,
    /// 0.12 instead of 2.
    /// </summary>
    private static NMoveInfo Fast(EMoveType kind) => new()
    {
        MoveType = kind,
        Radius = FP.Half,
        RatioSpeedFallOff = FP.FromFloat(0.1f),
        RatioSpeedThreshold = FP.FromFloat(0.12f),
        StiffRadius = FP.FromFloat(0.8f),
        StiffBounceSpeed = 16,
        StiffIntersectSpeed = 18,
        Friction = 3,
    };

    private static NMoveInfo Moves(EMoveType kind, FP friction) => new()
    {
        MoveType = kind,
        Radius = FP.Half,
        RatioSpeedFallOff = FP.FromFloat(0.1f),
        RatioSpeedThreshold = 2,
        Friction = friction,
    };

    /// <summary>
    /// Reads "x,y" with a point for decimals; a text without a comma throws.
    /// </summary>
    private static TSVector2 Vector(string text)
    {
        string[] parts = text.Split(',');
        return new(FP.Parse(parts[0]), FP.Parse(parts[1]));
    }

    private static void Near(TSVector2 expected, TSVector2 actual) =>
        Assert.True((expected - actual).Length <= Tolerance, $"{actual} instead of {expected}");
}
