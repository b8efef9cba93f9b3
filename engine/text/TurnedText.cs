namespace Engine;

/// <summary>
/// Labels draw from left to right, so Arabic comes to them turned round: what is read first stands at the end of a line.
/// </summary>
internal static class TurnedText
{
    public static bool Has(string text) => text.AsSpan().ContainsAnyInRange('\uFE70', '\uFEFC');

    /// <summary>Puts the words of each line into the order in which they are read, and back again.</summary>
    public static string TurnWords(string text) =>
        string.Join('\n', text.Split('\n').Select(static line => string.Join(' ', line.Split(' ').Reverse())));
}
