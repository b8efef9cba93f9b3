namespace Client.Platform;

/// <summary>The account service that some devices come with, behind <see cref="NFacebook"/>.</summary>
public interface ISignInWithApple
{
    /// <summary>Asks who the player is. One who has agreed before may be recognised without a question.</summary>
    void Login(Callback<AppleAccount> callback);

    /// <summary>Whether an account may still be used here, with the fault if that can't be told.</summary>
    void GetCredentialState(string userId, Callback<ECredentialState, string> callback);
}

public enum ECredentialState
{
    Revoked,
    Authorized,
    NotFound,
}

/// <param name="Error">Empty if all went well.</param>
/// <param name="IdentityToken">Proves the account to the login server.</param>
public sealed record AppleAccount(string Error, string UserId, string IdentityToken);
