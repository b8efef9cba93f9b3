namespace Client.Game;

/// <summary>What this device remembers of earlier runs.</summary>
public static class NPersistence
{
    private const string HostKey = "HostAndPort";
    private const string FirstHost = "127.0.0.1:10000";

    public static string Version => NGameConfig.Version;

    /// <summary>The lobby server that was last entered by hand.</summary>
    public static string HostAndPort
    {
        get => Preferences.GetText(HostKey, FirstHost);
        set => Preferences.Set(HostKey, value);
    }

    public static string GuideData(string key) => Preferences.GetText(key);

    public static void GuideData(string key, string data)
    {
        Preferences.Set(key, data);
        Preferences.Save();
    }
}
