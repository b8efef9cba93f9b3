namespace Client.Features;

public sealed class NSysWeaponRankSolutionList()
    : NKeyedData<NSysWeaponRankSolution, (int, int)>(row => (row.SolutionType, row.Rank), "the weapon solution rank has add!")
{
    public int GetExpBySolutionTypeAndRank(int solutionType, int rank) => Find((solutionType, rank))?.Exp ?? 0;

    /// <summary>The highest level that this much experience reaches; a level without a row needs none.</summary>
    public int GetRankBySolutionTypeAndExp(int solutionType, int totalExp)
    {
        var reached = 0;
        var beyond = NGlobal.WeaponMaxLevel + 1;

        while (beyond - reached > 1)
        {
            var middle = (reached + beyond) / 2;
            if (GetExpBySolutionTypeAndRank(solutionType, middle) > totalExp)
                beyond = middle;
            else
                reached = middle;
        }

        return reached;
    }
}
