namespace Client.Ui;

/// <summary>Gives all plain labels below its node the same drawn letters.</summary>
public sealed class ChangeFont : Component
{
    public BitmapFont? font { get; set; }

    public void Execute()
    {
        foreach (var label in Node.GetAllBelow<Label>(alsoInactive: true).Where(static l => l is not UIRichTextLabel))
            label.BitmapFont = font;
    }
}
