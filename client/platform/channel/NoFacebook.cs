namespace Client.Platform;

/// <summary>The service isn't there for programs on a computer.</summary>
public sealed class NoFacebook : IFacebook
{
    public bool IsInitialized => false;
    public bool IsLoggedIn => false;
    public string UserId => "";
    public string AccessToken => "";

    public void Init()
    {
    }

    public void LogIn(IReadOnlyList<string> permissions, Callback<FacebookResult?> callback) => callback(null);

    public void LogOut()
    {
    }

    public void Share(Callback<bool> callback) => callback(false);
}
