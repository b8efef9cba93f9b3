namespace Client.Ui;

/// <summary>Bars below chests that stand at equal distances, however much lies between them.</summary>
public static class Steps
{
    /// <param name="now">What has been reached.</param>
    /// <param name="goals">What each chest asks for, in rising order.</param>
    public static void ShowSteps(this Bar bar, int now, IReadOnlyCollection<int> goals)
    {
        int before = 0;
        float reached = 0;
        foreach (int goal in goals)
        {
            reached += Math.Clamp((now - before) / (float)(goal - before), 0, 1);
            before = goal;
        }

        bar.Value = reached / Math.Max(1, goals.Count);
    }
}
