using Server;

// Fixed ports, so that a client started by hand finds it.
using var server = new GameServer(new GameServerOptions { WebPort = 8080, LobbyPort = 10000, GamePort = 10001, ChatPort = 10002 });
try
{
    Console.WriteLine($"The server listens at {server.Start().Web}. Ctrl+C ends it.");
}
catch (IOException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}

Thread.Sleep(Timeout.Infinite);
return 0;
