/*
 * Checks how many particles live at given times and how large and where they are drawn. Run steps
 * the loop in frames of 0.05 s, and Sketch records the corners a system draws.
 */
using System.Numerics;

namespace Engine.Tests;

public class ParticleSystemTests
{
    private readonly Loop _loop = new();

    [Fact]
    public void A_burst_comes_after_its_delay_lives_and_is_over()
    {
        var system = new Node("burst").Add(new ParticleSystem { Burst = 12, Life = 0.5f, StartDelayMultiplier = 0.3f });
        Run(0.25f);
        Assert.Equal((0, true), (system.Count, system.IsAlive()));
        Run(0.15f);
        Assert.Equal((12, false), (system.Count, system.Emitting));
        Run(0.5f);
        // By now 0.9 s have passed, more than 0.3 s of delay and 0.5 s of life.
        Assert.False(system.IsAlive());
    }

    [Fact]
    public void A_looping_system_goes_on_until_it_is_stopped_and_then_dies_out()
    {
        var system = new Node("fire").Add(new ParticleSystem { Rate = 20, Burst = 5, Duration = 0.5f, Loops = true, Life = 0.25f });
        Run(0.55f);
        // The first burst is dead after 0.25 s. The second came at 0.5 s with 5, and the rate adds
        // 20 * 0.25 = 5, so about 10 live.
        Assert.InRange(system.Count, 9, 11);
        system.Stop();
        Assert.True(system.IsAlive());
        Run(0.3f);
        Assert.False(system.IsAlive());
    }

    [Theory]
    [InlineData(false, false, 0.5f), InlineData(true, false, 0.5f), InlineData(false, true, 2)]
    public void Sizes_and_ways_follow_the_scales_that_count(bool local, bool ownScaleOnly, float expected)
    {
        var top = new Node("top") { LocalScale = new(0.25f), LocalPosition = new(10, 0, 0) };
        var system = new Node("fx", top) { LocalScale = new(2) }.Add(new ParticleSystem
        {
            Burst = 1, Life = 9, Source = Source.Cone, Angle = 0, Speed = 1, Size = 1, Local = local, LocalScaling = ownScaleOnly,
        });
        Run(1.05f);

        var camera = new Node("camera").Add(new Camera());
        var canvas = new Sketch(camera);
        system.Draw(canvas);
        // Scales multiply to 0.25 * 2 = 0.5, unless just the node's own 2 counts. Corners 0 and 1
        // span a side.
        Assert.Equal(expected, Vector3.Distance(canvas.Seen[0], canvas.Seen[1]), 3);
        var middle = (canvas.Seen[0] + canvas.Seen[2]) / 2;
        // Corners 0 and 2 lie opposite, so their mean is the centre. After 1 s at speed 1 it has
        // risen by the same scale.
        Assert.Equal(new Vector3(10, expected, 0), middle, (a, b) => Vector3.Distance(a, b) < 1e-3f);
    }

    private void Run(float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds / 0.05f); i++)
            _loop.Step(0.05);
    }
}
