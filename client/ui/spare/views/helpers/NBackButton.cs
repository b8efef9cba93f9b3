namespace Client.Ui;

/// <summary>The text and the usual place of a Back button.</summary>
public sealed class NBackButton : Component
{
    private const int BackText = 39;

    [Authored] public Sprite bg { get; set; } = null!;
    [Authored] public Sprite arrow { get; set; } = null!;
    [Authored] public Label text { get; set; } = null!;

    /// <summary>Gives the button its usual place and look.</summary>
    public void Execute()
    {
        Node.LocalPosition = new(-200, -305, 0);
        (bg.Width, bg.Height) = (200, 70);
        bg.MakePixelPerfect();
        arrow.Node.LocalPosition = new(-56, 0, 0);
        arrow.MakePixelPerfect();
        text.Node.LocalPosition = new(19, 0, 0);
        (text.Width, text.Height, text.FontSize) = (150, 30, 30);
    }

    protected override void Start() => text.Text = NManagerLanguage.TextByKeyAndValue(BackText);
}
