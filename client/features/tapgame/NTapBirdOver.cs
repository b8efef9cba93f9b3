namespace Client.Features;

/// <summary>Ends a flight that lasts until the time is up.</summary>
public sealed class NTapBirdOver : Component
{
    [Authored] public UITapBirdPanel manager { get; set; } = null!;

    public void GameOver()
    {
        NManagerSoundEffect.Instance?.PlaySound("cheers");
        manager.Finish(always: true);
    }
}
