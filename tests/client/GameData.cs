using System.Runtime.CompilerServices;

namespace Client.Tests;

/// <summary>The demo's tables, loaded once for all tests that need them.</summary>
public static class GameData
{
    private static Task? _load;

    /// <summary>The content folder of the repository.</summary>
    public static string Folder { get; } = Path.GetFullPath("../../content", Here());

    public static void Load()
    {
        NLoadResource.Source = new TextFolder(Folder);
        (_load ??= NLoadResource.LoadAsync(_ => { })).Wait();
    }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
