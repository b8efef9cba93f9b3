/*
 * Shoots rays along Z at boxes and checks which node is hit, by distance, layer mask and reach.
 * The loop is never stepped, so changes to nodes and colliders must count at once.
 */
namespace Engine.Tests;

public class PhysicsTests
{
    private readonly Loop _loop = new();

    [Fact]
    public void A_ray_finds_the_nearest_box_of_its_layers_in_reach()
    {
        var far = Box("far", 20);
        far.LocalScale = new(4);
        far.LocalEuler = new(0, 45, 0);
        var near = Box("near", 10);
        near.Layer = Layers.Of("PickUp");
        // Closer than the others but 3 to the side, so the ray must pass it by.
        Box("beside", 5).LocalPosition = new(3, 0, 5);

        var ray = new Ray(Double3.Zero, new(0, 0, 1));
        Assert.Same(near, Physics.Ray(ray));
        Assert.Same(far, Physics.Ray(ray, mask: Layers.Mask("Default")));
        // The near box begins at 9.5, out of reach for 9.
        Assert.Null(Physics.Ray(ray, length: 9));
        // The far box's corner points here: its half diagonal is 2.83.
        Assert.Same(far, Physics.Ray(ray, length: 17.2f, mask: Layers.Mask("Default")));
        // The corner is at 20 - 2.83 = 17.17, just between the two lengths.
        Assert.Null(Physics.Ray(ray, length: 17.1f, mask: Layers.Mask("Default")));

        near.Get<BoxCollider>()!.Enabled = false;
        Assert.Same(far, Physics.Ray(ray));
        Assert.Null(Physics.Ray(ray with { Direction = new(0, 0, -1) }));
    }

    private static Node Box(string name, double distance)
    {
        var node = new Node(name) { LocalPosition = new(0, 0, distance) };
        node.Add<BoxCollider>();
        return node;
    }
}
