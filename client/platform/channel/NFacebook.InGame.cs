using System.Collections;
using System.Globalization;

namespace Client.Platform;

/// <summary>Players who are in the game already may log in as well, to share more of their account. Whatever goes wrong, they stay in the game.</summary>
public static partial class NFacebook
{
    public static void FaceBookLogin(IReadOnlyList<string> permissions)
    {
        if (!Service.IsInitialized)
            AnswerInGame(201, NManagerLanguage.TextByKeyAndValue("login_failed_not_support"));
        else
            Service.LogIn(permissions, HandleResultInGame);
    }

    /// <summary>What a script wants the player to allow.</summary>
    public static string[] Permissions(NIntent data)
    {
        string[] names = data.Value("permission") switch
        {
            string name => [name],
            IEnumerable several => [.. several.Cast<object>().Select(static name => Convert.ToString(name, CultureInfo.InvariantCulture) ?? "")],
            _ => [],
        };
        if (names.Length == 0)
            Log.Error("Has no Facebook Permession");
        return names;
    }

    private static void HandleResultInGame(FacebookResult? result)
    {
        if (Fault(result) is { } fault)
        {
            AnswerInGame(201, NManagerLanguage.TextByKeyAndValue(fault));
            return;
        }

        Ask(NGameConfig.ThirdOauthLoginUrl, ext =>
        {
            NManagerChannel.Instance.UserExternalCallInGame($"code=1&msg={ext}&uid={Service.UserId}");
            NGlobal.GuestLogin = IsGuestLoggedIn = false;
        }, AnswerInGame);
    }

    private static void AnswerInGame(int code, string text) => NManagerChannel.Instance.UserExternalCallInGame($"code={code}&msg={text}");
}
