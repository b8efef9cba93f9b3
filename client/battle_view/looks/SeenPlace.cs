namespace Client.BattleView;

/// <summary>
/// Where a hero is seen, which isn't always where he is. He stays with a blow for a moment, or he would be gone before anybody
/// has seen it. And he keeps between the rails: whoever meets a wall at a slant comes nearer to it than his own radius, and would
/// rest half upon the rail.
/// </summary>
internal sealed class SeenPlace : Component
{
    private const float Stay = 0.07f;
    private const float CatchUp = 0.08f;

    private Double3 _blow;
    private float _sinceBlow = Stay + CatchUp;

    public required NActor Actor { get; init; }

    public void StayWithBlow()
    {
        _blow = Actor.Move is NMoveDynamic move ? move.Position.OnGround() : Actor.Node.Position;
        _sinceBlow = 0;
    }

    /// <summary>Right after the battle's own step, so that effects which follow him find him where he is drawn.</summary>
    protected override void FixedUpdate()
    {
        _sinceBlow += Time.FixedDelta;
        var place = Actor.Node.Position;
        double behind = Math.Clamp((Stay + CatchUp - _sinceBlow) / CatchUp, 0, 1);
        var seen = place + (_blow - place) * behind;
        var field = NGlobal.ParameterInfo;
        double radius = Actor.Radius.AsDouble();
        Node.LocalPosition = seen - place + new Double3(Inwards(seen.X, field.SceneWidth, radius), 0, Inwards(seen.Z, field.SceneHeight, radius));
    }

    /// <summary>The way back into the field. It fades beyond the wall, so that nobody who comes from outside jumps.</summary>
    private static double Inwards(double place, FP extent, double radius) =>
        -Math.CopySign(Math.Max(0, radius - Math.Abs(extent.AsDouble() / 2 - Math.Abs(place))), place);
}
