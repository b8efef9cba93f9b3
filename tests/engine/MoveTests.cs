/*
 * Checks what moves nodes over time: Move's one-off calls, tween components and clips. A turned
 * and shifted parent with one child serves as the stage, and Run steps the loop in equal frames,
 * so a value halfway through can be worked out by hand. Exact comparisons stand where a motion
 * must end on its goal to the last bit; those with 3 decimals stand in the middle of one.
 */
using System.Numerics;

namespace Engine.Tests;

public class MoveTests
{
    private readonly Loop _loop = new();
    /// <summary>
    /// Initialisers run in the order they are written, so the loop exists before the first node.
    /// </summary>
    private readonly Node _parent = new("parent") { LocalPosition = new(0, 0, 300 + Bit), LocalEuler = new(0, 90, 0) };
    private readonly Node _node;

    /// <summary>
    /// An instance field's initialiser can't refer to _parent, hence the constructor.
    /// </summary>
    public MoveTests() => _node = new("node", _parent);

    private const double Bit = 1 / 65536.0;

    [Theory]
    [InlineData(1 / 60f, Ease.Linear)]
    [InlineData(1 / 30f, Ease.ExpoOut)]
    [InlineData(0.1f, Ease.CubicInOut)]
    public void A_move_ends_exactly_on_its_goal(float frame, Ease ease)
    {
        // Floats near 412 lie two Bits apart, so 7 Bits can be hit only if the goal is kept as
        // doubles.
        var goal = new Double3(Bit, 0, 412 + 7 * Bit);
        bool done = false;
        Move.To(_node, goal, 0.5f, ease, local: true, done: () => done = true);
        Run(0.45f, frame);
        Assert.False(done);
        Assert.NotEqual(goal, _node.LocalPosition);
        Run(0.1f, frame);
        Assert.True(done);
        Assert.Equal(goal, _node.LocalPosition);
    }

    [Fact]
    public void A_delayed_move_starts_where_the_first_one_has_led_and_takes_over()
    {
        var log = new List<string>();
        Move.To(_node, new(0, 4, 0), 0.4f, local: true, done: () => log.Add("up"));
        // Its starting place is taken when the delay is over, not now: at 0.6 s it is halfway from
        // 4 back to 0, at 2.
        var back = Move.To(_node, Double3.Zero, 0.4f, local: true, delay: 0.4f, done: () => log.Add("down"));
        back.Started = () => log.Add("turn");
        Run(0.2f);
        Assert.Equal(2, _node.LocalPosition.Y, 3);
        Run(0.4f);
        Assert.Equal(2, _node.LocalPosition.Y, 3);
        Run(0.2f);
        Assert.Equal(["up", "turn", "down"], log);

        Move.To(_node, new(10, 0, 0), 1, local: true);
        Run(0.5f);
        // Takes over from the move to 10, which is halfway. Had that one gone on as well, X could
        // end at 10 and not at 0.
        Move.To(_node, Double3.Zero, 1, local: true);
        Run(1);
        Assert.Equal(0, _node.LocalPosition.X);
    }

    [Fact]
    public void A_shaken_node_comes_back_and_a_stopped_one_stays()
    {
        var place = _node.LocalPosition = new(1 + Bit, 2, 3);
        Move.Shake(_node, new(1, 0, 1), 0.5f);
        Run(0.1f);
        Assert.NotEqual(place, _node.LocalPosition);
        Run(0.5f);
        Assert.Equal(place, _node.LocalPosition);

        Move.Scale(_node, new(3), 1, done: () => Assert.Fail("It was stopped."));
        Run(0.5f);
        Move.Stop(_node);
        // Runs past the time at which the scaling would have ended, so a call of done would show.
        // The scale stays halfway between 1 and 3.
        Run(1);
        Assert.Equal(2, _node.LocalScale.X, 3);
    }

