namespace Trials;

/// <summary>What all battles have in common in which a team tries itself against something.</summary>
internal static class Challenge
{
    /// <summary>How often each of them is fought.</summary>
    public const int Battles = 7;

    private const int Weakest = 1000, Strongest = 120_000, Near = 400;

    /// <summary>Fights once with each seed.</summary>
    public static List<Outcome> Fight(Func<int, LevelSceneData> record) => [.. Enumerable.Range(0, Battles).Select(seed => Trial.Fight(record(seed), 100 + seed))];

    /// <summary>The least power that wins most of the battles.</summary>
    /// <param name="fight">Fights them all with a power.</param>
    public static int LeastPower(Func<int, List<Outcome>> fight)
    {
        int low = Weakest, high = Strongest;
        while (high - low > Near)
        {
            int middle = (low + high) / 2;
            if (fight(middle).Count(static one => one.Won) > Battles / 2)
                high = middle;
            else
                low = middle;
        }

        return high;
    }
}
