namespace Engine;

/// <summary>Names components that templates add to a node along with the marked one, before it.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class RequiresAttribute(params Type[] components) : Attribute
{
    public Type[] Components => components;
}
