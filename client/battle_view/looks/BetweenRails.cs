namespace Client.BattleView;

/// <summary>
/// Keeps what is seen of a hero between the rails. Whoever meets a wall at a slant comes nearer to it than its own
/// radius, and would rest half upon the rail.
/// </summary>
internal sealed class BetweenRails : Component
{
    public required NActor Actor { get; init; }

    protected override void LateUpdate()
    {
        var place = Actor.Node.Position;
        var field = NGlobal.ParameterInfo;
        double radius = Actor.Radius.AsDouble();
        Node.LocalPosition = new(Inwards(place.X, field.SceneWidth, radius), 0, Inwards(place.Z, field.SceneHeight, radius));
    }

    /// <summary>The way back into the field. It fades beyond the wall, so that nobody who comes from outside jumps.</summary>
    private static double Inwards(double place, FP extent, double radius) =>
        -Math.CopySign(Math.Max(0, radius - Math.Abs(extent.AsDouble() / 2 - Math.Abs(place))), place);
}
