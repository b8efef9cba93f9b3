namespace Engine;

/// <summary>
/// Marks a field or property that templates set. A node or component that a template doesn't write is looked for by the
/// member's name; a missing one is an error unless it is optional.
/// </summary>
public sealed class AuthoredAttribute : CopiedAttribute
{
    public bool Optional { get; set; }

    /// <summary>Only another way to set what other members hold, so copies don't need it.</summary>
    public bool Derived { get; set; }

    /// <summary>
    /// An array that takes whatever fits from below, down to the next component that gathers: nodes written with an @,
    /// or all components of its type.
    /// </summary>
    public bool Gathers { get; set; }
}
