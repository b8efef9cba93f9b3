/*
 * Gives the total experience that a rank needs on a curve, or 0 without a row, and lends that
 * lookup to ExperienceCurve to turn experience into a rank.
 */
namespace Client.Features;

public sealed class NSysWeaponRankSolutionList()
    : NKeyedData<NSysWeaponRankSolution, (int, int)>(row => (row.SolutionType, row.Rank), "the weapon solution rank has add!")
{
    public int GetExpBySolutionTypeAndRank(int solutionType, int rank) => Find((solutionType, rank))?.Exp ?? 0;

    public int GetRankBySolutionTypeAndExp(int solutionType, int totalExp) =>
        ExperienceCurve.LevelAt(totalExp, NGlobal.WeaponMaxLevel, rank => GetExpBySolutionTypeAndRank(solutionType, rank));
}
