namespace Engine;

/// <summary>What was copied last, in this program or another.</summary>
public static class Clipboard
{
    /// <summary>Takes a text to where other programs find it. Without a window there is no such place.</summary>
    public static Action<string>? Writer { get; set; }

    /// <summary>False if nobody will find it.</summary>
    public static bool Write(string text)
    {
        Writer?.Invoke(text);
        return Writer != null;
    }
}
