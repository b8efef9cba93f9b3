namespace Client.Config;

/// <summary>Takes unwanted words out of what players write, in the languages that ask for it.</summary>
public sealed partial class NManagerLanguage
{
    private const string ReplacementKey = "chat_keyword_replace";

    private static readonly NTrie trieLanguage = new();

    private static bool Filters => NGameConfig.Language is ESystemLanguage.Chinese or ESystemLanguage.Zh_hant or ESystemLanguage.Vietnamese;

    /// <summary>Reads the words, which stand between commas in the client's configuration.</summary>
    public static async Task LoadFilterKey()
    {
        try
        {
            string text = await NLoadResource.Source.Load(NConstValue.SysConfig);
            trieLanguage.InitTrieNode();
            foreach (var word in text.Split(['\r', '\n', ',']))
            {
                // Settings have lists of numbers and brackets around them, which nobody wants to take out of a text.
                if (word.Any(char.IsLetter))
                    trieLanguage.AddTrieNode(word);
            }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Parse LoadFilterKey error : {e.Message}");
        }
    }

    public static void CheckFilterKey(string str, out string outstr) => outstr = GetStrReplacedFilterKey(str);

    public static string GetStrReplacedFilterKey(string? originalStr)
    {
        string text = originalStr ?? "";
        if (!Filters || text.Length == 0)
            return text;

        string replacement = NGlobal.SysConfig.GetStringValue(ReplacementKey) ?? "***";
        foreach (var word in trieLanguage.SearchAC(text))
            text = text.Replace(word, replacement, StringComparison.Ordinal);
        return text;
    }
}
