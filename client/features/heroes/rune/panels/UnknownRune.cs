namespace Client.Features;

/// <summary>A kind of runes that nobody has looked at yet, with how many there are.</summary>
public sealed class UnknownRune : Component
{
    [Authored] public NUIWidgetStuff thing { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Button one { get; set; } = null!;
    [Authored] public Button many { get; set; } = null!;

    public void Show(NSysItemInfo kind)
    {
        int count = NGlobal.MGame.StuffInfoPackage.ItemCount(kind.ID);
        thing.SetItemId(kind.ID, count);
        title.Text = kind.Name;
        one.ShowReady(count > 0, "btn_secondary");
        many.ShowReady(count > 0);
    }
}
