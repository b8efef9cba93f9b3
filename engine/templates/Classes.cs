using System.Reflection;

namespace Engine;

/// <summary>The component classes that templates may name.</summary>
public static class Classes
{
    private static readonly Dictionary<string, Type> ByName = [];

    static Classes() => Add(typeof(Classes).Assembly);

    /// <summary>Lets templates use the components of another assembly.</summary>
    public static void Add(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            if (typeof(Component).IsAssignableFrom(type) && !type.IsGenericTypeDefinition)
                ByName[type.Name] = type;
        }
    }

    /// <summary>The class of a panel that has neither a template nor a class of its name.</summary>
    public static Func<string, Type?> Fallback { get; set; } = _ => null;

    public static Type? Find(string name) => ByName.GetValueOrDefault(name);

    /// <summary>A class that can stand for an abstract one.</summary>
    internal static Type? Usable(Type type) =>
        type is { IsAbstract: false } && type.IsAssignableTo(typeof(Component))
            ? type
            : ByName.Values.FirstOrDefault(t => !t.IsAbstract && t.IsAssignableTo(type));
}
