namespace Engine;

public static partial class QuillRichText
{
    /// <summary>Puts in line breaks so that the text fits the rectangle.</summary>
    /// <param name="keepCharCount">Breaks only replace spaces; printing breaks the rest where it meets the edge.</param>
    /// <returns>True when no break was needed.</returns>
    public static bool WrapText(string? text, out string finalText, bool keepCharCount = false)
    {
        finalText = "";
        if (rectWidth < 1 || rectHeight < 1 || finalLineHeight < 1)
            return false;

        float height = maxLines > 0 ? MathF.Min(rectHeight, finalLineHeight * maxLines) : rectHeight;
        int maxLineCount = (int)MathF.Floor(MathF.Min(maxLines > 0 ? maxLines : 1000000, height / finalLineHeight) + 0.01f);
        if (maxLineCount == 0)
            return false;

        var breaker = new LineBreaker(string.IsNullOrEmpty(text) ? " " : text, maxLineCount, keepCharCount);
        finalText = breaker.Run();
        return breaker.Fits && (breaker.IsAtEnd || breaker.Line <= Math.Min(maxLines, maxLineCount));
    }
}
