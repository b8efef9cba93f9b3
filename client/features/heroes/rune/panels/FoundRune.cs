namespace Client.Features;

/// <summary>A rune, with what it gives to whoever wears it first.</summary>
public sealed class FoundRune : Component
{
    [Authored] public NUIWidgetStuff thing { get; set; } = null!;
    [Authored] public Label gift { get; set; } = null!;

    public void Show(int item)
    {
        thing.SetItemId(item, isLittle: false);
        gift.Text = RuneLook.Gift(item);
    }
}
