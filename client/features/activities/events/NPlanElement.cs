namespace Client.Features;

/// <summary>A step towards a number, such as days or friends, with up to five awards.</summary>
public abstract partial class NPlanElement : NDataElement
{
    [Column("TARGET")] public int Target { get; set; }

    /// <summary>As the target unless the table says otherwise.</summary>
    public int SortLine
    {
        get => OwnSortLine ?? Target;
        set => OwnSortLine = value;
    }

    public List<NRewardItemData> Awards { get; private set; } = [];

    [Column("NOTICE")] protected string NoticeKey { get; init; } = "";
    [Column("SORT_LINE")] private int? OwnSortLine { get; set; }

    public override void LoadData(NCSVElement element) =>
        Awards = [.. Enumerable.Range(1, 5).SelectMany(i => element.Read($"AWARD_{i}", [], CellFormats.ReadList).Take(1))];
}
