namespace Engine;

/// <summary>A component while its template is read.</summary>
internal sealed class Part(Component component, TemplateLine line, Scope scope)
{
    public Component Component => component;
    public Node Node => component.Node;
    public TemplateLine Line => line;

    /// <summary>Where it looks for names.</summary>
    public Scope Scope => scope;

    public Type Type { get; } = component.GetType();

    /// <summary>What the template says itself.</summary>
    public HashSet<Member> Written { get; } = [];
}
