/*
 * Tells how far a beast may level at each quality and which quality follows. Both answers search
 * the rows of the beast's solution, and 0 means that there is none.
 */
namespace Client.Features;

/// <summary>The highest level of a beast at a quality.</summary>
public sealed partial class NSysShenShouQualityLevelMax : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("LEVEL_MAX")] public int Level_Max { get; init; }
}

public sealed class NSysShenShouQualityLevelMaxList : NData<NSysShenShouQualityLevelMax>
{
    public int GetMaxLevelByActorIdAndQuality(int actorId, int quality) => Of(actorId).FirstOrDefault(row => row.Quality == quality)?.Level_Max ?? 0;

    /// <summary>The quality after this one; 0 for the highest.</summary>
    internal int NextQuality(int beast, int quality) => Of(beast).FirstOrDefault(row => row.Quality > quality)?.Quality ?? 0;

    /// <summary>
    /// Rows keep the order of the table, and NextQuality takes the first higher one, so qualities
    /// have to ascend within a solution: with 10, 20, 30 a beast at 10 gets 20.
    /// </summary>
    private IEnumerable<NSysShenShouQualityLevelMax> Of(int beast) =>
        ElementList.Where(row => row.Solution_Id == NGlobal.SysShenShouList[beast]?.Quality_Level_Max_Solution_Id);
}
