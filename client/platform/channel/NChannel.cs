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

    /// <summary>Lets the player choose what to pay for at an outside account service.</summary>
    void Pay(Callback<int> paid);

    /// <summary>Takes what came of that, such as "code=0&amp;msg=PayCompleted".</summary>
    void IAPExternalCall(string msg);

    /// <summary>The store says how it ended. There may be nobody waiting, when something comes that was paid for earlier.</summary>
    void HandlePay(int result);

    /// <summary>Signs the player in; the callback learns whether it worked.</summary>
    void Login(Callback<bool>? callback);

    void Logout();

    /// <summary>Leaves the account, so that the player can sign in with another one of the same kind.</summary>
    void AccountSwitch();

    /// <summary>Tells those who count players about this one.</summary>
    /// <param name="dataType">Such as <see cref="NManagerChannel.HasComeIn"/>.</param>
    void SubmitLoginGameRole(int dataType);

    /// <summary>Signs a guest in with an account. The callback learns whether that worked, and which account it is.</summary>
    /// <param name="permissions">What the player is asked to allow, if it is more than usual.</param>
    void BindingAccount(Callback<bool, string> callback, params IReadOnlyList<string> permissions);

    /// <summary>Takes a login's result, such as "code=1&amp;msg=TICKET&amp;uid=ACCOUNT".</summary>
    void UserExternalCall(string msg);

    /// <summary>The same for a player who is in the game and stays there.</summary>
    void UserExternalCallInGame(string msg);
}
