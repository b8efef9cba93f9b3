namespace Protocol;

public sealed partial class CommonItem
{
    /// <summary>So many of a thing from the bag.</summary>
    public static CommonItem Of(int item, int count) => new() { AwardType = CommonAwardType.ITEM, StuffItemId = item, StuffItemCount = count };
}
