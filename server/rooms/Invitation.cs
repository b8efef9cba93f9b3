using System.Diagnostics;

namespace Server;

/// <summary>A player waits alone. Whoever can play by itself may sign in as this guest and join.</summary>
/// <param name="Guest">Nobody else knows it.</param>
/// <param name="Web">The server's address, as clients know it.</param>
/// <param name="Lobby">Host and port of its lobby.</param>
/// <param name="Room">Where the player waits: the number of a room, after <see cref="Opponent"/> if it is one for opponents, or <see cref="FairMatch"/>.</param>
public sealed record Invitation(string Guest, string Web, string Lobby, string Room)
{
    public const string FairMatch = "fair", Opponent = "versus-";

    /// <summary>What the names of all companions begin with, by which they sign in.</summary>
    public const string Companion = "companion-";

    /// <summary>Has the game play by itself, without a window. It ends when it is no longer needed, and as soon as this program does, which closes its input.</summary>
    /// <param name="game">The built program.</param>
    /// <returns>Ends with it.</returns>
    public Task Start(string game)
    {
        var program = Process.Start(new ProcessStartInfo(game, ["--server", Web, "--companion", $"{Guest},{Lobby},{Room}"]) { RedirectStandardInput = true })!;
        return program.WaitForExitAsync().ContinueWith(_ => program.Dispose(), TaskScheduler.Default);
    }
}
