using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Client.Tests;

/// <summary>The demo's tables, loaded once for all tests that need them.</summary>
public static class GameData
{
    private static readonly PropertyInfo[] Slots =
        [.. typeof(NGlobal).GetProperties(BindingFlags.Static | BindingFlags.Public).Where(slot =>
            slot.PropertyType.IsAssignableTo(typeof(NData)) || slot.PropertyType == typeof(NSysConfig) || slot.PropertyType == typeof(NManagerLanguage))];

    private static readonly Stack<Action> Undo = [];

    private static object?[]? _tables;

    /// <summary>Where people write the content.</summary>
    public static string Folder { get; } = Path.GetFullPath("../../content", Here());

    /// <summary>What the build has made of it, with all tables and texts.</summary>
    public static string Built { get; } = Path.GetFullPath("../../artifacts/content", Here());

    /// <summary>What the server reckons with.</summary>
    public static JsonElement ServerRules() => Read("server.json");

    /// <summary>One of the files beside the tables.</summary>
    public static JsonElement Read(string file)
    {
        var options = new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };
        using var rules = JsonDocument.Parse(File.ReadAllText(Path.Combine(Built, file)), options);
        return rules.RootElement.Clone();
    }

    public static void Load()
    {
        NLoadResource.Source = new TextFolder(Built);
        if (_tables != null)
            return;

        // A test may have a loop already, which would wait for itself.
        Task.Run(() => NLoadResource.LoadAsync(_ => { })).Wait();
        _tables = [.. Slots.Select(slot => slot.GetValue(null))];
    }

    /// <summary>Puts them back in their places, if a test has put others there, and what it has changed in them.</summary>
    public static void Restore()
    {
        while (Undo.TryPop(out var undo))
            undo();
        for (int i = 0; i < _tables?.Length; i++)
            Slots[i].SetValue(null, _tables[i]);
    }

    /// <summary>A table of a few lines.</summary>
    public static TList Table<TList>(string text) where TList : NData, new()
    {
        var table = new TList();
        table.Load(text);
        return table;
    }

    /// <summary>Writes into a row, which is read-only otherwise, until the test is over.</summary>
    public static void Change(NDataElement row, string property, object? value)
    {
        var column = row.GetType().GetProperty(property)!;
        object? old = column.GetValue(row);
        Undo.Push(() => column.SetValue(row, old));
        column.SetValue(row, value);
    }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
