namespace Desktop;

/// <summary>Makes of a fault what a player can read. The trace of one that nobody has foreseen goes into a file.</summary>
internal static class FaultReport
{
    private static string Place => Path.Combine(PlayerSeat.Folder, "fault.txt");

    public static string TextOf(Exception fault)
    {
        // They say themselves what is wrong, and where.
        if (fault is IOException or UnauthorizedAccessException or InvalidDataException)
            return fault.Message;

        string text = $"{DateTime.Now:u} {fault}";
        try
        {
            Directory.CreateDirectory(PlayerSeat.Folder);
            File.WriteAllText(Place, text);
            return $"The game has met a fault of its own and can't go on. What happened is written in {Place}.";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return $"The game has met a fault of its own and can't go on.\n{text}";
        }
    }
}
