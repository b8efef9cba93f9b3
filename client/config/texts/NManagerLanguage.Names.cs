namespace Client.Config;

/// <summary>Names of players.</summary>
public sealed partial class NManagerLanguage
{
    private const string AnywhereLawful = "|、._";

    private static readonly (char First, char Last)[] Han = [('\u4E00', '\u9FBB')];
    private static readonly (char First, char Last)[] Accents = [('\u00C0', '\u00FF')];

    /// <summary>What a language allows beside digits and plain letters.</summary>
    private static readonly Dictionary<ESystemLanguage, (char First, char Last)[]> Letters = new()
    {
        [ESystemLanguage.Chinese] = Han,
        [ESystemLanguage.Zh_hant] = Han,
        [ESystemLanguage.German] = Accents,
        [ESystemLanguage.French] = Accents,
        [ESystemLanguage.Russian] = [('\u0400', '\u052F')],
        [ESystemLanguage.Japanese] = [('\u3040', '\u30FF'), ('\u31F0', '\u31FF')],
        [ESystemLanguage.Thai] = [('\u0E00', '\u0E7F')],
        [ESystemLanguage.Korean] = [('\u1100', '\u11FF'), ('\u3130', '\u318F'), ('\uAC00', '\uD7AF')],
    };

    private readonly List<string> titles = [];
    private readonly List<string> names = [];

    /// <summary>Whether a name has only characters that its language allows.</summary>
    public static bool isLawfulNickName(string nickName)
    {
        var language = NGameConfig.Language;
        bool spaces = language is not (ESystemLanguage.Chinese or ESystemLanguage.Zh_hant);
        var letters = Letters.GetValueOrDefault(language, []);
        return nickName.All(c => char.IsAsciiLetterOrDigit(c) || AnywhereLawful.Contains(c) || c == ' ' && spaces
            || Array.Exists(letters, l => c >= l.First && c <= l.Last));
    }

    /// <summary>Loads the pieces of random names: first parts in one line, second parts in the next. A language without any has the English ones.</summary>
    public async Task LoadRandomName()
    {
        if (!await LoadNames(NGameConfig.Language) && NGameConfig.Language != ESystemLanguage.English)
            await LoadNames(ESystemLanguage.English);
    }

    private async Task<bool> LoadNames(ESystemLanguage language)
    {
        try
        {
            var lines = (await NLoadResource.Source.Load($"Text/randomname_{language}.bytes")).ReplaceLineEndings("\n").Split('\n');
            titles.AddRange(Pieces(lines, 0));
            names.AddRange(Pieces(lines, 1));
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Parse RandomName error : {e.Message}");
            return false;
        }

        static string[] Pieces(string[] lines, int line) =>
            line < lines.Length ? lines[line].Split(';', StringSplitOptions.RemoveEmptyEntries) : [];
    }

    /// <summary>A name for somebody who can't think of one; empty while there are no pieces to make it from.</summary>
    public string GetRandomName()
    {
        if (titles.Count > 0 && names.Count > 0)
            return titles[Random.Shared.Next(titles.Count)] + names[Random.Shared.Next(names.Count)];

        Log.Error("GetRandomName error, need preload!!!");
        return "";
    }

    /// <summary>Whether a name may have come from <see cref="GetRandomName"/>.</summary>
    public bool IsRandomName(string name) =>
        titles.Exists(title => name.StartsWith(title, StringComparison.Ordinal) && names.Contains(name[title.Length..]));

    private void ClearNames()
    {
        titles.Clear();
        names.Clear();
    }
}
