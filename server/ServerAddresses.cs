namespace Server;

/// <summary>Where a started server listens. Web is the address that notices, the list of servers and guest tickets hang on.</summary>
public sealed record ServerAddresses(string Web, string Host, int Lobby, int Game, int Chat);
