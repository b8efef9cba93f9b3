namespace Client.Game;

public static partial class NGameConfig
{
    private const string LanguageKey = "Language";

    /// <summary>Languages that players can choose once they have texts.</summary>
    public static ESystemLanguage[] Supported { get; } =
    [
        ESystemLanguage.Chinese, ESystemLanguage.English, ESystemLanguage.German, ESystemLanguage.Spanish, ESystemLanguage.French,
        ESystemLanguage.Italian, ESystemLanguage.Portuguese, ESystemLanguage.Russian, ESystemLanguage.Turkish, ESystemLanguage.Zh_hant,
        ESystemLanguage.Japanese, ESystemLanguage.Thai, ESystemLanguage.Indonesian, ESystemLanguage.Korean, ESystemLanguage.Vietnamese,
    ];

    private static ESystemLanguage m_language = ESystemLanguage.Chinese;
    private static ESystemLanguage? _borrowed;

    public static EClientType ClientType { get; private set; } = EClientType.China;

    /// <summary>The interface's language. Choosing one is remembered.</summary>
    public static ESystemLanguage Language
    {
        get => m_language;
        set
        {
            m_language = value;
            _borrowed = null;
            Preferences.Set(LanguageKey, (int)value);
            Preferences.Save();
        }
    }

    /// <summary>Takes a language for this run only: the player's choice stays.</summary>
    public static void Borrow(ESystemLanguage language) => _borrowed = m_language = language;

    /// <summary>Takes the language that was borrowed or chosen, or else the device's, or else English.</summary>
    public static void InitConfig()
    {
        try
        {
            m_language = _borrowed ?? (ESystemLanguage)Preferences.GetInt(LanguageKey, (int)ESystemLanguage.Unknown);
            if (m_language == ESystemLanguage.Unknown)
                m_language = (ESystemLanguage)NManagerPlatform.Instance.GetLocaleLanguage();
        }
        catch (Exception e)
        {
            Log.Error($"Language Exception : {e.Message}");
        }

        if (!Supported.Contains(m_language))
            Language = ESystemLanguage.English;
        else if (!HasTexts(m_language))
            m_language = ESystemLanguage.English;
        Log.Info($"Language : {m_language}");
        ClientType = EClientType.Overseas;
    }

    /// <summary>The font of the present language.</summary>
    public static string LanguageTTFName() => NGlobal.SysConfig.GetStringValue(Language.ToString()) ?? "English_font";

    /// <summary>Gives the interface the letters that suit the present language best.</summary>
    public static void InitLanguageTTF()
    {
        var file = $"Font/{LanguageTTFName()}";
        using var letters = Files.Open(file);
        if (letters != null)
            NGlobal.Instance?.loadByPath.ForEach(font => font.File = file);
    }

    /// <summary>An edition needn't bring the texts of every language.</summary>
    private static bool HasTexts(ESystemLanguage language)
    {
        using var texts = Files.Open($"Text/{language}.bytes");
        return texts != null;
    }
}
