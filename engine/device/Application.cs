namespace Engine;

/// <summary>The program as a whole.</summary>
public static class Application
{
    /// <summary>The player wants it to end; the window closes after this frame.</summary>
    public static bool IsOver { get; private set; }

    public static void Quit() => IsOver = true;
}
