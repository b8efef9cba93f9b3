/*
 * Checks the sliders that show health during a battle: the plain track with its pale remainder,
 * the layered track of bosses and the ring around an actor. Each test builds its components by
 * hand from Bar, sets a health value and lets Run advance the loop, since the sliders move with
 * time. Values are compared before and after such a run to tell what jumps from what glides.
 */
using Client.BattleView;

namespace Client.Tests;

public class HealthBarTests
{
    private readonly Loop _loop = new();

    [Fact]
    public void Lost_health_stays_pale_until_the_next_turn_and_won_health_fills_up_slowly()
    {
        var track = new Node("track").Add(new NSliderTrack { mTrackslider = Bar(), mBackSlider = Bar(), mBackSlider2 = Bar() });
        track.CurBloodValue = 0.6f;
        Run(1);
        // The front slider has already dropped to 0.6 while the pale one behind it still stands at
        // 1.
        Assert.Equal((0.6f, 1f), (track.mTrackslider.Value, track.mBackSlider.Value));
        track.isshow = true;
        Run(0.4);
        // Halfway from 1 to 0.6 after 0.4 seconds, which is a fall of 0.5 a second.
        Assert.Equal(0.8f, track.mBackSlider.Value, 0.01f);
        Run(0.5);
        // On arrival the track clears isshow itself, so the next loss stays pale again until
        // somebody sets it.
        Assert.Equal((0.6f, false), (track.mBackSlider.Value, track.isshow));

        track.CurBloodValue = 0.8f;
        Run(0.5);
        // A gain swaps the roles: the back slider jumps to 0.8 and the front one follows, here
        // from 0.6 to 0.7. The tolerance applies to the moving one.
        Assert.Equal((0.7f, 0.8f), (track.mTrackslider.Value, track.mBackSlider.Value), (a, b) => MathF.Abs(a.Item1 - b.Item1) < 0.01f && a.Item2 == b.Item2);
    }

    [Theory]
    [InlineData(3, 900, "x3", "igbg039", "igbg042", 1, 1)]
    [InlineData(3, 600, "x2", "igbg042", "igbg038", 1, 1)]
    [InlineData(3, 150, "", "igbg038", null, 0.5f, 1)]
    [InlineData(3, 750, "x3", "igbg039", "igbg042", 0.5f, 1)]
    [InlineData(6, 900, "x6", "igbg041", "igbg039", 1, 1)]
    [InlineData(6, 750, "x5", "igbg039", "igbg041", 1, 1)]
    [InlineData(1, 0, "", "igbg038", null, 0, 1)]
    public void The_health_of_bosses_lies_in_layers(int layers, long left, string text, string front, string? below, float filled, float trail)
    {
        var track = new Node("track").Add(new NSliderTrackEx
        {
            mTrackslider = Bar(), mTrackslider2 = Bar(), mTracksliderTrack = Bar(), indexLabel = new Node("index").Add(new Label()),
        });
        // The two calls add up to 900. Three layers thus hold 300 each, so 750 left is two and a
        // half layers: "x3" with the front one half full. Exactly 600 counts as two full layers,
        // not as an empty third.
        track.Init(layers, 500, 500);
        track.Init(layers, 400, 400);
        track.TargetBloodValue = left;

        Assert.Equal((text, front), (track.indexLabel.Text, Name(track.mTrackslider)));
        Assert.Equal(below, track.mTrackslider2.Get<Sprite>()!.Alpha > 0 ? Name(track.mTrackslider2) : null);
        // The trail is still full right after the change and catches up within the 1.2 seconds
        // below.
        Assert.Equal((filled, trail), (track.mTrackslider.Value, track.mTracksliderTrack.Value));
        Run(1.2);
        Assert.Equal(filled, track.mTracksliderTrack.Value);
    }

    [Fact]
    public void A_ring_gives_back_its_mesh()
    {
        var ring = new Node("ring").Add(new NUIBlood3D { m_pBloodMF = new Node("health").Add(new MeshRenderer { Material = new(Shaders.Find("Ground/Hint")) }) });
        ring.Init(1);
        var copy = new MemoryStream();
        // A disposed MemoryStream answers false to CanRead, which makes the release of the
        // uploaded copy visible.
        ring.m_pBloodMF.Mesh!.Uploaded = copy;
        ring.Node.Destroy();
        Run(0.1);
        Assert.False(copy.CanRead);
    }

    /// <summary>
    /// The sprite shares the node with the bar, so Name and the test of layers can reach it through
    /// the bar.
    /// </summary>
    private static Bar Bar()
    {
        var node = new Node("bar");
        node.Add(new Sprite { Width = 100, Height = 10 });
        return node.Add(new Bar());
    }

    private static string Name(Bar bar) => bar.Get<Sprite>()!.SpriteName;

    private void Run(double seconds)
    {
        // The 0.01 absorbs rounding: eight steps of 0.05 may add up to slightly less than 0.4 and
        // would otherwise bring a ninth.
        for (double t = 0; t < seconds - 0.01; t += 0.05)
            _loop.Step(0.05);
    }
}
