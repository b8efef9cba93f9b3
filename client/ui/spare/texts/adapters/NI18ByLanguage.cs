namespace Client.Ui;

/// <summary>Base of what changes a panel's layout for some languages, once. Lists of values run beside the list of languages.</summary>
public abstract class NI18ByLanguage : Component
{
    [Authored] public List<ESystemLanguage> Language { get; set; } = [];

    /// <summary>The place of the current language in the lists; -1 when it isn't listed or a list has another length.</summary>
    protected int Place(params ReadOnlySpan<int> lengths)
    {
        foreach (int length in lengths)
        {
            if (length == Language.Count)
                continue;

            Log.Error($"{GetType().Name} of {Node.FullPath} has {Language.Count} languages and {length} values");
            return -1;
        }

        return Language.IndexOf(NGameConfig.Language);
    }
}
