namespace Client.Platform;

/// <summary>The publisher's account service: it knows the player before the game's own server does.</summary>
public interface NChannel
{
    bool IsLogined { get; }

    /// <summary>The ticket that the game's server wants to see.</summary>
    string Ext { get; }

    string UserId { get; }

    /// <summary>The order of the last purchase.</summary>
    string OrderId { get; }

    /// <summary>Lets the player pay; the callback learns how that ended, as an <see cref="EProductResult"/> or a number of the store's.</summary>
    void Pay(string productId, Callback<int> paid);

    /// <summary>The store says how it ended. There may be nobody waiting, when something comes that was paid for earlier.</summary>
    void PayOver(int result);

    /// <summary>Signs the player in; the callback learns whether it worked.</summary>
    void Login(Callback<bool>? callback);

    void Logout();

    /// <summary>Signs a guest in with an account. The callback learns whether that worked, and which account it is.</summary>
    void BindingAccount(Callback<bool, string> callback);

    /// <summary>Takes a login's result, such as "code=1&amp;msg=TICKET&amp;uid=ACCOUNT".</summary>
    void UserExternalCall(string msg);
}
