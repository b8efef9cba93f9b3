/*
 * Puts small components on nodes below one root, lets time pass and compares the result with
 * values worked out by hand. Run moves the loop on by ten steps of 0.1, which is one second, so
 * the expected values follow from the number of runs. Mesh makes a renderer with a given shader,
 * and Turn reads a node's angle in whole degrees.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>The small components that let effects, models and widgets move, fade and lie in the right order.</summary>
public class EffectLeafTests
{
    private const string Number = "_Multiply";

    private readonly Loop _loop = new();
    private readonly Node _root = new("root");

    [Fact]
    public void Widgets_breathe_turn_and_follow_as_time_goes_by()
    {
        var sprite = _root.Add(new Sprite());
        _root.Add(new NAlphaChange());
        Node left = new("left", _root), right = new("right", _root), list = new("list", _root), mark = new("mark", _root);
        left.Add(new NAutoRotation { m_speed = 20 });
        right.Add(new NAutoRotation { m_speed = 20, m_isClockwise = true });
        mark.LocalPosition = new(7, 100, 3);
        mark.Add(new NAutoMoveByObj { targetObj = list, moveValue = -0.5f });

        // The first run lets the follower see where the list starts. The list then moves, and its
        // change of 40 in height times -0.5 takes the mark from 100 to 80. Its x and z stay as
        // they were, although the list also moved by 50 in x.
        Run();
        list.LocalPosition = new(50, 40, 0);
        Run();

        // Two seconds have passed, and the sine runs at 4 per second, hence 8. The alpha swings by
        // 0.4 around 0.6, so it stays between 0.2 and 1.
        Assert.Equal(0.4 * Math.Sin(8) + 0.6, sprite.Alpha, 0.001);
        // A speed of 20 makes 40 degrees in two seconds, and clockwise counts as negative.
        Assert.Equal((40, -40), (Turn(left), Turn(right)));
        Assert.Equal(new(7, 80, 3), (Vector3)mark.LocalPosition);
    }

    [Fact]
    public void Clips_change_materials_that_know_the_property()
    {
        var known = Mesh("known", "Particle/Add");
        known.Material!.Set("_TintColor", new Vector4(0.1f, 0.2f, 0.3f, 1));
        var figure = Mesh("figure", "JQ/Character/Blinn");
        var unknown = Mesh("unknown", "Image/Copy");
        known.Node.Add(new NAlphaKeyframe { m_fValue = 0.4f });
        figure.Node.Add(new NMaterialKeyFrame { m_sProperty = Number, m_fValue = 0.7f });
        // This shader has neither property, so both components must switch themselves off.
        Component[] idle = [unknown.Node.Add(new NAlphaKeyframe()), unknown.Node.Add(new NMaterialKeyFrame { m_sProperty = Number })];

        Run();

        // Only the fourth number, the alpha, has changed; the colour keeps its three values.
        Assert.Equal(new(0.1f, 0.2f, 0.3f, 0.4f), known.Material.Get("_TintColor").Numbers);
        Assert.Equal(0.7f, figure.Material!.Get(Number).Numbers.X);
        Assert.All(idle, static component => Assert.False(component.Enabled));
    }

    [Fact]
    public void Effects_in_a_panel_lie_beside_their_widget_and_meshes_by_the_panels_depth()
    {
        _root.Add(new Panel { Depth = 10 });
        var camera = new Node("camera").Add(new Camera());
        var widget = new Node("widget", _root).Add(new Sprite { Depth = 5 });
        var above = new Node("above", _root).Add(new Sprite { Depth = 6 });
        Renderer before = Mesh("before", "Particle/Add"), behind = Mesh("behind", "Particle/Add"), plain = Mesh("plain", "Particle/Add");
        before.Node.Add(new NParticleDepthEx { m_target = widget });
        behind.Node.Add(new NParticleDepthEx { m_target = widget, m_type = 1 });
        plain.Node.Add(new SetMeshRenderQueue());

        Run();

        // Sorted by their keys, the effects lie directly below and above their widget. The one
        // above still comes before the sprite whose depth is only one higher.
        Assert.Equal([behind, widget, before, above], new Drawable[] { above, before, widget, behind }.OrderBy(drawn => drawn.Key(camera)));
        Assert.Equal(510, plain.RenderQueue);
    }

    [Fact]
    public void Particles_made_for_the_world_keep_their_size_however_often_the_panel_speaks()
    {
        var panel = _root.Add(new NTreeRoot());
        _root.LocalScale = new(2 / 480f);
        var particles = new Node("particles", _root).Add(new ParticleSystem());
        particles.Node.Add(new ParticleDynamicScale { treeEventKey = "any" });

        Run();
        panel.Push("any", 1);
        panel.Push("any", 2);

        Assert.True(particles.LocalScaling);
        // The scale is set anew at each push and not multiplied, so after the second it is still
        // 2.
        Assert.Equal(2, particles.Node.LocalScale.X, 0.001f);
    }

    [Fact]
    public void An_effect_that_ends_before_the_next_picture_still_shows_in_that()
    {
        var sparks = new Node("sparks").Add(new ParticleSystem { Burst = 3, Loops = true });
        var part = sparks.Node.Add(new NEffectParticle { Systems = [sparks] });
        // With a duration of 0 the effect is over as soon as it starts, so without StopOnceSeen
        // doing its part the burst would never be seen.
        var effect = new Node("effect", _root).Add(new NEffectAssemble { m_pChild1 = part.Node, Duration = 0, m_bStopImmediate = false });
        part.Node.SetParent(effect.Node);

        effect.Play(ESizeType.EST_1);
        effect.StopOnceSeen();
        _loop.Step(0.1);
        Assert.Equal(3, sparks.Count);

        Run();
        Run();
        // The particle system loops, yet the effect must end and switch its node off.
        Assert.False(effect.Node.ActiveSelf);
    }

    private void Run()
    {
        for (int i = 0; i < 10; i++)
            _loop.Step(0.1);
    }

    private MeshRenderer Mesh(string name, string shader) => new Node(name, _root).Add(new MeshRenderer { ShaderName = shader });

    /// <summary>
    /// The remainder brings the angle into the range from -180 to 180, so 320 reads as -40.
    /// Rounding removes the small errors of adding up many steps.
    /// </summary>
    private static int Turn(Node node) => (int)MathF.Round(MathF.IEEERemainder(node.LocalEuler.Z, 360));
}
