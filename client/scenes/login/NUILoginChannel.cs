namespace Client.Scene;

/// <summary>Lets the player choose an account, or none.</summary>
public sealed class NUILoginChannel : NViewBase
{
    [Authored] public Node facebook { get; set; } = null!;

    /// <summary>Both accounts, where the device has one of its own.</summary>
    [Authored] public Node either { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        bool apple = NManagerPlatform.Instance.IsSupportAppleLogin();
        facebook.SetActive(!apple);
        either.SetActive(apple);
        NManagerAnalytics.Instance.EventAppsFlyer("eject_channel_login", limit: true);
        base.OpenPanel(data);
    }

    public void FaceBookLogin() => Choose(NFacebook.FaceBookLogin);

    public void AppleLogin() => Choose(NFacebook.AppleLogin);

    public void GuestLogin() => Choose(static () => NFacebook.GuestLogin(needRefresh: true));

    /// <summary>For stores with accounts of their own. The game isn't sold there, so this only closes the panel.</summary>
    public void AmazonLogin() => Views.Back();

    private static void Choose(Action signIn)
    {
        Views.Back();
        signIn();
    }
}
