namespace Client.Features;

/// <summary>Makes room for all that a sweep has brought: one row of large things, or two rows of smaller ones.</summary>
internal static class SweepPlaces
{
    private const int Large = 5, Small = 8;
    private const float Width = 550;

    /// <param name="places">Around the middle of their node; as many as there are things are used.</param>
    public static void Arrange(IEnumerable<Node> places, int things)
    {
        int columns = things <= Large ? Large : Math.Max(Small, (things + 1) / 2);
        float step = Width / columns, upper = things > columns ? step / 2 : 0;
        foreach (var (i, place) in places.Index())
        {
            place.LocalPosition = new((i % columns + 0.5f) * step - Width / 2, upper - i / columns * step, 0);
            place.LocalScale = new((float)Large / columns);
        }
    }
}
