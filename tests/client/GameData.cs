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
        // A test may have a loop already, which would wait for itself.
        (_load ??= Task.Run(() => NLoadResource.LoadAsync(_ => { }))).Wait();
    }

    /// <summary>Loads them again, whatever other tests have put in their place.</summary>
    public static void Reload()
    {
        _load = null;
        Load();
    }

    /// <summary>A table of a few lines.</summary>
    public static TList Table<TList>(string text) where TList : NData, new()
    {
        var table = new TList();
        table.Load(text);
        return table;
    }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
