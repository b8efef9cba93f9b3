/*
 * Table rows that give the properties for a solution and a quality, with a search for a single
 * row.
 */
namespace Client.Features;

/// <summary>What a beast gains with a quality.</summary>
public sealed class NSysShenShouQualityProperty : NPropertyElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
}

public sealed class NSysShenShouQualityPropertyList : NData<NSysShenShouQualityProperty>
{
    /// <summary>
    /// Despite the method's name the second key is the quality; null when no row fits both.
    /// </summary>
    public NDataAllProperty? GetPropertyBySolutionIdAndStar(int Solution_Id, int Quality) =>
        ElementList.Find(row => row.Solution_Id == Solution_Id && row.Quality == Quality)?.Propertys;
}
