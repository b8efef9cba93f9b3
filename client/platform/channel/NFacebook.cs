namespace Client.Platform;

/// <summary>Signs players in with one of their accounts, or with none at all: a guest is known by this installation's number.</summary>
public static class NFacebook
{
    private const string guestLoginKey = "jq-guest-login";

    /// <summary>The player was a guest last time.</summary>
    public static bool IsGuestLoggedIn
    {
        get => Preferences.GetInt(guestLoginKey) == 1;
        set => Preferences.Set(guestLoginKey, value ? 1 : 0);
    }

    /// <summary>Signs in as last time. A computer has no accounts to choose from, so newcomers are guests.</summary>
    public static void OpenLoginPannel(bool needRefresh) => GuestLogin(needRefresh);

    public static void GuestLogin(bool needRefresh)
    {
        NViewContainerBase.StartWait();
        string guest = NManagerPlatform.Instance.GetUUId();
        NManagerPlatform.Instance.OpenWWW(NGameConfig.ThirdOauthGuestLoginUrl, (code, ext) =>
        {
            NViewContainerBase.StopWait();
            if (code < 0)
            {
                NManagerChannel.Instance.UserExternalCall($"code=202&msg={ext}");
                return;
            }

            NGlobal.GuestLogin = true;
            NManagerChannel.Instance.UserExternalCall($"code=1&msg={ext}&uid={guest}");
            IsGuestLoggedIn = true;
        });
    }
}
