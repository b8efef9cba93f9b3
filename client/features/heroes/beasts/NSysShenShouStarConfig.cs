namespace Client.Features;

/// <summary>The soul stones that each part of a star takes, by the stars a beast has.</summary>
public sealed partial class NSysShenShouStarConfig : NDataElement
{
    [Column("SOLUTION_ID")] public int Solution_Id { get; init; }
    [Column("STAR_0_COMSUME")] public int Star_0_Comsume { get; init; }
    [Column("STAR_1_COMSUME")] public int Star_1_Comsume { get; init; }
    [Column("STAR_2_COMSUME")] public int Star_2_Comsume { get; init; }
    [Column("STAR_3_COMSUME")] public int Star_3_Comsume { get; init; }
    [Column("STAR_4_COMSUME")] public int Star_4_Comsume { get; init; }
    [Column("STAR_5_COMSUME")] public int Star_5_Comsume { get; init; }

    public int[] Star_Comsume => [Star_0_Comsume, Star_1_Comsume, Star_2_Comsume, Star_3_Comsume, Star_4_Comsume, Star_5_Comsume];
}

public sealed class NSysShenShouStarConfigList : NData<NSysShenShouStarConfig>
{
    public const int StepsPerStar = 10;
    public const int MostStars = 5;

    /// <summary>All beasts share the first row.</summary>
    private int[] Prices => this[1]?.Star_Comsume ?? new int[MostStars + 1];

    /// <summary>The stones that a beast of that star is worth.</summary>
    public int getActiveComsume(int star) => StepsPerStar * Prices.Take(Math.Clamp(star, 0, MostStars)).Sum();

    /// <summary>The stones of the next step.</summary>
    public int getUpNeedStar(int star) => star is >= 1 and <= MostStars ? Prices[star] : 0;
}
