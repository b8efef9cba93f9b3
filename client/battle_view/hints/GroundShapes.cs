using System.Numerics;

namespace Client.BattleView;

/// <summary>Between the battle's plane and the ground that shows it: (x, y) lies at (x, 0, y), and turns grow clockwise from above.</summary>
public static class GroundShapes
{
    public static Vector3 OnGround(this TSVector2 place) => new(place.x.AsFloat(), 0, place.y.AsFloat());

    public static float Yaw(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(direction.X, direction.Y));

    public static float Yaw(TSVector2 direction) => Yaw(new Vector2(direction.x.AsFloat(), direction.y.AsFloat()));
}
