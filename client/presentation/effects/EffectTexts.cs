/*
 * Turns such a column into a dictionary from moment to name, or to several names for sounds. Both
 * readers take their entries from Pairs and keep the first when a moment occurs twice, so
 * "hit:a;hit:b" gives a.
 */
namespace Client.Presentation;

/// <summary>Reads the effect and sound columns of tables: "moment:name;moment:name,name".</summary>
public static class EffectTexts
{
    public static Dictionary<string, string> EffectDict(string sEffect)
    {
        var effects = new Dictionary<string, string>();
        foreach (var (key, name) in Pairs(sEffect))
            effects.TryAdd(key, name);
        return effects;
    }

    public static Dictionary<string, string[]> AudioDict(string sAudio)
    {
        var sounds = new Dictionary<string, string[]>();
        // Empty names are dropped, so "hit:a,,b" gives a and b, and "hit:" an empty array.
        foreach (var (key, names) in Pairs(sAudio))
            sounds.TryAdd(key, names.Split(',', StringSplitOptions.RemoveEmptyEntries));
        return sounds;
    }

    private static IEnumerable<(string Key, string Value)> Pairs(string text)
    {
        foreach (var piece in text.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            // Anything after a second colon is ignored; a piece without a colon is logged and
            // skipped.
            if (piece.Split(':') is [var key, var value, ..])
                yield return (key, value);
            else
                Log.Error($"\"{piece}\" has no moment and name.");
        }
    }
}
