namespace Client.Features;

/// <summary>A bond: heroes that raise an attribute of another one by being owned.</summary>
public sealed partial class NSysInspire : NDataElement
{
    [Column("HERO_ID")] public int HeroId { get; init; }
    [Column("HERO_NAME")] public string HeroName { get; init; } = "";
    [Column("INAPIRE_TYPE")] public int InspireType { get; init; }
    [Column("ATTR_TYPE")] public int AttrType { get; init; }

    /// <summary>What each star, each hero and the whole set add, in tenths.</summary>
    [Column("STAR_ADD")] public int StarAdd { get; init; }
    [Column("HERO_ADD")] public int HeroAdd { get; init; }
    [Column("MAX_ADD")] public int MaxAdd { get; init; }

    public List<int> InspireHeroIds { get; private set; } = [];

    public override void LoadData(NCSVElement element) =>
        InspireHeroIds = [.. Enumerable.Range(1, 5).Select(i => element.Read($"INAPIRE_NO_{i}", 0)).Where(id => id > 0)];
}
