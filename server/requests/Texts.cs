namespace Server;

internal static class Texts
{
    /// <summary>For what others read in a list: line breaks would make it as high as they like.</summary>
    public static string InOneLine(this string text) =>
        string.Concat(text.Select(static letter => char.IsControl(letter) || letter is '\u2028' or '\u2029' ? ' ' : letter));

    /// <summary>The text, unless it is longer than any that the game writes.</summary>
    public static string Within(this string text, int longest) =>
        text.Length <= longest ? text : throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{text.Length} letters");
}
