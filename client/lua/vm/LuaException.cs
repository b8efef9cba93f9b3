namespace Client.Lua;

/// <summary>A script failed.</summary>
public sealed class LuaException : Exception
{
    private const string TraceTitle = "\nstack traceback:";

    public LuaException(string report) : base(report.Split(TraceTitle)[0]) => Report = report;

    /// <summary>The message and which functions of scripts had called each other.</summary>
    public string Report { get; }

    public override string ToString() => Report;
}
