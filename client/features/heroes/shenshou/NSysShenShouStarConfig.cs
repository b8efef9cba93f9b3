/*
 * Table rows that hold, for each solution, the cost of a star's parts at zero to five stars.
 */
namespace Client.Features;

/// <summary>The soul stones that each part of a star takes, by the stars a beast has.</summary>
public sealed class NSysShenShouStarConfig : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("STAR_0_COMSUME")] public int Star_0_Comsume { get; init; }
    [Column("STAR_1_COMSUME")] public int Star_1_Comsume { get; init; }
    [Column("STAR_2_COMSUME")] public int Star_2_Comsume { get; init; }
    [Column("STAR_3_COMSUME")] public int Star_3_Comsume { get; init; }
    [Column("STAR_4_COMSUME")] public int Star_4_Comsume { get; init; }
    [Column("STAR_5_COMSUME")] public int Star_5_Comsume { get; init; }

    /// <summary>
    /// The index is the number of stars: Star_Comsume[2] is Star_2_Comsume. Each read builds a new
    /// array, so keep it in a local when looping.
    /// </summary>
    public int[] Star_Comsume => [Star_0_Comsume, Star_1_Comsume, Star_2_Comsume, Star_3_Comsume, Star_4_Comsume, Star_5_Comsume];
}

public sealed class NSysShenShouStarConfigList : NData<NSysShenShouStarConfig>;
