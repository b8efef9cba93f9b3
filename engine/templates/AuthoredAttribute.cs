namespace Engine;

/// <summary>
/// Marks a field or property that templates set. A node or component that a template doesn't write is looked for by the
/// member's name; a missing one is an error unless it is optional.
/// </summary>
public sealed class AuthoredAttribute : CopiedAttribute
{
    public bool Optional { get; set; }
}
