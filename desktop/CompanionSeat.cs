using Client.Features;

namespace Desktop;

/// <summary>This program once more without a window, played by the computer, for somebody who is alone in a room.</summary>
internal static class CompanionSeat
{
    private const double Frame = 1 / 30.0;

    /// <summary>Longer than any battle takes.</summary>
    private const double Longest = 30 * 60;

    /// <summary>Until it has the server's content. A program that doesn't go with the server never gets there.</summary>
    private const double LongestStart = 2 * 60;

    /// <returns>The program's exit code.</returns>
    public static int Sit(string server, string invitation)
    {
        if (invitation.Split(',') is not [var guest, var lobby, var room])
            return 2;

        Files.Source = new UpdatedFiles(ContentFolders.Open());
        Preferences.Open(null);
        using var passing = new PassingFolder();
        NManagerPlatform.DataFolder = passing.Downloads;
        InterfaceWords.Register();
        NGameConfig.UseServer(server);
        // It loses its lines whenever the player's game ends, whose terminal this is.
        var write = Log.Write;
        Log.Write = (level, text) =>
        {
            if (level == LogLevel.Error)
                write(level, text);
        };
        var loop = new Loop { Failed = static e => Log.Error(e.ToString()) };
        Companion? companion = null;
        Companion.Begin(guest, lobby, room, arrived => companion = arrived);

        // Ends with the program that has asked for company: that one holds the other end, and says nothing.
        var asked = Console.OpenStandardInput().CopyToAsync(Stream.Null);
        double began = SteadyClock.Seconds;
        for (double shown = began; !asked.IsCompleted && companion?.HasEnded != true && shown - began < (companion is null ? LongestStart : Longest);)
        {
            double now = SteadyClock.Seconds;
            loop.Step(now - shown);
            shown = now;
            Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, Frame - (SteadyClock.Seconds - now))));
        }

        return 0;
    }
}
