/*
 * Plays the Facebook service for tests. Each callback runs before the method that took it returns,
 * so a test needs no waiting. Result decides whether a login succeeds and which error a read
 * carries, while events, purchases and deletions go as text into Counted, in the order of the
 * calls.
 */
namespace Client.Tests.Platform;

/// <summary>The outside service, where Ann is a member.</summary>
internal sealed class Friends : IFacebook
{
    /// <summary>
    /// LogIn takes null as a failed login, but Read needs a value here.
    /// </summary>
    public FacebookResult? Result { get; set; } = new("", false, "ok");
    public int Reads { get; private set; }
    public IReadOnlyList<string> Allowed { get; private set; } = [];
    public List<string> Counted { get; } = [];
    public bool IsInitialized { get; private set; }
    public bool IsLoggedIn { get; private set; }
    public string UserId => "ann";
    public string AccessToken => "a&b";

    public void Init() => IsInitialized = true;

    public void LogIn(IReadOnlyList<string> permissions, Callback<FacebookResult?> callback)
    {
        // A null result fails this pattern just as an error or a cancelled login does. The state
        // is set before the callback runs, so the callback already sees it.
        IsLoggedIn = Result is { Error: "", Cancelled: false };
        Allowed = permissions;
        callback(Result);
    }

    public void LogOut() => IsLoggedIn = false;

    public bool HasPermission(string name) => IsLoggedIn && Allowed.Contains(name);

    public void Share(Callback<bool> callback) => callback(true);

    public void ShareLink(string url, string title, string text, Callback<string> callback) => callback("post 7");

    /// <summary>What friends have sent Ann.</summary>
    public string Invitations { get; set; } = "{}";

    public void Read(string what, Callback<FacebookResult> callback)
    {
        Reads++;
        // With two dollar signs single braces stay plain JSON and only the doubled ones are filled
        // in, so the caller finds its own request again under "asked".
        callback(new(Result!.Error, false, what == "me/apprequests" ? Invitations : $$"""{"data":[{"id":"5","name":"Ben"}],"asked":"{{what}}"}"""));
    }

    public void Delete(string id) => Counted.Add("gone " + id);

    public void Invite(string message, int most, Callback<FacebookResult> callback) => callback(new("", false, """{"to":"5"}"""));

    public void Event(string logEvent, float valueToSum, IReadOnlyDictionary<string, object> parameters) =>
        Counted.Add($"{logEvent} {valueToSum} {string.Join(' ', parameters.Values)}");

    public void Purchase(float logPurchase, string currency, IReadOnlyDictionary<string, object> parameters) => Counted.Add($"{logPurchase} {currency}");
}
