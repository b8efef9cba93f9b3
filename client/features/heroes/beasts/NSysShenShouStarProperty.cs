/*
 * Holds what each star and each step within a star adds, found by solution, star and step
 * together. NSysShenShouList.Gains uses a row in two ways: its properties are added as they are,
 * while its growth factor scales the beast's levels.
 */
namespace Client.Features;

/// <summary>What a beast gains with a star or a part of one.</summary>
public sealed partial class NSysShenShouStarProperty : NPropertyElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("STAR")] public int Star { get; init; }
    [Column("BROKEN_STAR")] public int Broken_Star { get; init; }

    /// <summary>How much each level counts at this star.</summary>
    [Column("GROWTH_ITEMS")] public FP Growth_Item { get; init; }
}

public sealed class NSysShenShouStarPropertyList()
    : NKeyedData<NSysShenShouStarProperty, (int, int, int)>(row => (row.Solution_Id, row.Star, row.Broken_Star), "Weapon quality property has the same data!")
{
    public List<NSysShenShouStarProperty> GetAllStarProperty() => ElementList;

    public NDataAllProperty? GetPropertyBySolutionIdAndStarAndBrokenStar(int Solution_Id, int Star, int Broken_Star) =>
        Find((Solution_Id, Star, Broken_Star))?.Propertys;

    /// <summary>
    /// Only the row of the exact star and step answers, as factors don't add up over steps. Zero
    /// for a missing row removes the whole share of the levels.
    /// </summary>
    public FP GetGrowthItemBySolutionIdAndStarAndBrokenStar(int Solution_Id, int Star, int Broken_Star) =>
        Find((Solution_Id, Star, Broken_Star))?.Growth_Item ?? FP.Zero;
}
