namespace Client.Features;

/// <summary>Something to do with a player in a list.</summary>
/// <param name="Word">The key of its text.</param>
/// <param name="Pressed">Null when it can't be done now.</param>
public sealed record PlayerRowButton(string Word, Callback? Pressed)
{
    /// <summary>Stands before the word.</summary>
    public string Icon { get; init; } = "";

    public string Look { get; init; } = "btn_secondary";

    /// <summary>Something waits there.</summary>
    public bool Marked { get; init; }
}
