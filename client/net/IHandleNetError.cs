namespace Client.Net;

/// <summary>Sees every reply before its request does.</summary>
public interface IHandleNetError
{
    /// <summary>True when the reply is dealt with, so that its request never hears of it.</summary>
    bool HandleNetError(int error, string name, ENetType type, NRpcParams results);
}
