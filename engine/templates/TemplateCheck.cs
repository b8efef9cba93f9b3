namespace Engine;

/// <summary>Looks for what breaks nothing in a template but isn't meant: names that lead nowhere, buttons that nobody can touch, texts without room.</summary>
internal static class TemplateCheck
{
    private const int SmallestLetters = 13;

    public static void Look(string address, Node top, Faults faults)
    {
        foreach (var button in top.GetAllBelow<Button>(alsoInactive: true))
        {
            if (button.Get<Hitbox>() is null)
                faults.All.Add(new($"{address}.ui {button.Node.FullPath}", "the button feels no touch, its node lacks 'hit'"));
        }

        foreach (var widget in top.GetAllBelow<Widget>(alsoInactive: true))
        {
            var text = widget switch
            {
                Sprite { SpriteName.Length: > 0, Art: null } sprite => $"there is no sprite '{sprite.SpriteName}'",
                Label { TextKey.Length: > 0 } label when label.Text.Length == 0 => $"there is no text '{label.TextKey}'",
                Label { Text.Length: > 0 } label when !IsReadable(label) => $"there is no room for '{label.Text}'",
                _ => null,
            };
            if (text != null)
                faults.All.Add(new($"{address}.ui {widget.Node.FullPath}", text, LogLevel.Warning));
        }
    }

    private static bool IsReadable(Label label) => label.PrintedFontSize >= SmallestLetters && Letters(label.ProcessedText) == Letters(label.Text);

    /// <summary>Lines end with spaces, which don't count.</summary>
    private static int Letters(string text) => text.Count(static letter => !char.IsWhiteSpace(letter));
}
