namespace Client.Platform;

/// <summary>The outside service behind <see cref="NFacebook"/>: friends' accounts that players can sign in with.</summary>
public interface IFacebook
{
    bool IsInitialized { get; }
    bool IsLoggedIn { get; }

    /// <summary>Of the one who is logged in, with what proves it to the login server.</summary>
    string UserId { get; }
    string AccessToken { get; }

    void Init();

    /// <summary>Asks the player to log in and to allow what is named. The callback gets nothing if the service didn't answer.</summary>
    void LogIn(IReadOnlyList<string> permissions, Callback<FacebookResult?> callback);

    void LogOut();

    /// <summary>Whether the one who is logged in allows something.</summary>
    bool HasPermission(string name);

    /// <summary>Lets the player tell friends of the game; the callback learns whether that was done.</summary>
    void Share(Callback<bool> callback);

    /// <summary>Lets the player post a link; the callback gets the number of the post, or nothing.</summary>
    void ShareLink(string url, string title, string text, Callback<string> callback);

    /// <summary>Reads something of the player's, such as "me?fields=likes".</summary>
    void Read(string what, Callback<FacebookResult> callback);

    /// <summary>Takes away something of the player's, by its number.</summary>
    void Delete(string id);

    /// <summary>Lets the player choose friends to invite, who are in the answer.</summary>
    void Invite(string message, int most, Callback<FacebookResult> callback);

    /// <summary>Counts something that players do.</summary>
    void Event(string logEvent, float valueToSum, IReadOnlyDictionary<string, object> parameters);

    void Purchase(float logPurchase, string currency, IReadOnlyDictionary<string, object> parameters);
}

/// <param name="Error">Empty if all went well.</param>
/// <param name="RawResult">What the service has answered.</param>
public sealed record FacebookResult(string Error, bool Cancelled, string RawResult);
