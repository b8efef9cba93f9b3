namespace Client.Features;

/// <summary>A level of the ancient dungeon, which has one battle or two.</summary>
public sealed partial class NSysAncientLevel : NDataElement
{
    [Column("CHAPTER")] public int Chapter { get; init; }
    [Column("LEVEL")] public int Level { get; init; }

    /// <summary>From 1.</summary>
    [Column("DIFFICULTY")] public int Difficulty { get; init; }

    /// <summary>Their rows in the table of levels.</summary>
    [Column("BATTLES", Split = ";")] public int[] Battles { get; init; } = [];

    /// <summary>Fog turns those who have won the first battle.</summary>
    public bool IsFoggy => Finale == 1;

    /// <summary>The boss of the first battle gets up again.</summary>
    public bool Revives => Finale == 2;

    /// <summary>What it gives the first time, and once on later days.</summary>
    [Column("AWARD")] public List<NRewardItemData> AwardList { get; init; } = [];
    [Column("DAILY_AWARD")] public List<NRewardItemData> DailyAwardList { get; init; } = [];

    [Column("FINALE")] private int Finale { get; init; }
}

public sealed class NSysAncientLevelList : NData<NSysAncientLevel>
{
    public NSysAncientLevel? Find(int difficulty, int chapter, int level) =>
        ElementList.Find(row => row.Difficulty == difficulty && row.Chapter == chapter && row.Level == level);
}
