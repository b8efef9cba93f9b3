using Protocol;

namespace Desktop;

/// <summary>Finds the built art and the texts, templates and scripts beside it, wherever the program is started from.</summary>
internal static class ContentFolders
{
    private static readonly string Installed = Path.Combine(AppContext.BaseDirectory, "content");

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

    /// <summary>What the game plays with: the state of the content that is there now, whatever is written and built later.</summary>
    /// <exception cref="IOException">The content was never built.</exception>
    public static PackedFiles Open() => new(new ContentPack(Built ?? Installed), Find());

    public static FolderFiles Find() => Project != null
        ? new(Built!, Tables!, Templates!)
        : new(Installed);
}
