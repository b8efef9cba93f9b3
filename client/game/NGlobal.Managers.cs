namespace Client.Game;

/// <summary>The managers that live as long as the program.</summary>
public sealed partial class NGlobal
{
    public static NEventSystem MEventSystem { get; set; } = new();
    public static NManagerGame MGame { get; set; } = new();
    public static NManagerNet MNet { get; set; } = new();
    public static NManagerNetCache MNetCache { get; set; } = new();
    public static NManagerScene MScene { get; set; } = new();
    public static NManagerActor MActor { get; set; } = new();
    public static NManagerLanguage MLanguage { get; set; } = new();
    public static NManagerBehavior MBehavior { get; set; } = new();
    public static NManagerTask? MTask { get; set; }
    public static NManagerIntro? MIntro { get; set; }
    public static NManagerCountdown? ManagerCountdown { get; set; }
    public static NManagerTimerEvent? MTimerEvent { get; set; }
    public static NManagerDownload2? MDownload2 { get; set; }

    /// <summary>For a log that scripts keep themselves; the game has its own.</summary>
    public static object? MLog { get; set; }

    /// <summary>Empty on devices without this service.</summary>
    public static ISignInWithApple? signInWithApple { get; set; }

    /// <summary>The map of the remains, while the player is there.</summary>
    public static NManagerRemainsTerrain? MRemainsTerrain { get; set; }
}
