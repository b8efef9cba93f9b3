namespace Client.Battle;

/// <summary>
/// The only way between a node's place and the battle's numbers. It loses nothing as long as a node's
/// parents neither turn nor scale and stand on whole raw units.
/// </summary>
public static class ScenePosition
{
    private const double One = 65536;

    public static TSVector FixedPosition(this Node node)
    {
        var place = node.Position;
        return new(Fixed(place.X), Fixed(place.Y), Fixed(place.Z));
    }

    public static void PlaceAt(this Node node, TSVector place) =>
        node.Position = new(place.x.Raw / One, place.y.Raw / One, place.z.Raw / One);

    private static FP Fixed(double value) => FP.FromRaw((long)(value * One));
}
