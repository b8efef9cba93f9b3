namespace Client.Config;

public sealed partial class NManagerLanguage
{
    /// <summary>Loads the texts that the first panels need.</summary>
    public async Task Preload() => _textDictionary = await Load("");

    /// <summary>Loads all texts in the present language. Panels that exist already keep theirs.</summary>
    public async Task Init()
    {
        ClearNames();
        _textDictionary = await Load("");
        _textActivityDictionary = await Load("_Activity");
    }

    /// <summary>What a language lacks is better read in English than as a number.</summary>
    private static async Task<Dictionary<string, string>> Load(string kind)
    {
        var texts = await LanguageFile.Load($"Text/{ESystemLanguage.English}{kind}.bytes");
        if (NGameConfig.Language == ESystemLanguage.English)
            return texts;

        foreach (var (key, text) in await LanguageFile.Load($"Text/{NGameConfig.Language}{kind}.bytes"))
            texts[key] = text;
        return texts;
    }
}
