namespace Client.Scene;

/// <summary>The panels around all others in the lobby.</summary>
[Flags]
public enum LobbyFrame
{
    Nothing = 0,
    Header = 1,
    Menu = 2,

    /// <summary>The line with the latest chat.</summary>
    Chat = 4,

    /// <summary>A small panel, around which all that it doesn't name stays as it was.</summary>
    AsIs = 8,
}
