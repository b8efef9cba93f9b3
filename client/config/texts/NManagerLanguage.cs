/*
 * Looks up a text by key in one of three dictionaries, fills in its placeholders and, in Arabic,
 * shapes the result. The static methods forward to the shared instance in NGlobal, and numbers
 * used as keys are first turned into strings. Text, ActivityText and PveStoryText differ only in
 * the dictionary they hand to Find. Preload or Init has to finish before real texts come out;
 * until then lookups return their keys.
 */
using System.Globalization;

namespace Client.Config;

/// <summary>
/// The texts that the player reads, in the current language. A key without a text is its own text, so that a gap shows
/// where it is. Placeholders are "{0}", "{1:0.0}" and so on.
/// </summary>
public sealed partial class NManagerLanguage
{
    /// <summary>
    /// Preload and Init put a new dictionary here instead of merging, so keys of the former
    /// language don't linger.
    /// </summary>
    private Dictionary<string, string> _textDictionary = [];
    private Dictionary<string, string> _textActivityDictionary = [];

    /// <summary>No file holds any yet.</summary>
    private readonly Dictionary<string, string> _textPveStoryDictionary = [];

    public static NManagerLanguage Instance => NGlobal.MLanguage;

    public static string TextByKeyAndValue(string key, params object[] values) => Instance.Text(key, values);

    public static string TextByKeyAndValue(int index, params object[] values) => Instance.Text(Key(index), values);

    public static string TextByKeyAndIntValue(string index, params int[] values) => Instance.TextByInt(index, values);

    public static string TextByKeyAndIntValue(int index, params int[] values) => Instance.TextByInt(Key(index), values);

    public static string TextByKeyAndStringValue(string index, params string[] values) => Instance.TextByString(index, values);

    public static string ActivityByKeyAndValue(string key, params object[] values) => Instance.ActivityText(key, values);

    public static string ActivityByKeyAndValue(int key, params object[] values) => Instance.ActivityText(Key(key), values);

    public static string StoryByKeyAndValue(string key, params object[] values) => Instance.PveStoryText(key, values);

    public static string StoryByKeyAndValue(int key, params object[] values) => Instance.PveStoryText(Key(key), values);

    public string Text(string key, params object[] values) => Shape(Find(_textDictionary, key, values));

    /// <summary>The text as it stands in the file, for those who take it to pieces.</summary>
    public string TextNoArabic(string key, params object[] values) => Find(_textDictionary, key, values);

    public string ActivityText(string key, params object[] values) => Shape(Find(_textActivityDictionary, key, values));

    public string PveStoryText(string key, params object[] values) => Shape(Find(_textPveStoryDictionary, key, values));

    /// <summary>
    /// An int[] is no object[], so passed on as it is it would become a single value for "{0}";
    /// each number is boxed by itself instead.
    /// </summary>
    public string TextByInt(string key, params int[] values) => Text(key, Array.ConvertAll(values, static v => (object)v));

    public string TextByString(string key, params string[] values) => Text(key, Array.ConvertAll(values, static v => (object)v));

    private static string Key(int index) => index.ToString(CultureInfo.InvariantCulture);

    private static string Find(Dictionary<string, string> texts, string key, object[] values)
    {
        if (!texts.TryGetValue(key, out var text))
        {
            Log.Info($"TextByKeyAndValue : {key} is not find!");
            return key;
        }

        try
        {
            // Runs even without values, so "{{" in a file comes out as "{". With only one value,
            // "{0}/{1}" throws and the key is returned.
            return string.Format(CultureInfo.InvariantCulture, text, values);
        }
        catch (FormatException)
        {
            Log.Error($"TextByKeyAndValue FormatException ... key : {key}, value : {text}");
            return key;
        }
    }

    /// <summary>
    /// Works on the finished text, so digits that came in through values are changed too if the
    /// text has Arabic letters.
    /// </summary>
    private static string Shape(string text) => NGameConfig.Language == ESystemLanguage.Arabic ? ArabicText.Shape(text) : text;
}
