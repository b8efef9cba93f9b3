namespace Desktop;

/// <summary>Finds the built art and the texts, templates and scripts beside it, wherever the program is started from.</summary>
internal static class ContentFolders
{
    /// <summary>What the player has set, in the place that the system has for it.</summary>
    public static string Settings { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "hero-game", "settings.json");

    public static FolderFiles Find()
    {
        for (var at = AppContext.BaseDirectory; at != null; at = Path.GetDirectoryName(at))
        {
            if (File.Exists(Path.Combine(at, "Game.slnx")))
                return new(Path.Combine(at, "artifacts", "content"), Path.Combine(at, "content"), Path.Combine(at, "content", "ui"));
        }

        return new("content");
    }
}
