namespace Client.Features;

/// <summary>A text with a number that the panel sets.</summary>
public sealed class NEventBuyDes : Component
{
    [Authored] public Label[] Labels { get; set; } = [];
    [Authored] public string Key { get; set; } = "";
    [Authored] public int Count { get; set; }

    protected override void Start()
    {
        foreach (var label in Labels)
            label.Text = NManagerLanguage.TextByKeyAndValue(Key, Count);
    }
}
