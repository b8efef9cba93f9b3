namespace Engine;

/// <summary>Something wrong in a template.</summary>
/// <param name="Where">File and line.</param>
public sealed record Fault(string Where, string Text, LogLevel Level = LogLevel.Error)
{
    public override string ToString() => $"{Where} {Text}";
}
