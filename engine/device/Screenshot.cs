namespace Engine;

/// <summary>Pictures of what the player sees.</summary>
public static class Screenshot
{
    /// <summary>Saves one as a .png file and ends when that is done. Without a window there is nothing to save.</summary>
    public static Func<string, Task>? Taker { get; set; }
}
