namespace Client.Features;

/// <summary>One thing that a recipe takes, and how much of it the bag has.</summary>
/// <param name="Needed">What this place shows: fragments go by many, all else by one.</param>
/// <param name="Enough">Counts the places before it that take the same.</param>
public sealed record ComposePart(NSysItemInfo Item, int Owned, int Needed, bool Enough)
{
    public bool IsFragment => Item.Type == (int)EItemType.EST_Chip;

    public static List<ComposePart> Of(NSysItemConfig recipe)
    {
        var parts = new List<ComposePart>();
        foreach (var item in recipe.SubItem.Select(id => NGlobal.SysItemInfoList[id]).OfType<NSysItemInfo>())
        {
            int owned = NGlobal.MGame.StuffInfoPackage.ItemCount(item.ID);
            int needed = item.Type == (int)EItemType.EST_Chip ? item.ChipReq : 1;
            parts.Add(new(item, owned, needed, owned >= needed * (parts.Count(part => part.Item == item) + 1)));
        }

        return parts;
    }

    public override string ToString() =>
        Enough ? $"[00FF00]{Owned}[FFFFFF]/{Needed}" : $"[FF0000]{(IsFragment ? Owned : 0)}[FFFFFF]/{Needed}";
}
