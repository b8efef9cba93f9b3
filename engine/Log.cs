namespace Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>Where the engine reports what went wrong while it goes on.</summary>
public static class Log
{
    public static Action<LogLevel, string> Write { get; set; } = (level, text) =>
    {
        if (level >= LogLevel.Warning)
            Console.Error.WriteLine($"{level}: {text}");
    };

    public static void Info(string text) => Write(LogLevel.Info, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);
}
