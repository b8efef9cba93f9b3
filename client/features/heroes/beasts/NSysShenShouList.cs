/*
 * Finds beasts by id and adds up what one of them gives at a certain growth. Gains does the
 * adding, from three sources: the qualities passed, the level, and the stars with their steps.
 * GetValidPropertyByParams writes that sum into the two lists of its caller. An id that isn't in
 * the table leads to null, zero or an empty sum.
 */
using static Client.Features.NSysShenShouStarConfigList;

namespace Client.Features;

public sealed class NSysShenShouList : NData<NSysShenShou>
{
    public NSysShenShou? GetItemByShenShouId(int id) => this[id];

    /// <summary>By its place in the table, unlike the rows of most others.</summary>
    public override NSysShenShou? GetItemByIndex(int id) => ElementList.ElementAtOrDefault(id);

    /// <summary>What a beast gains with each level.</summary>
    public NDataAllProperty? GetPropertyByShenShouID(int id) => this[id]?.Propertys;

    /// <summary>The highest id first.</summary>
    public List<NSysShenShou> GetAllShenShous() => [.. ElementList.OrderByDescending(beast => beast.ID)];

    /// <summary>The stones that call a beast.</summary>
    public int GetActiveShenShouStar(int id) => NGlobal.SysShenShouStarConfigList.getActiveComsume(this[id]?.Default_Star ?? 0);

    /// <summary>What a beast gives to each hero of its team.</summary>
    public void GetValidPropertyByParams(
        int actorId, int qualityParam, int rankParam, int starParam, int brokenstarParam, List<int> propertyTypes, List<FP> propertyValues) =>
        Gains(actorId, qualityParam, rankParam, starParam, brokenstarParam).Fill(propertyTypes, propertyValues);

    internal PropertySum Gains(int id, int quality, int level, int star, int steps)
    {
        var sum = new PropertySum();
        if (this[id] is not { } beast)
            return sum;

        // A quality's own row counts only once the beast is beyond it: at quality 10 the code 10
        // is still left out.
        foreach (int passed in NManagerGame.StageQualities.Where(code => code < quality))
            sum.Add(NGlobal.SysShenShouQualityPropertyList.GetPropertyBySolutionIdAndStar(beast.Quality_Property_Solution_Id, passed), 1);

        var stars = NGlobal.SysShenShouStarPropertyList;
        int solution = beast.Star_Property_Solution_Id;
        // The growth of one level is taken times the level and times the factor of this very star
        // and step. A factor of 1.5 at level 20 counts it 30 times; without a row for the star and
        // step the factor is zero and levels add nothing.
        sum.Add(beast.Propertys, stars.GetGrowthItemBySolutionIdAndStarAndBrokenStar(solution, star, steps) * level);
        for (int s = 1; s <= Math.Min(star, MostStars); s++)
        {
            // Step 0 is a row of its own, so a finished star adds eleven rows, 0 to 10, and the
            // current one adds 0 up to its steps. Star 3 with 4 steps adds 11 + 11 + 5 = 27 rows.
            for (int step = 0; step <= (s < star ? StepsPerStar : Math.Min(steps, StepsPerStar)); step++)
                sum.Add(stars.GetPropertyBySolutionIdAndStarAndBrokenStar(solution, s, step), 1);
        }

        return sum;
    }
}
