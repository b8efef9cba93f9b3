namespace Engine;

/// <summary>Plays one of the interface's usual sounds when its node is clicked.</summary>
public sealed class ClickSound : Component
{
    /// <summary>Plays a sound of a kind; the game sets it.</summary>
    public static Action<int>? Play { get; set; }

    /// <summary>0 is silent.</summary>
    [Authored] public int Kind { get; set; } = 1;

    internal void OnClick()
    {
        if (Enabled && Kind != 0)
            Play?.Invoke(Kind);
    }
}
