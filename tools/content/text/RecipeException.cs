namespace Content;

/// <summary>A fault in a recipe; the message starts with file and line.</summary>
public sealed class RecipeException(string message) : Exception(message)
{
    /// <summary>All at once, so that they can be mended together.</summary>
    public static void ThrowAny(IEnumerable<string> faults)
    {
        var all = string.Join('\n', faults);
        if (all != "")
            throw new RecipeException(all);
    }
}
