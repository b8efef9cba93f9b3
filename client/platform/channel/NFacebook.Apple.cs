/*
 * Signs players in through NGlobal.signInWithApple and remembers the account in Preferences.
 * AppleLogin gets the account from that service, has the login server check it through Ask, and
 * hands the ticket to NManagerChannel. For a returning player CheckAppleLogin comes first and goes
 * on to AppleLogin only while the stored account is authorized.
 */
namespace Client.Platform;

public static partial class NFacebook
{
    private const string appleLoginKey = "jq-apple-login";
    private const string appleUserIdKey = "jq-apple-userid";

    /// <summary>The player signed in with Apple last time, and still can.</summary>
    public static bool IsAppleLoggedIn
    {
        get => NGlobal.signInWithApple != null && Preferences.GetInt(appleLoginKey) == 1;
        set => Preferences.Set(appleLoginKey, value ? 1 : 0);
    }

    public static string AppleUserId
    {
        get => Preferences.GetText(appleUserIdKey);
        set => Preferences.Set(appleUserIdKey, value);
    }

    /// <summary>
    /// Who comes back signs in anew if the account is still allowed here: its number alone, which others may know, proves nothing.
    /// </summary>
    public static void CheckAppleLogin() => NGlobal.signInWithApple?.GetCredentialState(AppleUserId, static (state, error) =>
    {
        if (state == ECredentialState.Authorized)
            AppleLogin();
        else
            RefuseApple(error.Length > 0 ? error : NManagerLanguage.TextByKeyAndValue("login_failed"));
    });

    public static void AppleLogin()
    {
        if (NGlobal.signInWithApple is not { } service)
        {
            Answer(201, NManagerLanguage.TextByKeyAndValue("login_failed_not_support"));
            return;
        }

        service.Login(account =>
        {
            if (account.Error.Length > 0)
            {
                RefuseApple(account.Error);
                return;
            }

            // Stored before the server has answered; OpenLoginPannel uses it only together with
            // IsAppleLoggedIn.
            AppleUserId = account.UserId;
            Ask(NGameConfig.AppleLoginUrl(account), ext =>
            {
                NGlobal.GuestLogin = false;
                NManagerChannel.Instance.UserExternalCall($"code=1&msg={ext}&uid={account.UserId}");
                // Set only once the server has accepted the account. If the server refuses, Answer
                // reports it and the flag keeps its earlier value.
                IsAppleLoggedIn = true;
            }, Answer);
        });
    }

    /// <summary>
    /// Clears the flag, so the next OpenLoginPannel doesn't try this account by itself.
    /// </summary>
    private static void RefuseApple(string error)
    {
        IsAppleLoggedIn = false;
        Answer(202, error);
    }
}
