namespace Client.Net;

/// <summary>Gets a reply with its code, 0 for success.</summary>
public delegate void DelegateRPC(int error, NRpcParams results);

/// <summary>Gets only successful replies.</summary>
public delegate void NetCallbackMessage(NRpcParams results);

/// <summary>Gets a push by its name. What the client tells itself in this way has no messages.</summary>
public delegate void DelegatePushRPC(string name, NRpcParams? results);

/// <summary>Deals with the game connection's failures, which come by the names of <see cref="DisType"/>.</summary>
public delegate void DelegateGameExceptionCallback(string name);
