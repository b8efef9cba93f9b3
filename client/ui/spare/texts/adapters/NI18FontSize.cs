/*
 * Sets its label's font size to the entry at the current language's index.
 */
namespace Client.Ui;

public sealed class NI18FontSize : NI18ByLanguage
{
    [Authored] public List<int> FontSize { get; set; } = [];

    protected override void Awake()
    {
        if (Place(FontSize.Count) is >= 0 and var at)
            Get<Label>()?.FontSize = FontSize[at];
    }
}
