/*
 * Runs the server on its own from the command line until a signal ends it. The one optional
 * argument becomes four neighbouring ports in the options, and SharedServer then either serves the
 * players itself or waits for a game on this machine to give them up. The main thread sleeps on an
 * event that the signal handler sets. The exit code is 0 after a normal end or a request for help,
 * 1 if joining fails and 2 for bad arguments.
 */
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Server;

// The one that clients try when they are only told the address.
const int usualPort = 8080, morePorts = 3;

Console.SetError(new Terminal(Console.Error));

// Three more ports follow the first, so 65532 is the highest allowed: 65532 + 3 = 65535.
if (args.Length > 1 || !IPEndPoint.TryParse(args.FirstOrDefault("127.0.0.1"), out var at)
    || at.AddressFamily != AddressFamily.InterNetwork || at.Port > IPEndPoint.MaxPort - morePorts)
{
    bool isAsked = args is ["--help" or "-h"];
    (isAsked ? Console.Out : Console.Error).WriteLine(
        "dotnet run --project server [ADDRESS[:PORT]]   listens there, by IPv4 alone, and at the next three ports; 0.0.0.0 lets in players from other machines");
    return isAsked ? 0 : 2;
}

// An address without a port parses as port 0, which gives 8080 here and 8081 to 8083 for the
// others.
int port = at.Port == 0 ? usualPort : at.Port;
var options = new GameServerOptions
{
    StandsAlone = true, Host = at.Address.ToString(), WebPort = port, LobbyPort = port + 1, GamePort = port + 2, ChatPort = port + 3,
};
string game = Path.GetFullPath(Path.Combine(options.ContentFolder, "..", "publish", "Desktop", "release", "Rebound"));
if (File.Exists(game))
    options = options with { Companion = invitation => invitation.Start(game) };
else
    Console.WriteLine("Players who wait alone for others stay alone: the companion comes with the game, which ./play builds.");

// These are disposed of in reverse order: the server closes first, while signals are still handled
// and the event they set still exists.
using var end = new ManualResetEventSlim();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
using var closedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
using var server = new SharedServer(options);
try
{
    var addresses = server.Join();
    // A server that stands alone is not waited for, so this ends with 1; one that a game has
    // started is.
    if (!server.IsOwn && addresses.StandsAlone)
        throw new IOException($"Another server has these players, at {addresses.Web}.");
    if (!server.IsOwn)
        Console.WriteLine("A game on this machine has these players. The server begins as soon as it gets them.");
}
catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(fault.Message);
    return 1;
}

foreach (var address in Reachable())
    Console.WriteLine($"Play here with ./play --server {(port == usualPort ? address : new IPEndPoint(address, port))}");
Console.WriteLine("Ctrl+C ends the server.");
end.Wait();
return 0;

// Whoever presses Ctrl+C again breaks it off. Other signals come more than once by themselves, from a service's manager and from whatever has started this.
void End(PosixSignalContext signal)
{
    // Cancel keeps the system from ending the process, so that the wait returns and the server is
    // disposed of. It must be worked out before the event is set: the first Ctrl+C finds it unset
    // and is cancelled, the second finds it set and ends the process at once.
    signal.Cancel = signal.Signal != PosixSignal.SIGINT || !end.IsSet;
    end.Set();
}

IEnumerable<IPAddress> Reachable() => !at.Address.Equals(IPAddress.Any)
    ? [at.Address]
    : from card in NetworkInterface.GetAllNetworkInterfaces()
      where card.OperationalStatus != OperationalStatus.Down
      from own in card.GetIPProperties().UnicastAddresses
      where own.Address.AddressFamily == AddressFamily.InterNetwork
      orderby IPAddress.IsLoopback(own.Address)
      select own.Address;
