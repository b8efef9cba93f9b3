namespace Client.Features;

/// <summary>The road, on which the flight ends.</summary>
[Requires(typeof(ContactArea))]
public sealed class RoadCon : Component
{
    [Authored] public UITapBirdPanel manager { get; set; } = null!;

    protected override void Awake() => Get<ContactArea>()!.Touched += () =>
    {
        if (!manager.isEnd)
            manager.GameOver();
    };
}
