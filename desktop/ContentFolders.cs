namespace Desktop;

/// <summary>Finds the built art and the texts, templates and scripts beside it, wherever the program is started from.</summary>
internal static class ContentFolders
{
    /// <summary>Where developers write templates.</summary>
    public static string? Templates => Project is { } at ? Path.Combine(at, "content", "ui") : null;

    /// <summary>Where developers write tables.</summary>
    public static string? Tables => Project is { } at ? Path.Combine(at, "content") : null;

    /// <summary>What the build has made of the art.</summary>
    public static string? Built => Project is { } at ? Path.Combine(at, "artifacts", "content") : null;

    private static string? Project
    {
        get
        {
            string? at = AppContext.BaseDirectory;
            while (at != null && !File.Exists(Path.Combine(at, "Game.slnx")))
                at = Path.GetDirectoryName(at);
            return at;
        }
    }

    public static FolderFiles Find() => Project != null
        ? new(Built!, Tables!, Templates!)
        : new("content");
}
