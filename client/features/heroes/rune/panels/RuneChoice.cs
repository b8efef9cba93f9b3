/*
 * Shows one rune of the bag with its count, name and first-rank gift.
 */
namespace Client.Features;

/// <summary>A rune of the bag, offered for a place.</summary>
public sealed class RuneChoice : Component
{
    [Authored] public NUIWidgetStuff thing { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Label gift { get; set; } = null!;
    [Authored] public Button put { get; set; } = null!;

    public void Show(int item)
    {
        // The item must be in SysItemInfoList; for an unknown one, reading its name below would
        // throw.
        var rune = NGlobal.SysItemInfoList[item]!;
        thing.SetItemId(item, NGlobal.MGame.StuffInfoPackage.ItemCount(item));
        title.Text = rune.Name;
        gift.Text = RuneLook.Gift(item);
    }
}
