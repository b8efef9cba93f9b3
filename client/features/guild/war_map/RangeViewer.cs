namespace Client.Features;

/// <summary>Somebody or something of the own guild that sees a part of the guild war's map.</summary>
/// <param name="Place">Where it stands; it may march.</param>
internal sealed record RangeViewer(Node Place, float Radius)
{
    public bool Sees(Double3 point)
    {
        double x = point.X - Place.LocalPosition.X, y = point.Y - Place.LocalPosition.Y;
        return x * x + y * y <= Radius * Radius;
    }
}
