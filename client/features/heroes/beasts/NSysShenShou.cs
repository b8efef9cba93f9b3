/*
 * Holds one row of the table of beasts: what a beast starts with, and the ids that lead to its
 * rows elsewhere. The lists of prices, caps and properties take a beast's id, read the fitting
 * solution id here and search their own rows for it, so beasts with the same solution id share
 * those rows.
 */
namespace Client.Features;

/// <summary>A guardian beast as it grows: the solutions name its rows in the other tables of beasts.</summary>
[Keys("ID", "NAME")]
public sealed partial class NSysShenShou : NDataElement
{
    [Column("DEFAULT_QUALIFICATION")] public int Default_Qualification { get; init; }
    [Column("DEFAULT_STAR")] public int Default_Star { get; init; }
    [Column("QUALITY_PROPERTY_SOLUTION_ID")] public int Quality_Property_Solution_Id { get; init; }
    [Column("STAR_PROPERTY_SOLUTION_ID")] public int Star_Property_Solution_Id { get; init; }
    [Column("RANK_COMSUME_SOLUTION_ID")] public int Rank_Comsume_Solution_Id { get; init; }
    [Column("QUALITY_COMSUME_SOLUTION_ID")] public int Quality_Comsume_Solution_Id { get; init; }
    [Column("QUALITY_LEVEL_MAX_SOLUTION_ID")] public int Quality_Level_Max_Solution_Id { get; init; }
    [Column("ATTRIBUTE_SOLUTION_ID")] public int Attribute_Solution_Id { get; init; }
    [Column("STAR_UP_SOLUTION_ID")] public int Star_Up_Solution_Id { get; init; }
    [Column("IS_SHOW")] public int Is_Show { get; init; }

    public string Name => ElementName;

    /// <summary>What it gains with each level.</summary>
    public NDataAllProperty Propertys { get; } = new();

    /// <summary>
    /// The growth values come from the same row but have no column here. NSysShenShouList.Gains
    /// multiplies them by the level and the star's growth factor.
    /// </summary>
    public override void LoadData(NCSVElement element) =>
        Propertys.LoadDefaultData(element);
}
