namespace Client.Game;

/// <summary>Starts the game. The engine's loop, the files, the player's settings and the servers' addresses must be there.</summary>
public static class GameStart
{
    /// <summary>The logo comes first. Who only looks at what follows can do without.</summary>
    public static bool HasLogo { get; set; } = true;

    /// <summary>What comes instead of the login.</summary>
    public static Action? Trial { get; private set; }

    /// <summary>The game takes over the servers' content first. A battle by itself needs no servers.</summary>
    public static bool IsOnline { get; private set; } = true;

    public static void Begin(Action? trial = null, bool online = true)
    {
        (Trial, IsOnline) = (trial, online);
        Preferences.Unsaved = static () => Views.Tip("setting_unsaved");
        NLoadResource.Source = new FileTexts();
        AssetManager.LoadSceneAsync(trial is null && HasLogo ? "SLogo" : "SMain");
    }
}
