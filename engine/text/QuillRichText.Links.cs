namespace Engine;

public static partial class QuillRichText
{
    private const string LinkStart = "[url=";
    private const string LinkEnd = "[/url]";

    /// <summary>The target of the first link.</summary>
    public static string? FirstLink(string text) => Target(text, text.IndexOf(LinkStart, StringComparison.Ordinal), out _);

    /// <summary>The target of the link that the character at an index belongs to.</summary>
    public static string? FindLink(string text, int index)
    {
        if (index < 0 || index >= text.Length)
            return null;

        var target = Target(text, text.LastIndexOf(LinkStart, index, StringComparison.Ordinal), out int end);
        int close = target is null ? -1 : text.IndexOf(LinkEnd, end, StringComparison.Ordinal);
        return close < 0 || close >= index ? target : null;
    }

    private static string? Target(string text, int start, out int end)
    {
        end = start < 0 ? -1 : text.IndexOf(']', start);
        return end < 0 ? null : text[(start + LinkStart.Length)..end];
    }
}
