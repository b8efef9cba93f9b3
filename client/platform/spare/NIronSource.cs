namespace Client.Platform;

/// <summary>A service for advertisements, which the game doesn't show.</summary>
public sealed class NIronSource
{
    public static NIronSource Instance { get; } = new();

    public void Init(string userId) { }

    public void OnApplicationPause(bool isPaused) { }
}
