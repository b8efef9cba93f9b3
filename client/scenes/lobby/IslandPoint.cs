namespace Client.Scene;

/// <summary>A red point on an arrow of the lobby's map, for as long as one shows on the islands to which it leads.</summary>
public sealed class IslandPoint : Component
{
    private const string Point = "dot_red";
    private const double HalfAnIsland = 330;

    private (Node Point, double X)[] _points = [];

    [Authored] public Node dot { get; set; } = null!;
    [Authored] public NLobbyMapControl map { get; set; } = null!;

    /// <summary>-1 for the islands on the left, 1 for those on the right.</summary>
    [Authored] public int side { get; set; }

    protected override void Start()
    {
        var ground = map.lobbyBg.Node;
        _points = [.. ground.GetAllBelow<Sprite>(alsoInactive: true).Where(static sprite => sprite.SpriteName == Point)
            .Select(sprite => (sprite.Node, ground.ToLocal(sprite.Node.Position).X))];
    }

    protected override void Update()
    {
        double middle = -map.bgOffsets[(int)map.Page];
        bool waits = false;
        foreach (var (point, x) in _points)
            waits |= side * (x - middle) > HalfAnIsland && point.ActiveInHierarchy;
        dot.SetActive(waits);
    }
}
