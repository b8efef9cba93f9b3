namespace Client.Platform;

/// <summary>Signs players in with one of their accounts, or with none at all: a guest is known by this installation's number.</summary>
public static partial class NFacebook
{
    private const string guestLoginKey = "jq-guest-login";
    private const string FirstAccount = "login_FB_CheckIn";
    private const string FirstGuest = "login_Tourists_CheckIn";
    private const string OtherUser = "User logged in as different Facebook user.";

    private static readonly string[] PublicProfile = ["public_profile"];

    public static IFacebook Service { get; set; } = new NoFacebook();

    /// <summary>The player was a guest last time.</summary>
    public static bool IsGuestLoggedIn
    {
        get => Preferences.GetInt(guestLoginKey) == 1;
        set => Preferences.Set(guestLoginKey, value ? 1 : 0);
    }

    /// <summary>Signs in as last time. Newcomers choose, if there is more than one way, and so does whoever has left an account.</summary>
    public static void OpenLoginPannel(bool needRefresh)
    {
        FBInit();
        if (Service is { IsInitialized: true, IsLoggedIn: true })
            CheckFBLogin(needRefresh);
        else if (NAmazon.IsLoggedIn)
            NAmazon.Login();
        else if (IsGuestLoggedIn || !Preferences.Has(guestLoginKey) && Service is not { IsInitialized: true } && NGlobal.signInWithApple is null)
            GuestLogin(needRefresh);
        else if (IsAppleLoggedIn && AppleUserId.Length > 0)
            CheckAppleLogin();
        else
            Views.Over("UILoginChannel");
    }

    public static void FBInit()
    {
        if (!Service.IsInitialized)
            Service.Init();
    }

    public static void FaceBookLogin()
    {
        NGlobal.GuestLogin = false;
        if (!Service.IsInitialized)
            Answer(201, NManagerLanguage.TextByKeyAndValue("login_failed_not_support"));
        else if (Service.IsLoggedIn)
            CheckFBLogin(needRefresh: true);
        else
            Service.LogIn(PublicProfile, HandleResult);
    }

    /// <summary>Signs in afresh, for a guest who wants to keep the progress under an account.</summary>
    /// <param name="permissions">What the player is asked to allow, beside what every account shows.</param>
    public static void BindingAccount(params IReadOnlyList<string> permissions)
    {
        if (!Service.IsInitialized)
        {
            Answer(201, NManagerLanguage.TextByKeyAndValue("login_failed_not_support"));
            return;
        }

        Service.LogOut();
        Service.LogIn(permissions.Count > 0 ? permissions : PublicProfile, HandleResult);
    }

    public static void FBLogOut()
    {
        if (Service.IsInitialized)
            Service.LogOut();
    }

    public static void GuestLogin(bool needRefresh)
    {
        string guest = NManagerPlatform.Instance.GetUUId();
        Ask(NGameConfig.ThirdOauthGuestLoginUrl, ext =>
        {
            NGlobal.GuestLogin = true;
            NManagerChannel.Instance.UserExternalCall($"code=1&msg={ext}&uid={guest}");
            IsGuestLoggedIn = true;
            CheckIn(FirstGuest);
        }, Answer);
    }

    private static void CheckFBLogin(bool needRefresh) => Ask(NGameConfig.ThirdOauthLoginUrl, ext =>
    {
        NManagerChannel.Instance.UserExternalCall($"code=1&msg={ext}&uid={Service.UserId}");
        IsGuestLoggedIn = false;
        if (needRefresh && (NViewContainerBase.Instance?.IsRunView("UILoginGame") ?? false))
            CheckIn(FirstAccount);
    }, Answer);

    /// <summary>Whether the first player on this device came as a guest.</summary>
    private static void CheckIn(string way)
    {
        if (Preferences.Has(FirstAccount) || Preferences.Has(FirstGuest))
            return;

        NManagerAnalytics.Instance.EventAppsFlyer(way);
        Preferences.Set(way, 1);
    }

    private static void HandleResult(FacebookResult? result)
    {
        if (Fault(result) is { } fault)
            Answer(201, NManagerLanguage.TextByKeyAndValue(fault));
        else
            CheckFBLogin(needRefresh: true);
    }

    /// <summary>What to tell a player who couldn't log in.</summary>
    private static string? Fault(FacebookResult? result) => result switch
    {
        null => "login_failed",
        { Error: OtherUser } => "Facebook_error1",
        { Error.Length: > 0 } => "login_error",
        { Cancelled: true } => "login_cancelled",
        { RawResult: "" } => "login_failed",
        _ => null,
    };

    /// <summary>Has the login server look at an account; it gives the ticket for the game.</summary>
    private static void Ask(string url, Action<string> accepted, Action<int, string> refused)
    {
        NViewContainerBase.StartWait();
        NManagerPlatform.Instance.OpenWWW(url, (code, ext) =>
        {
            NViewContainerBase.StopWait();
            if (code < 0)
                refused(202, ext);
            else
                accepted(ext);
        });
    }

    private static void Answer(int code, string text) => NManagerChannel.Instance.UserExternalCall($"code={code}&msg={text}");
}
