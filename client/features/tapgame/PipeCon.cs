namespace Client.Features;

/// <summary>A pipe. Who flies into it stops, and falls.</summary>
[Requires(typeof(ContactArea))]
public sealed class PipeCon : Component
{
    [Authored] public UITapBirdPanel manager { get; set; } = null!;

    protected override void Awake() => Get<ContactArea>()!.Touched += () =>
    {
        if (!manager.isPlaying || manager.isEnd)
            return;

        NManagerSoundEffect.Instance?.PlayGameSound("impact");
        manager.Halt();
    };
}
