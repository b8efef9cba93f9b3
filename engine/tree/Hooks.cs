using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>Which of the frame's calls a class of components wants, so that nobody is called for nothing.</summary>
internal sealed record Hooks(bool Update, bool FixedUpdate, bool LateUpdate)
{
    private static readonly ConcurrentDictionary<Type, Hooks> All = new();

    public static Hooks Of(Type type) => All.GetOrAdd(type, static t => new Hooks(
        Overrides(t, nameof(Component.Update)),
        Overrides(t, nameof(Component.FixedUpdate)),
        Overrides(t, nameof(Component.LateUpdate))));

    private static bool Overrides(Type type, string name) =>
        type.GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is { } method
        && method.DeclaringType != typeof(Component) && method.GetBaseDefinition().DeclaringType == typeof(Component);
}
