namespace Engine;

public static class Physics
{
    /// <summary>The node of the nearest box that a ray hits, among the layers of a mask.</summary>
    public static Node? Ray(Ray ray, float length = 1e9f, int mask = Layers.All)
    {
        Node? nearest = null;
        foreach (var box in Loop.Current.Part<List<BoxCollider>>())
        {
            if ((mask & 1 << box.Node.Layer) == 0 || box.Distance(ray) is not { } distance || distance > length)
                continue;

            (nearest, length) = (box.Node, distance);
        }

        return nearest;
    }
}
