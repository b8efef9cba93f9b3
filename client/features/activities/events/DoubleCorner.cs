namespace Client.Features;

/// <summary>A corner that tells how many times rewards count.</summary>
public sealed class DoubleCorner : Component
{
    [Authored] public Label[] labels { get; set; } = [];

    public static string TextOf(int times) =>
        times < 2 ? "" : NManagerLanguage.TextByKeyAndValue(times switch { 2 => "corner_double", 3 => "corner_three", _ => "corner_more" });

    /// <summary>Shows itself only when they count more than once.</summary>
    public void Show(int times)
    {
        Node.SetActive(times >= 2);
        foreach (var label in labels)
            label.Text = TextOf(times);
    }
}
