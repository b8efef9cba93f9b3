using System.Reflection;

namespace Engine;

/// <summary>What names mean within a template.</summary>
internal sealed partial class Binder
{
    private const BindingFlags AnyMethod = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static Component? On(Node node, Type type, Component? except = null)
    {
        foreach (var component in node.Components)
        {
            if (component != except && type.IsInstanceOfType(component))
                return component;
        }

        return null;
    }

    private static object? As(Node node, Type type) => type == typeof(Node) ? node : On(node, type);

    /// <summary>The node of this name that is the fewest steps below the component's, or its component of the type.</summary>
    private object? ByName(Part part, string name, Type type)
    {
        var found = Below(part.Node, part.Scope, name, type);
        if (found != null && found.Parent!.Children.Any(c => c != found && c.Name == found.Name && As(c, type) != null))
            faults.Add(part.Line, part.Type.Name, name, $"there are two nodes '{found.Name}' side by side");
        return found is null ? null : As(found, type);
    }

    private Node? Below(Node top, Scope scope, string name, Type type)
    {
        Node? alike = null;
        var next = new Queue<Node>(top.Children);
        while (next.TryDequeue(out var node))
        {
            // Nodes that no line makes are those of a model.
            bool counts = !_byNode.TryGetValue(node, out var draft) || draft.Scope == scope;
            if (counts && node.Name == name && As(node, type) != null)
                return node;
            if (counts && node.Name.Equals(name, StringComparison.OrdinalIgnoreCase) && As(node, type) != null)
                alike ??= node;

            foreach (var child in node.Children)
                next.Enqueue(child);
        }

        return alike;
    }

    /// <summary>What a template writes for a node, a component or an operation.</summary>
    private object Resolve(Part part, Type type, string word)
    {
        if (type == typeof(Delegate))
            return Operation(part, word);

        if (Target(part, word, type) is not { } node)
            throw new FormatException($"no node '{word}'");
        return As(node, type) ?? throw new FormatException($"the node '{word}' has no {type.Name}");
    }

    /// <summary>A path below the component's node, else from the top of the template or of those around it, else a name anywhere in it.</summary>
    private Node? Target(Part part, string path, Type type)
    {
        if (part.Node.Child(path) is { } below)
            return below;

        for (var scope = part.Scope; scope != null; scope = scope.Outer)
        {
            if (path == scope.Top.Name)
                return scope.Top;
            if ((scope.Top.Child(path) ?? Below(scope.Top, scope, path, type)) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>"Operation" of the component's node or the nearest above that has it, or "node:Operation".</summary>
    private Delegate Operation(Part part, string word)
    {
        int colon = word.IndexOf(':');
        string name = word[(colon + 1)..];
        var start = colon < 0 ? part.Node : Target(part, word[..colon], typeof(Node)) ?? throw new FormatException($"no node '{word[..colon]}'");
        for (var node = start; node != null; node = colon < 0 ? node.Parent : null)
        {
            foreach (var component in node.Components)
            {
                // What all components have from the engine is never meant.
                if (component.GetType().GetMethod(name, AnyMethod, []) is not { } method || method.DeclaringType == typeof(Component))
                    continue;

                // Such as a button whose click calls the handler that clicks it.
                return component == part.Component
                    ? throw new FormatException($"'{name}' is an operation of this {part.Type.Name} itself, which would call it for ever")
                    : method.CreateDelegate(DelegateType(method.ReturnType), component);
            }
        }

        throw new FormatException($"no operation '{name}' {(colon < 0 ? "here or above" : $"on '{word[..colon]}'")}");
    }

    private static Type DelegateType(Type result) =>
        result == typeof(void) ? typeof(Action) : typeof(Func<>).MakeGenericType(result);
}
