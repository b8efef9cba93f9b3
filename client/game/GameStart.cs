namespace Client.Game;

/// <summary>Starts the game. The engine's loop, the files, the player's settings and the servers' addresses must be there.</summary>
public static class GameStart
{
    /// <summary>The logo comes first. Who only looks at what follows can do without.</summary>
    public static bool HasLogo { get; set; } = true;

    /// <summary>What a developer wants to see instead of the login. It needs no servers.</summary>
    public static Action? Trial { get; private set; }

    public static void Begin(Action? trial = null)
    {
        Trial = trial;
        Preferences.Unsaved = static () => Views.Tip("setting_unsaved");
        NLoadResource.Source = new FileTexts();
        AssetManager.LoadSceneAsync(trial is null && HasLogo ? "SLogo" : "SMain");
    }
}
