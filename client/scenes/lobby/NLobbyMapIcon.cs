namespace Client.Scene;

/// <summary>A place on the lobby's map. It can be tapped, and the map dragged by it.</summary>
public sealed class NLobbyMapIcon : Component
{
    [Authored] public CallbackList iconEvent { get; set; } = new();
    [Authored] public CallbackList dragStart { get; set; } = new();
    [Authored] public CallbackList dragEnd { get; set; } = new();

    /// <summary>Runs when the finger leaves.</summary>
    [Authored] public CallbackList onPress { get; set; } = new();

    /// <summary>Taps do nothing.</summary>
    [Authored] public bool Islock { get; set; }

    internal void OnClick()
    {
        if (!Islock)
            iconEvent.Run();
    }

    internal void OnDragStart() => dragStart.Run();

    internal void OnDragEnd() => dragEnd.Run();

    internal void OnPress(bool pressed)
    {
        if (!pressed)
            onPress.Run();
    }
}
