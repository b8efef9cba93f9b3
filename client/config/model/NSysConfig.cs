/*
 * Keeps each setting as text under its key and parses it anew at every call of a getter. All
 * getters of an instance go through GetStringValue, which reports a missing key, and then through
 * one of the Is methods, which tell whether the text fits the type. A missing key gives null,
 * false or -1, depending on the getter.
 */
using System.Globalization;

namespace Client.Config;

/// <summary>The switches and numbers of the file "Text/config.bytes". Asking for a wrong key never fails: it is reported.</summary>
public sealed class NSysConfig
{
    private readonly Dictionary<string, string> _config = [];

    /// <summary>Reads lines of the form "key:value"; "#" begins a comment.</summary>
    public NSysConfig(string text = "")
    {
        foreach (var (number, line) in TableText.Lines(text))
        {
            // Only a "#" at the very start makes a comment; further on it belongs to the key or
            // the value.
            if (line.Span is [] or ['#', ..])
                continue;

            // The first colon divides the line, so "a:b:c" gives the key "a" and the value "b:c".
            // Spaces around either are kept.
            var colon = line.Span.IndexOf(':');
            if (colon < 0)
            {
                Log.Error($"Unlegal config in config.bytes, lineNum is {number}    ,   input content = {line}");
                // Ends the reading: keys from the lines above stay, and those below are not taken
                // in.
                return;
            }

            var key = line[..colon].ToString();
            if (!_config.TryAdd(key, line[(colon + 1)..].ToString()))
                throw new FormatException($"line {number}, the key \"{key}\" stands there twice");
        }
    }

    public string? GetStringValue(string key)
    {
        if (!_config.TryGetValue(key, out var value))
            Log.Error($"The config value in config.bytes is not exist with key {key}");
        return value;
    }

    public bool GetBoolValue(string key)
    {
        if (GetStringValue(key) is not { } text)
            return false;

        // IsBool leaves the value false when it fails, so unreadable text is reported and counts
        // as false.
        if (!IsBool(text, out var value))
            Log.Error($"The config key {key} is not a legal bool value, input value = {text}");
        return value;
    }

    /// <summary>
    /// -1 stands for a missing key as well as for text that is no int, so a caller can't tell
    /// either from a stored -1.
    /// </summary>
    public int GetIntConfigValue(string key) => GetStringValue(key) is { } text ? Read<int>(key, text, "Int", IsInt, -1) : -1;

    public float GetFloatValue(string key) => GetStringValue(key) is { } text ? Read<float>(key, text, "Float", IsFloat, -1) : -1;

    public string[]? GetStringArrayValue(string key) => GetStringValue(key)?.Split(',');

    /// <summary>What follows a piece that is no number is 0.</summary>
    public int[]? GetIntArrayValue(string key) => ReadArray<int>(key, "Int", IsInt);

    /// <summary>What follows a piece that is no number is 0.</summary>
    public float[]? GetFloatArrayValue(string key) => ReadArray<float>(key, "Float", IsFloat);

    /// <summary>
    /// Each piece is judged alone, unlike in the number arrays: "true,x,true" gives true, false,
    /// true and one report.
    /// </summary>
    public bool[]? GetBoolArrayValue(string key) =>
        GetStringArrayValue(key)?.Select(piece => Read<bool>(key, piece, "bool", IsBool, false)).ToArray();

    /// <summary>True once on each device, in the Chinese edition.</summary>
    public static bool GetIsFirstGame()
    {
        const string key = "is_first", yes = "true";
        // The edition is checked first, so overseas the preference is neither read nor written.
        if (NGameConfig.ClientType == EClientType.Overseas || Preferences.GetText(key, yes) != yes)
            return false;

        // Stored before true is returned, so that the next call finds "false".
        Preferences.Set(key, "false");
        Preferences.Save();
        return true;
    }

    private delegate bool Parse<T>(string text, out T value);

    /// <summary>
    /// The invariant culture keeps the result independent of the device's language. A number too
    /// large for an int fails like any other bad text.
    /// </summary>
    private static bool IsInt(string text, out int value) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);

    private static bool IsFloat(string text, out float value) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value);

    /// <summary>
    /// True and false are accepted in any case; "1" or a word with spaces around it is not.
    /// </summary>
    private static bool IsBool(string text, out bool value)
    {
        value = text.Equals("true", StringComparison.OrdinalIgnoreCase);
        return value || text.Equals("false", StringComparison.OrdinalIgnoreCase);
    }

    private static T Read<T>(string key, string text, string kind, Parse<T> parse, T otherwise)
    {
        if (parse(text, out var value))
            return value;

        Log.Error($"The config value in config.bytes is not {kind} value with key {key}");
        return otherwise;
    }

    private T[]? ReadArray<T>(string key, string kind, Parse<T> parse)
    {
        if (GetStringArrayValue(key) is not { } pieces)
            return null;

        var values = new T[pieces.Length];
        for (var i = 0; i < pieces.Length; i++)
        {
            if (!parse(pieces[i], out values[i]))
            {
                Log.Error($"The config value in config.bytes is not {kind} value with key {key}");
                // Stopping here leaves the remaining slots at their default: "4,x,6" read as ints
                // gives 4, 0, 0 and a single report.
                values[i] = default!;
                break;
            }
        }

        return values;
    }
}
