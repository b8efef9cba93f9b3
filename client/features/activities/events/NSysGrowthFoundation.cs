namespace Client.Features;

/// <summary>What the growth fund pays at a player level.</summary>
public sealed partial class NSysGrowthFoundation : NDataElement
{
    [Column("TARGET")] public int Target { get; set; }
    [Column("AWARD")] public List<NRewardItemData> Awards { get; init; } = [];

    /// <summary>As the target unless the table says otherwise.</summary>
    public int SortLine
    {
        get => OwnSortLine ?? Target;
        set => OwnSortLine = value;
    }

    public string Notice => NoticeKey == "" ? "" : NManagerLanguage.TextByKeyAndValue(NoticeKey);

    [Column("SORT_LINE")] private int? OwnSortLine { get; set; }
    [Column("NOTICE")] private string NoticeKey { get; init; } = "";
}

public sealed class NSysGrowthFoundationList : NData<NSysGrowthFoundation>
{
    /// <summary>By place in the table, counted from 1.</summary>
    public NSysGrowthFoundation? GetItemById(int id) => ElementList.ElementAtOrDefault(id - 1);

    public string GetNoticeById(int id) => GetItemById(id)?.Notice ?? "";
}
