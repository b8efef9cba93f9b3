namespace Client.Ui;

public sealed partial class NManagerLanguage
{
    /// <summary>Loads the texts that the first panels need.</summary>
    public async Task Preload() => _textDictionary = await LanguageFile.Load($"Text/{NGameConfig.Language}.bytes");

    /// <summary>Loads all texts in the present language. Panels that exist already keep theirs.</summary>
    public async Task Init()
    {
        ClearNames();
        var language = NGameConfig.Language;
        _textDictionary = await LanguageFile.Load($"Text/{language}.bytes");
        _textActivityDictionary = await LanguageFile.Load($"Text/{language}_Activity.bytes");
    }
}
