/*
 * Holds the properties that belong to a quality, found by solution and quality together;
 * NSysShenShouList.Gains adds them up.
 */
namespace Client.Features;

/// <summary>What a beast gains with a quality.</summary>
public sealed partial class NSysShenShouQualityProperty : NPropertyElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
}

public sealed class NSysShenShouQualityPropertyList()
    : NKeyedData<NSysShenShouQualityProperty, (int, int)>(row => (row.Solution_Id, row.Quality), "Weapon quality property has the same data!")
{
    /// <summary>
    /// The second part of the key is the quality, whatever the method's name says; an unknown pair
    /// gives null.
    /// </summary>
    public NDataAllProperty? GetPropertyBySolutionIdAndStar(int Solution_Id, int Quality) => Find((Solution_Id, Quality))?.Propertys;
}
