using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>Small values by name that outlive the program, such as settings and what the player was told already.</summary>
public static class Preferences
{
    private static Dictionary<string, string> _values = [];
    private static string? _path;

    /// <summary>Called when the file can't be written.</summary>
    public static Action? Unsaved { get; set; }

    /// <summary>A damaged file without an earlier one to go on with, until somebody has told the player of it.</summary>
    public static string? Lost { get; set; }

    /// <summary>Goes on with the values of a file, or with those before if it is damaged; without one they are forgotten at the end.</summary>
    public static void Open(string? path)
    {
        _path = path;
        var kept = path is null ? [] : Read(path) ?? Read(Before(path));
        Lost = kept is null && File.Exists(Aside(path!)) ? Aside(path!) : null;
        _values = kept ?? [];
    }

    public static bool Has(string name) => _values.ContainsKey(name);

    public static string GetText(string name, string otherwise = "") => _values.GetValueOrDefault(name, otherwise);

    public static int GetInt(string name, int otherwise = 0) =>
        int.TryParse(_values.GetValueOrDefault(name), CultureInfo.InvariantCulture, out int value) ? value : otherwise;

    public static void Set(string name, string value) => _values[name] = value;

    public static void Set(string name, int value) => _values[name] = value.ToString(CultureInfo.InvariantCulture);

    public static void Delete(string name) => _values.Remove(name);

    public static void Clear() => _values.Clear();

    /// <summary>Writes the file at once. The program does so at its end too.</summary>
    public static void Save()
    {
        if (_path is null)
            return;

        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(_path))!);
            // A program that ends halfway must leave the old file whole.
            File.WriteAllText(_path + ".new", JsonSerializer.Serialize(_values));
            if (File.Exists(_path))
            {
                File.Replace(_path + ".new", _path, Before(_path));
                return;
            }

            File.Move(_path + ".new", _path);
            File.Copy(_path, Before(_path), overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings can't be saved: {e.Message}");
            Unsaved?.Invoke();
        }
    }

    private static string Before(string path) => path + ".old";

    private static string Aside(string path) => path + ".broken";

    /// <summary>Null if there is no such file, or none that can be read. That one is put aside, since it may hold what nobody else knows.</summary>
    private static Dictionary<string, string>? Read(string path)
    {
        if (!File.Exists(path))
            return null;

        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(path));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            string aside = Aside(path);
            Log.Error($"The settings in {path} can't be read, and are kept in {aside}: {e.Message}");
            PutAside(path, aside);
            return null;
        }
    }

    private static void PutAside(string path, string aside)
    {
        try
        {
            File.Move(path, aside, overwrite: true);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"They can't be moved there: {e.Message}");
        }
    }
}
