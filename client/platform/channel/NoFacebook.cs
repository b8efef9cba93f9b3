/*
 * Answers each question with no, empty or absent, and ignores the rest. Callbacks are still
 * called, and at once, before the method returns, so callers don't wait for an answer that can't
 * come.
 */
namespace Client.Platform;

/// <summary>The service isn't there for programs on a computer.</summary>
public sealed class NoFacebook : IFacebook
{
    private static readonly FacebookResult Absent = new("absent", false, "");

    /// <summary>
    /// This makes the payment code of NSoutheastSDKChannel skip its question to guests and buy
    /// directly.
    /// </summary>
    public bool IsInitialized => false;
    public bool IsLoggedIn => false;
    public string UserId => "";
    public string AccessToken => "";

    public void Init()
    {
    }

    /// <summary>
    /// Null, not Absent, is the answer to a login here, so callers must allow for it.
    /// </summary>
    public void LogIn(IReadOnlyList<string> permissions, Callback<FacebookResult?> callback) => callback(null);

    public void LogOut()
    {
    }

    public bool HasPermission(string name) => false;

    public void Share(Callback<bool> callback) => callback(false);

    public void ShareLink(string url, string title, string text, Callback<string> callback) => callback("");

    public void Read(string what, Callback<FacebookResult> callback) => callback(Absent);

    public void Delete(string id)
    {
    }

    public void Invite(string message, int most, Callback<FacebookResult> callback) => callback(Absent);

    public void Event(string logEvent, float valueToSum, IReadOnlyDictionary<string, object> parameters)
    {
    }

    public void Purchase(float logPurchase, string currency, IReadOnlyDictionary<string, object> parameters)
    {
    }
}
