namespace Desktop;

/// <summary>Each program that runs at the same time has a player and settings of its own, and finds them again the next time.</summary>
internal sealed class PlayerSeat : IDisposable
{
    private const int Seats = 8;

    private readonly FileStream _taken;

    private PlayerSeat(int number)
    {
        Number = number;
        string mark = number == 1 ? "" : $"-{number}";
        Settings = Path.Combine(Folder, $"settings{mark}.json");
        Downloads = Path.Combine(Folder, "downloads" + mark);
        _taken = new FileStream(Settings + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }

    /// <summary>1, or more for those who play beside others.</summary>
    public int Number { get; }

    /// <summary>What the game keeps on this machine.</summary>
    public static string Folder { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "hero-game");

    /// <summary>The file of what this player has set.</summary>
    public string Settings { get; }

    /// <summary>The folder for what its game downloads.</summary>
    public string Downloads { get; }

    /// <summary>Null when all are taken, or when nothing can be kept on this machine. Then the player is forgotten at the end.</summary>
    public static PlayerSeat? Take()
    {
        for (int number = 1; number <= Seats; number++)
        {
            try
            {
                Directory.CreateDirectory(Folder);
                return new(number);
            }
            catch (Exception taken) when (taken is IOException or UnauthorizedAccessException)
            {
                // Another program sits there, or nobody can.
            }
        }

        return null;
    }

    public void Dispose() => _taken.Dispose();
}
