namespace Client.Scene;

/// <summary>Lets a second picture follow a map slowly, whatever moves the map.</summary>
public sealed class NLobbyMapControlEx : Component
{
    /// <summary>Where the second picture began.</summary>
    private double tempX;

    [Authored] public Node lobbyBg { get; set; } = null!;
    [Authored] public Node lobbyBg2 { get; set; } = null!;

    /// <summary>Its share of the map's way.</summary>
    [Authored] public float bg2Value { get; set; } = 0.1f;
    [Authored] public float y { get; set; }

    protected override void Start() => tempX = lobbyBg2.LocalPosition.X;

    protected override void Update() => lobbyBg2.LocalPosition = new(lobbyBg.LocalPosition.X * bg2Value + tempX, y, 0);
}
