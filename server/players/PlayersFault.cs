namespace Server;

/// <summary>Why the players can't be used.</summary>
public enum PlayersFault
{
    Damaged,

    /// <summary>A newer server has kept them.</summary>
    Newer,
    DiskFull,

    /// <summary>The system doesn't let the server write there.</summary>
    Closed,

    /// <summary>A game from before the last update is still open and has them.</summary>
    WithOlderGame,
}
