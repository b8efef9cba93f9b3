namespace Client.Assets;

/// <summary>Tells others when its node ends.</summary>
public sealed class GameObjectMonitor : Component
{
    public event Action? OnDestroyEvent;

    protected override void OnDestroy() => OnDestroyEvent?.Invoke();
}
