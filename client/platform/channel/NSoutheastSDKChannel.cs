/*
 * Signs players in and out and binds guests to an account. Login and BindingAccount put their
 * callback in m_loginCallback and open the service's dialog; the outcome comes back as text such
 * as "code=..&msg=..&uid=..". Take parses it, sets IsLogined, Ext and UserId, and for a finished
 * login lets HandleLogin answer the callback. Both share that one field, so the later call
 * replaces the earlier one's callback.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Client.Platform;

/// <summary>The channel whose accounts end at the login server.</summary>
public sealed partial class NSoutheastSDKChannel : NChannel
{
    /// <summary>
    /// Null means that nobody waits; HandleLogin then opens the login scene, whether the login
    /// succeeded or failed.
    /// </summary>
    private Callback<bool>? m_loginCallback;

    public bool IsLogined { get; private set; }
    public string Ext { get; private set; } = "";
    public string UserId { get; private set; } = "";

    public void Login(Callback<bool>? callback)
    {
        NManagerPlatform.Instance.ClearExt();
        IsLogined = NGlobal.GuestLogin = false;
        m_loginCallback = callback;
        NFacebook.OpenLoginPannel(needRefresh: callback is null);
    }

    public void Logout()
    {
        NFacebook.IsAppleLoggedIn = false;
        AccountSwitch();
    }

    public void AccountSwitch()
    {
        NFacebook.FBLogOut();
        NFacebook.IsGuestLoggedIn = NGlobal.GuestLogin = false;
        // Signing out takes the same path as a message from outside: Take resets IsLogined and
        // opens the login scene.
        UserExternalCall($"code={(int)ELoginResultCode.LoginoutSuccess}&msg=LoginoutSuccess");
    }

    public void SubmitLoginGameRole(int dataType) => NManagerAnalytics.Instance.RoleLogin();

    public void BindingAccount(Callback<bool, string> callback, params IReadOnlyList<string> permissions)
    {
        // Take has stored UserId before this runs, so on success the caller gets the newly bound
        // account.
        m_loginCallback = success =>
        {
            if (success)
            {
                NManagerPlatform.Instance.ClearExt();
                NManagerNet.Instance.UpdateCommonData();
                NManagerAnalytics.Instance.RoleInfo();
            }
            else
            {
                NFacebook.FBLogOut();
            }

            callback(success, success ? UserId : "");
        };
        NFacebook.BindingAccount(permissions);
    }

    public void UserExternalCall(string msg) => Take(msg, HandleLogin);

    /// <summary>
    /// Updates the same state and shows the same tips, but neither calls nor clears a waiting
    /// callback.
    /// </summary>
    public void UserExternalCallInGame(string msg) => Take(msg, static _ => { });

    /// <summary>The pairs of a result; a value may hold the signs that part them.</summary>
    public static Dictionary<string, string> StringToDictionary(string? message)
    {
        message ??= "";
        // The account form is tried first, so it also wins when a message has both marks. From
        // "code=0&msg=a&b=c&uid=7" come code "0", msg "a&b=c" and uid "7".
        var pattern = message.Contains("&uid=", StringComparison.Ordinal) ? WithAccount()
            : message.Contains("&info=", StringComparison.Ordinal) ? WithInfo() : Plain();
        // Skipping the first group drops the whole match and leaves the named ones. Without a
        // match the result is empty, not null.
        var match = pattern.Match(message);
        return match.Success ? match.Groups.Values.Skip(1).ToDictionary(static g => g.Name, static g => g.Value) : [];
    }

    private void Take(string msg, Action<bool> over)
    {
        // Each message clears the flag, and only Success sets it again.
        IsLogined = false;
        var result = StringToDictionary(msg);
        string text = result.GetValueOrDefault("msg", "");
        _ = int.TryParse(result.GetValueOrDefault("code"), NumberStyles.Integer, CultureInfo.InvariantCulture, out int code);
        switch ((ELoginResultCode)code)
        {
            case ELoginResultCode.Success:
                (Ext, UserId, IsLogined) = (text, result.GetValueOrDefault("uid", ""), true);
                // Comes after the assignment above, because the callbacks read UserId.
                over(true);
                break;
            case ELoginResultCode.LoginFail or ELoginResultCode.VerifyFail:
                Tip(text, "login_failed");
                over(false);
                break;
            case ELoginResultCode.LoginoutSuccess:
                NGlobal.MScene.OpenLoginScene();
                break;
            case ELoginResultCode.LoginoutFail:
                NViewContainerBase.StopWait();
                // The empty text makes Tip use the game's own words, even if the message brought
                // some.
                Tip("", "account_logout_failed");
                break;
            case ELoginResultCode.LoginCancel:
                Tip(text, "login_cancelled");
                over(false);
                break;
            case ELoginResultCode.LoginNotSupport:
                NViewContainerBase.StopWait();
                Tip("", "login_failed_not_support");
                break;
        }
    }

    private static void Tip(string text, string key) =>
        Views.Say(text.Length > 0 ? text : NManagerLanguage.TextByKeyAndValue(key));

    [GeneratedRegex("code=(?<code>.*)&msg=(?<msg>.*)&uid=(?<uid>.*)")]
    private static partial Regex WithAccount();

    /// <summary>
    /// Here msg and info may run over several lines; in the other two patterns a dot stops at a
    /// line break.
    /// </summary>
    [GeneratedRegex(@"code=(?<code>.*)&msg=(?<msg>[\s\S]*)&info=(?<info>[\s\S]*)")]
    private static partial Regex WithInfo();

    [GeneratedRegex("code=(?<code>.*)&msg=(?<msg>.*)")]
    private static partial Regex Plain();

    private void HandleLogin(bool success)
    {
        var waiting = m_loginCallback;
        // Emptied before the call, so a callback that starts another login keeps its new one.
        m_loginCallback = null;
        if (waiting != null)
            waiting(success);
        else
            NGlobal.MScene.OpenLoginScene();
    }
}
