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
        var (code, ext, _) = await AskLoginServer(url, LoginAnswer());
        callback(code, ext);
    }

    /// <summary>The same for a service that also tells the account, and whether its owner has proved a name.</summary>
    public async void OpenWWWEx(string url, Callback<int, string, string> callback)
    {
        var (code, ext, answer) = await AskLoginServer(url, AccountAnswer());
        if (answer != null)
            NGlobal.MGame.IsVerified = int.Parse(answer.Groups["state"].ValueSpan, CultureInfo.InvariantCulture) > 0;
        callback(code, ext, answer?.Groups["uid"].Value ?? "");
    }

    private static async Task<(int Code, string Ext, Match? Answer)> AskLoginServer(string url, Regex form)
    {
        // Signing in may take longer than a player wants to wait for a notice.
        var (failed, text) = await Ask(url);
        if (!failed && form.Match(text) is { Success: true } answer
            && int.TryParse(answer.Groups["code"].ValueSpan, NumberStyles.Integer, CultureInfo.InvariantCulture, out int code))
        {
            return (code, answer.Groups["ext"].Value, answer);
        }

        // The address holds the guest's number, which signs the guest in: it stays out of the log.
        Log.Error(failed ? $"The login server doesn't answer: {text}" : "The login server's answer can't be read.");
        return (failed ? RequestFailed : AnswerUnreadable, NManagerLanguage.TextByKeyAndValue("login_authentication_exception"), null);
    }

    [GeneratedRegex(@"code=(?<code>.*)&ext=(?<ext>.*)&uid=(?<uid>.*)&authoriz_state=\s*(?<state>-?\d{1,9})\s*$")]
    private static partial Regex AccountAnswer();

    [GeneratedRegex("code=(?<code>.*)&ext=(?<ext>.*)")]
    private static partial Regex LoginAnswer();
}
