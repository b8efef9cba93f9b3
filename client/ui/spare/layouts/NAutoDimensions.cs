namespace Client.Ui;

/// <summary>Keeps a background as wide as the widest text that it has ever carried.</summary>
public sealed class NAutoDimensions : Component
{
    private const int Margin = 26;

    [Authored] public Sprite sprite { get; set; } = null!;
    [Authored] public List<Label> listLabel { get; set; } = [];
    [Authored] public int maxValue { get; set; }

    protected override void Update()
    {
        foreach (var label in listLabel)
        {
            if (label.Node.ActiveSelf && label.Width + Margin > maxValue)
                sprite.Width = maxValue = label.Width + Margin;
        }
    }
}
