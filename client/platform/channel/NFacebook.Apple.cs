namespace Client.Platform;

public static partial class NFacebook
{
    private const string appleLoginKey = "jq-apple-login";

    /// <summary>The player signed in with Apple last time, and still can.</summary>
    public static bool IsAppleLoggedIn
    {
        get => NGlobal.signInWithApple != null && Preferences.GetInt(appleLoginKey) == 1;
        set => Preferences.Set(appleLoginKey, value ? 1 : 0);
    }

    /// <summary>
    /// Who comes back is asked for by the device again: the number of an account alone, which others may know, proves nothing.
    /// </summary>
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
                IsAppleLoggedIn = false;
                Answer(202, account.Error);
                return;
            }

            Ask(NGameConfig.AppleLoginUrl(account), ext =>
            {
                NGlobal.GuestLogin = false;
                NManagerChannel.Instance.UserExternalCall($"code=1&msg={ext}&uid={account.UserId}");
                IsAppleLoggedIn = true;
            }, Answer);
        });
    }
}
