using System.Net;
using Server;

var host = args.FirstOrDefault("127.0.0.1");
if (args.Length > 1 || !IPAddress.TryParse(host, out _))
{
    Console.Error.WriteLine("dotnet run --project server [ADDRESS]   listens there; 0.0.0.0 lets in players from other machines");
    return 2;
}

// Fixed ports, so that clients elsewhere find it.
using var server = new SharedServer(new GameServerOptions { Host = host, WebPort = 8080, LobbyPort = 10000, GamePort = 10001, ChatPort = 10002 });
try
{
    var addresses = server.Join();
    if (!server.IsOwn)
        throw new IOException($"The game that runs on this machine has these players, at {addresses.Web}. Close it first.");

    Console.WriteLine($"The server listens at {addresses.Web}. Ctrl+C ends it.");
}
catch (IOException fault)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}

Thread.Sleep(Timeout.Infinite);
return 0;
