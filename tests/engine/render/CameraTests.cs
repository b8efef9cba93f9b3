/*
 * Checks that a camera's mappings agree with each other: a world point to the screen, a screen
 * place with a depth back to the world, a screen place to a ray, and the view and projection
 * matrices. It also checks which camera Camera.Main picks as cameras are added, reordered and
 * switched off. xUnit builds the class anew for each test, so every test begins with a fresh Loop
 * and adds its own cameras.
 */
using System.Numerics;

namespace Engine.Tests;

public class CameraTests
{
    private readonly Loop _loop = new();

    [Theory]
    [InlineData(true, 3.2f), InlineData(false, 6), InlineData(false, 40)]
    public void What_a_point_shows_at_leads_back_to_it(bool orthographic, float depth)
    {
        var camera = MakeCamera(orthographic);
        // The point lies 0.4 to the right of the view axis and 0.3 below it. It must land in the
        // right half of the screen and, as screen Y grows upwards, in the lower half.
        var point = camera.Node.Position + (Double3)(camera.Node.Forward * depth + camera.Node.Right * 0.4f - camera.Node.Up * 0.3f);

        var shown = camera.WorldToScreen(point);
        Assert.InRange(shown.X, Screen.Width / 2, Screen.Width);
        Assert.InRange(shown.Y, 0, Screen.Height / 2);
        Assert.True((camera.ScreenToWorld(shown) - point).Length < 1e-4);

        var ray = camera.ScreenRay(new(shown.X, shown.Y));
        var across = Vector3.Cross((Vector3)(point - ray.Origin), ray.Direction);
        Assert.True(across.Length() < 1e-3);

        // Vector4.Transform treats the point as a row, so the view has to stand before the
        // projection.
        var clip = Vector4.Transform(new Vector4((Vector3)point, 1), camera.View * camera.Projection);
        Assert.Equal(shown.X / Screen.Width, (clip.X / clip.W + 1) / 2, 4);
        Assert.Equal(shown.Y / Screen.Height, (clip.Y / clip.W + 1) / 2, 4);
        Assert.InRange(clip.Z / clip.W, -1, 1);
    }

    [Fact]
    public void Depth_zero_is_the_eye_in_the_world_and_a_plane_in_the_interface()
    {
        var world = MakeCamera(orthographic: false);
        Assert.True((world.ScreenToWorld(new(100, 100, 0)) - world.Node.Position).Length < 1e-6);

        var flat = new Node("interface").Add(new Camera { Orthographic = true, OrthoSize = 1 });
        // OrthoSize is half the visible height, so the top left corner has Y = 1; X = -2/3 follows
        // from a screen two wide to three high.
        Assert.Equal(new Vector3(-2 / 3f, 1, 0), (Vector3)flat.ScreenToWorld(new(0, Screen.Height, 0)), (a, b) => Vector3.Distance(a, b) < 1e-5f);
    }

    [Fact]
    public void The_main_camera_is_the_first_that_draws_to_the_window()
    {
        var later = new Node("later").Add(new Camera { Order = 5 });
        var preview = new Node("preview").Add(new Camera { Order = -1, Target = Texture.Target("preview", 8, 8) });
        Assert.Same(later, Camera.Main);

        var first = new Node("first").Add(new Camera());
        Assert.Same(first, Camera.Main);
        // The lowest Order wins: 6 puts this camera behind the 5 of the other. The preview has -1
        // but draws to a texture, so it is passed over.
        first.Order = 6;
        Assert.Same(later, Camera.Main);
        later.Node.SetActive(false);
        Assert.Same(first, Camera.Main);
        Assert.NotSame(preview, Camera.Main);
    }

    private static Camera MakeCamera(bool orthographic)
    {
        var node = new Node("camera") { LocalPosition = new(0, 28, -15) };
        node.LookAt(new(1, 0, 2));
        return node.Add(new Camera { FieldOfView = 20, Orthographic = orthographic, OrthoSize = 2 });
    }
}
