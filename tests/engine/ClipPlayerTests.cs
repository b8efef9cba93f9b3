/*
 * Checks how ClipPlayer moves a node through wrap modes, fades, layers and events. Each test gives
 * the player clips of one second that move the child node "arm" up or hold it at a height, steps
 * the Loop by hand and reads the arm's height. That height therefore shows which clip is in force,
 * and how far it has come.
 */
using System.Numerics;

namespace Engine.Tests;

public class ClipPlayerTests
{
    private const float Frame = 0.05f;

    private readonly Loop _loop = new();
    private readonly Node _node = new("figure");
    private readonly Node _arm;

    /// <summary>
    /// The tracks find this node by its name "arm", so the two have to match.
    /// </summary>
    public ClipPlayerTests() => _arm = new("arm", _node);

    /// <summary>
    /// The clip rises by 10 in a second. After 1.25 seconds Loop is at 0.25 again, so 2.5, while
    /// PingPong is on its way back at 0.75, so 7.5. After 2.25 seconds PingPong rises again, at
    /// 2.5.
    /// </summary>
    [Theory]
    [InlineData(Wrap.Once, 1.25f, 10, false)]
    [InlineData(Wrap.Loop, 1.25f, 2.5f, true)]
    [InlineData(Wrap.PingPong, 1.25f, 7.5f, true)]
    [InlineData(Wrap.ClampForever, 1.25f, 10, true)]
    [InlineData(Wrap.PingPong, 2.25f, 2.5f, true)]
    public void A_clip_ends_as_its_wrap_mode_says(Wrap wrap, float seconds, float expected, bool playing)
    {
        var player = Player(Rise("rise", 10, wrap));
        player.Play();
        Run(seconds);
        Assert.Equal(expected, _arm.LocalPosition.Y, 3);
        Assert.Equal(playing, player.IsPlaying);
    }

    [Fact]
    public void A_clip_set_to_its_end_runs_backwards_and_stops_at_its_start()
    {
        var player = Player(Rise("rise", 10));
        // Set before Play, which keeps the time: backwards from 0 there would be nothing to play.
        player["rise"]!.Time = 1;
        player["rise"]!.Speed = -1;
        player.Play("rise");
        Run(0.25f);
        Assert.Equal(7.5, _arm.LocalPosition.Y, 3);
        Run(0.8f);
        Assert.Equal(0, _arm.LocalPosition.Y, 3);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void A_cross_fade_moves_smoothly_from_one_clip_to_the_other()
    {
        var player = Player(Hold("low", 0), Hold("high", 8));
        player.Play("low");
        Run(0.2f);
        player.CrossFade("high", 0.4f);
        Run(0.1f);
        // A quarter of the fade is done, 0.1 of 0.4 seconds, so the height is 0 * 0.75 + 8 * 0.25
        // = 2.
        Assert.Equal(2, _arm.LocalPosition.Y, 3);
        Run(0.3f);
        Assert.Equal(8, _arm.LocalPosition.Y, 3);
        Assert.False(player["low"]!.Playing);
    }

    [Fact]
    public void A_figure_at_rest_takes_its_first_clip_at_once()
    {
        var player = Player(Hold("stand", 8));
        player.Rest = Hold("rest", 0);
        player.CrossFade("stand", 0.4f);
        // No time has passed, yet the full 8 is expected: with no other clip playing, there is no
        // fade from the rest pose.
        player.Sample();
        Assert.Equal(8, _arm.LocalPosition.Y, 3);
    }

    [Fact]
    public void A_higher_layer_covers_the_lower_one_until_it_ends()
    {
        var player = Player(Hold("idle", 1), Rise("hit", 10));
        player["hit"]!.Layer = 1;
        player.Play("idle");
        player.Play("hit");
        Run(0.5f);
        Assert.Equal(5, _arm.LocalPosition.Y, 3);
        // Now 1.1 seconds in, "hit" is past its end and uncovers "idle".
        Run(0.6f);
        Assert.Equal(1, _arm.LocalPosition.Y, 3);

        player.Play("hit", StopMode.All);
        Assert.False(player["idle"]!.Playing);
    }

    [Fact]
    public void A_held_clip_shows_its_first_picture_when_sampled()
    {
        var player = Player(Rise("rise", 10));
        player.Play();
        Run(0.5f);
        (player["rise"]!.Time, player["rise"]!.Speed) = (0, 0);
        player.Sample();
        Assert.Equal(0, _arm.LocalPosition.Y, 3);
        Run(0.5f);
        Assert.Equal(0, _arm.LocalPosition.Y, 3);
    }

    [Fact]
    public void Events_reach_the_components_once_each_time_round()
    {
        var ear = _node.Add<Ear>();
        var player = Player(Rise("step", 1, Wrap.Loop, new ClipEvent(0, "DoAudio", "start"), new ClipEvent(0.5f, "DoAudio", "step")));
        player.Play();
        // The events fall at 0, 0.5, 1 and 1.5 seconds, and the run stops before the next round
        // begins at 2.
        Run(1.75f);
        Assert.Equal(["start", "step", "start", "step"], ear.Heard);
    }

    private ClipPlayer Player(params Clip[] clips) => _node.Add(new ClipPlayer { Clips = clips });

    private static Clip Hold(string name, float height) => Move(name, height, height, Wrap.Loop);

    private static Clip Rise(string name, float height, Wrap wrap = Wrap.Once, params ClipEvent[] events) =>
        Move(name, 0, height, wrap, events);

    /// <summary>
    /// Two keys, one at each end of the second, make the height change evenly. Hold gives both the
    /// same height.
    /// </summary>
    private static Clip Move(string name, float from, float to, Wrap wrap, params ClipEvent[] events) => new()
    {
        Name = name,
        Length = 1,
        Wrap = wrap,
        Events = events,
        Tracks = [new SampledTrack("arm", "position", 1, [new(0, from, 0, 0), new(0, to, 0, 0)])],
    };

    private void Run(float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds / Frame); i++)
            _loop.Step(Frame);
    }

    private sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];

        /// <summary>
        /// Called by the name given in the ClipEvent, so renaming it here alone would leave Heard
        /// empty.
        /// </summary>
        public void DoAudio(string what) => Heard.Add(what);
    }
}
