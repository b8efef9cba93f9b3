namespace Client.Scene;

/// <summary>What the lobby knows of one of its panels.</summary>
/// <param name="Address">Where its template is.</param>
/// <param name="Shows">What stays in sight above it.</param>
public sealed record LobbyPanel(string Address, LobbyFrame Shows = LobbyFrame.Nothing)
{
    public string Name { get; } = Address[(Address.LastIndexOf('/') + 1)..];

    /// <summary>Loaded with the scene, not when it is first opened.</summary>
    public bool AtStart { get; init; }

    /// <summary>One of the menu's places. From one of them to another there is no way back in between.</summary>
    public bool IsTab { get; init; }

    /// <summary>It shows what the player has won or got.</summary>
    public bool IsResult { get; init; }

    /// <summary>The feature that it belongs to; it stays closed until that opens.</summary>
    public SFunctionOpenObject? Gate { get; init; }

    /// <summary>The page by which steps of the tutorial wait for it.</summary>
    public EPageType IntroPage { get; init; }

    public EViewAnchorSide Side { get; init; } = EViewAnchorSide.EAS_CENTER;
}