    [Fact]
    public void Moves_follow_the_game_s_time_unless_they_are_to_keep_real_time()
    {
        Time.Scale = 2;
        Move.To(_node, new(8, 0, 0), 1, local: true);
        Move.Scale(_node, new(5), 1).RealTime = true;
        Run(0.25f);
        // A quarter of a second is half a second of game time at scale 2, so X is 8 * 0.5 = 4. The
        // scaling keeps real time: 1 + (5 - 1) * 0.25 = 2.
        Assert.Equal(4, _node.LocalPosition.X, 3);
        Assert.Equal(2, _node.LocalScale.X, 3);
    }

    [Fact]
    public void A_tween_plays_when_enabled_switches_itself_off_and_is_used_again()
    {
        int ends = 0;
        var tween = _node.Add(new PositionTween { From = new(1, 0, 0), To = new(3, 0, 0), Duration = 0.5f, Delay = 0.1f });
        tween.Finished.Add(() => ends++);
        Run(0.35f);
        // After the delay of 0.1 s, 0.25 s of 0.5 s have passed: halfway from 1 to 3.
        Assert.Equal(2, _node.LocalPosition.X, 3);
        Run(0.3f);
        Assert.Equal((3, false, 1), (_node.LocalPosition.X, tween.Enabled, ends));

        // Begin takes up the component already on the node, from the place it has now. Halfway
        // from 3 to 0 is 1.5 after 0.1 s, so the earlier delay no longer counts, while the
        // Finished handler stays and brings ends to 2.
        Assert.Same(tween, PositionTween.Begin(_node, 0.2f, Vector3.Zero));
        Run(0.1f);
        Assert.Equal(1.5, _node.LocalPosition.X, 3);
        Run(0.2f);
        Assert.Equal((0, false, 2), (_node.LocalPosition.X, tween.Enabled, ends));
    }

    [Fact]
    public void A_clip_moves_a_component_s_own_numbers_as_well_as_its_node()
    {
        var lamp = _node.Add<Lamp>();
        _parent.Add(new ClipPlayer
        {
            PlayAutomatically = true,
            Clips =
            [
                new()
                {
                    Name = "flash",
                    Length = 1,
                    Tracks =
                    [
                        new CurveTrack("node", "alpha", new Curve((0, 0), (1, 1))),
                        new CurveTrack("node", "m_fValue", new Curve((0, 0), (0.5f, 10), (1, 0))),
                        new CurveTrack("node", "turn", new((0, 0)), new((0, 0)), new Curve((0, 0), (1, 720))),
                    ],
                },
            ],
        });
        Run(0.5f);
        // The track's "alpha" reaches the property Alpha despite the capital, and "m_fValue"
        // reaches a private field. The third turn curve is at 360 degrees, a full turn, so the
        // node points the way its parent does.
        Assert.Equal(0.5f, lamp.Alpha, 3);
        Assert.Equal(10, lamp.Value, 3);
        Assert.Equal(0, Vector3.Distance(_parent.Right, _node.Right), 1e-3);
    }

    [Fact]
    public void Whatever_moves_allocates_nothing_while_it_goes_on()
    {
        Move.To(_node, new(8, 0, 0), 100).Wrap = Wrap.PingPong;
        Move.Shake(_parent, Vector3.One, 100);
        _node.Add<Lamp>();
        _node.Add(new AlphaTween { From = 0, Duration = 100 });
        _node.Add(new ClipPlayer
        {
            PlayAutomatically = true,
            Clips = [new() { Name = "turn", Length = 1, Wrap = Wrap.Loop, Tracks = [new CurveTrack("", "scale", new Curve((0, 1), (1, 2)))] }],
        });
        // Lets first-time work such as compiling methods happen before the count begins. The moves
        // last 100 s, so none ends within the 5 s measured, while the clip loops several times.
        Run(1);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Run(5);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private void Run(float seconds, float frame = 0.05f)
    {
        // Rounds to whole frames, halves to the even number: 0.45 / 0.1 gives 4 steps, so a move
        // of 0.5 s is still under way and one more step ends it.
        for (int i = 0; i < MathF.Round(seconds / frame); i++)
            _loop.Step(frame);
    }

    private sealed class Lamp : Component
    {
        /// <summary>
        /// Starts at 3 so that the 10 read later must come from the clip.
        /// </summary>
        private float m_fValue = 3;

        public float Alpha { get; set; }

        public float Value => m_fValue;
    }
}
