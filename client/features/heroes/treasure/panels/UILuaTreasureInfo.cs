/*
 * Shows the gains that TreasureInfoPackage puts into words for the item under "treasureItemId", or
 * the none node when that text is empty.
 */
namespace Client.Features;

/// <summary>All that a treasure has given so far, and to which heroes.</summary>
public sealed class UILuaTreasureInfo : NViewBase
{
    [Authored] public TreasurePart treasure { get; set; } = null!;
    [Authored] public Node none { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int item = data?.Value<int>("treasureItemId") ?? 0;
        string text = NGlobal.MGame.TreasureInfoPackage.GetBasePropertyText(item);
        // This page offers no rise, so a treasure at level 0 shows its lock.
        treasure.Show(item, canRise: false);
        none.SetActive(text.Length == 0);
        Push("_treasureName", NGlobal.SysItemInfoList[item]?.Name);
        Push("_treasureText", text);
    }
}
