/*
 * Holds the rows for the star boxes of chapters and finds one by chapter, ladder and grade.
 * Loading gathers the awards of a row into AwardList, which spares readers the numbered columns.
 */
namespace Client.Features;

/// <summary>What a box of a chapter holds, and the stars that open it.</summary>
[Keys("ID", "")]
public sealed partial class NSysChapterStarAward : NDataElement
{
    [Column("CHAPTER")] public int Chapter { get; init; }

    /// <summary>The chapter's ladder, a <see cref="LevelType"/>.</summary>
    [Column("TYPE")] public int type { get; init; }
    [Column("GRADE")] public int Grade { get; init; }
    [Column("STAR_REQ")] public int Star_Req { get; init; }
    [Column("AWARD_TYPE_1")] public int Award_Type_1 { get; init; }
    [Column("AWARD_ID_1")] public int Award_ID_1 { get; init; }
    [Column("AWARD_COUNT_1")] public int Award_Count_1 { get; init; }
    [Column("AWARD_TYPE_2")] public int Award_Type_2 { get; init; }
    [Column("AWARD_ID_2")] public int Award_ID_2 { get; init; }
    [Column("AWARD_COUNT_2")] public int Award_Count_2 { get; init; }
    [Column("AWARD_TYPE_3")] public int Award_Type_3 { get; init; }
    [Column("AWARD_ID_3")] public int Award_ID_3 { get; init; }
    [Column("AWARD_COUNT_3")] public int Award_Count_3 { get; init; }
    [Column("AWARD_TYPE_4")] public int Award_Type_4 { get; init; }
    [Column("AWARD_ID_4")] public int Award_ID_4 { get; init; }
    [Column("AWARD_COUNT_4")] public int Award_Count_4 { get; init; }
    [Column("AWARD_TYPE_5")] public int Award_Type_5 { get; init; }
    [Column("AWARD_ID_5")] public int Award_ID_5 { get; init; }
    [Column("AWARD_COUNT_5")] public int Award_Count_5 { get; init; }

    public List<NRewardItemData> AwardList { get; private set; } = [];

    /// <summary>
    /// Entries of type 0 are empty places and are dropped. If the types read are 1, 0 and 2, the
    /// list has two entries and the third award stands at index 1, so an index does not tell the
    /// column's number.
    /// </summary>
    public override void LoadData(NCSVElement element) =>
        AwardList = [.. ReadAwards(element).Where(award => award.AwardType != 0)];
}

public sealed class NSysChapterStarAwardList : NData<NSysChapterStarAward>
{
    /// <summary>
    /// Walks the rows in order and returns the first that matches all three values, or null. The
    /// grade must be equal; a higher one does not count.
    /// </summary>
    public NSysChapterStarAward? GetSingleChapterStarAward(int chapter, int type, int grade) =>
        ElementList.Find(row => row.Chapter == chapter && row.type == type && row.Grade == grade);
}
