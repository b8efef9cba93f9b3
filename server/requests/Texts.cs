namespace Server;

internal static class Texts
{
    /// <summary>The text, unless it is longer than any that the game writes.</summary>
    public static string Within(this string text, int longest) =>
        text.Length <= longest ? text : throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{text.Length} letters");
}
