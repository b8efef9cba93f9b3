namespace Client.Features;

/// <summary>What a level of the cloister drops.</summary>
[Keys("ID", "ID")]
public sealed partial class NSysCloisterDropItem : NDataElement
{
    [Column("CHAPTER")] public int Chapter { get; init; }
    [Column("LEVEL")] public int Level { get; init; }

    public List<NRewardItemData> AwardList { get; private set; } = [];

    public override void LoadData(NCSVElement element) =>
        AwardList = [.. ReadAwards(element).Where(award => award.AwardType != 0)];
}

public sealed class NSysCloisterDropItemList : NData<NSysCloisterDropItem>
{
    /// <param name="chapter">The level of the cloister.</param>
    /// <param name="level">How often it was held anew.</param>
    public NSysCloisterDropItem? GetDropItem(int chapter, int level) => ElementList.Find(drop => drop.Chapter == chapter && drop.Level == level);

    public int GetDropCount(int chapter) => ElementList.Count(drop => drop.Chapter == chapter);
}
