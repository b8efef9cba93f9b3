namespace Engine;

/// <summary>What is wrong with the templates that are being read.</summary>
internal sealed class Faults
{
    public List<Fault> All { get; } = [];

    public void Add(TemplateLine line, string text) => All.Add(new(line.Where, text));

    /// <param name="subject">The component's class, or what else the property was written for.</param>
    public void Add(TemplateLine line, string subject, string property, string text) =>
        Add(line, $"{subject}.{property}: {text}");

    public void Log()
    {
        foreach (var fault in All)
            Engine.Log.Write(fault.Level, fault.ToString());
    }
}
