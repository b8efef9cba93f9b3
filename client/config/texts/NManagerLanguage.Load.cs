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

    private static Task<Dictionary<string, string>> Load(string kind) => LanguageFile.Load($"Text/{NGameConfig.Language}{kind}.bytes");
}
