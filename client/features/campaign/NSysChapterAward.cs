/*
 * Finds the award that a level gives once, using the level's id as the row's key; null means that
 * the level has none.
 */
namespace Client.Features;

/// <summary>What winning a level gives once.</summary>
[Keys("ID", "LEVEL_ID")]
public sealed partial class NSysChapterAward : NDataElement
{
    [Column("AWARD", Pieces = Pieces.BadIsZero)] public List<NRewardItemData> awardItemList { get; init; } = [];

    /// <summary>
    /// Parses the key anew at each call and throws if it is not a whole number.
    /// </summary>
    public int LevelID => int.Parse(ElementName);
}

public sealed class NSysChapterAwardList : NData<NSysChapterAward>
{
    public NSysChapterAward? GetAwardByLevelID(int levelid) => this[levelid.ToString()];

    public bool HaveAward(int levelid) => GetAwardByLevelID(levelid) != null;
}
