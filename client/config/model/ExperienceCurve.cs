namespace Client.Config;

/// <summary>Levels that each take some experience, counted from the first on.</summary>
internal static class ExperienceCurve
{
    /// <summary>The highest level that a total reaches. One that the tables don't know needs nothing.</summary>
    /// <param name="needed">The experience at which a level begins.</param>
    public static int LevelAt(int total, int highest, Func<int, int> needed)
    {
        int reached = Math.Min(0, highest), beyond = highest + 1;
        while (beyond - reached > 1)
        {
            int middle = (reached + beyond) / 2;
            if (needed(middle) > total)
                beyond = middle;
            else
                reached = middle;
        }

        return reached;
    }
}
