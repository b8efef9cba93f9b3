namespace Client.Ui;

/// <summary>The texts that the player reads, in the current language.</summary>
public sealed partial class NManagerLanguage
{
    private Dictionary<string, string> _textDictionary = [];

    /// <summary>The text of a key with the values put in for "{0}" and so on; the key itself when there is none.</summary>
    public static string TextByKeyAndValue(string key, params object[] values) => NGlobal.MLanguage.Text(key, values);

    public static string TextByKeyAndValue(int key, params object[] values) => TextByKeyAndValue(key.ToString(), values);

    /// <summary>Takes the texts of a language: a key, a comma and the text in each line.</summary>
    public void Load(string table)
    {
        _textDictionary = [];
        foreach (var (_, line) in TableText.Lines(table))
        {
            var text = line.ToString();
            int comma = text.IndexOf(',');
            if (comma > 0)
                _textDictionary.TryAdd(text[..comma], text[(comma + 1)..].Replace("\\n", "\n"));
        }
    }

    public string Text(string key, params object[] values)
    {
        if (!_textDictionary.TryGetValue(key, out var text))
            return key;

        try
        {
            return string.Format(text, values);
        }
        catch (FormatException)
        {
            return key;
        }
    }
}
