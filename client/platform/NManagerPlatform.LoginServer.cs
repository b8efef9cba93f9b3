using System.Globalization;
using System.Text.RegularExpressions;

namespace Client.Platform;

public sealed partial class NManagerPlatform
{
    private const int RequestFailed = -2;
    private const int AnswerUnreadable = -1;

    /// <summary>Asks the login server. The callback gets its code and the ticket, or a negative code and a text for the player.</summary>
    public async void OpenWWW(string url, Callback<int, string> callback)
    {
        // Signing in may take longer than a player wants to wait for a notice.
        var (failed, text) = await Ask(url);
        if (!failed && LoginAnswer().Match(text) is { Success: true } answer
            && int.TryParse(answer.Groups["code"].ValueSpan, NumberStyles.Integer, CultureInfo.InvariantCulture, out int code))
        {
            callback(code, answer.Groups["ext"].Value);
            return;
        }

        // The address holds the guest's number, which signs the guest in: it stays out of the log.
        Log.Error(failed ? $"The login server doesn't answer: {text}" : "The login server's answer can't be read.");
        callback(failed ? RequestFailed : AnswerUnreadable, NManagerLanguage.TextByKeyAndValue("login_authentication_exception"));
    }

    [GeneratedRegex("code=(?<code>.*)&ext=(?<ext>.*)")]
    private static partial Regex LoginAnswer();
}
