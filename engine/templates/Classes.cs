using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates may name.</summary>
public static class Classes
{
    private static readonly ConcurrentDictionary<string, Type?> Known = new();

    /// <summary>Those of later assemblies win.</summary>
    private static TypeNames[] _assemblies = [new(typeof(Classes).Assembly)];

    /// <summary>The class of a panel that has neither a template nor a class of its name.</summary>
    public static Func<string, Type?> Fallback { get; set; } = _ => null;

    /// <summary>Lets templates use the components of another assembly.</summary>
    public static void Add(Assembly assembly)
    {
        if (Array.Exists(_assemblies, names => names.AreOf(assembly)))
            return;

        _assemblies = [new(assembly), .. _assemblies];
        Known.Clear();
    }

    public static Type? Find(string name) =>
        Known.GetOrAdd(name, static name => _assemblies.SelectMany(names => names.Find(name)).FirstOrDefault(IsComponent));

    /// <summary>A class that can stand for an abstract one.</summary>
    internal static Type? Usable(Type type) =>
        type is { IsAbstract: false } && type.IsAssignableTo(typeof(Component))
            ? type
            : _assemblies.SelectMany(names => names.All).FirstOrDefault(t => IsComponent(t) && !t.IsAbstract && t.IsAssignableTo(type));

    private static bool IsComponent(Type type) => type.IsAssignableTo(typeof(Component)) && !type.IsGenericTypeDefinition;
}
