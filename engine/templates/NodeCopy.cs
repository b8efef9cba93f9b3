using System.Collections;

namespace Engine;

/// <summary>
/// Copies a node and all below it, at one go or in parts. The copy stays asleep until it gets a parent.
/// </summary>
internal sealed class NodeCopy
{
    private readonly Dictionary<Node, Node> _nodes = [];
    private readonly Dictionary<Component, Component> _components = [];
    private readonly List<Node> _from = [];
    private int _made;
    private int _filled;

    public NodeCopy(Node node) => Top = Begin(node);

    public Node Top { get; }

    /// <summary>How much is done, from 0 to 1.</summary>
    public float Progress => _filled < _from.Count ? (_made + _filled) / (2f * _from.Count) : 1;

    /// <summary>Something in a value of this type may have a counterpart, or must not be shared.</summary>
    public static bool Changes(Type type) =>
        typeof(Component).IsAssignableFrom(type) || type.IsInterface && !typeof(IEnumerable).IsAssignableFrom(type)
        || type == typeof(Node) || type == typeof(CallbackList) || type.IsArray || IsList(type) || IsRecord(type);

    public static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    /// <summary>A plain class or struct with marked members.</summary>
    public static bool IsRecord(Type type) =>
        !typeof(Component).IsAssignableFrom(type) && !type.IsPrimitive && type != typeof(string) && !type.IsAbstract
        && Members.Of(type).All.Length > 0;

    /// <summary>Goes on for a number of nodes.</summary>
    /// <returns>Whether all is done.</returns>
    public bool Continue(int nodes = int.MaxValue)
    {
        for (; nodes > 0 && _made < _from.Count; nodes--, _made++)
            Make(_from[_made]);
        for (; nodes > 0 && _filled < _from.Count; nodes--, _filled++)
            Fill(_from[_filled]);
        return _filled == _from.Count;
    }

    /// <summary>What a value stands for in the copy.</summary>
    public object? Of(object? value)
    {
        switch (value)
        {
            case null:
                return null;
            case Node node:
                return _nodes.GetValueOrDefault(node, node);
            case Component component:
                return Of(component);
            case CallbackList calls:
                return calls.CopyFor(Of);
            case Array array:
                var elements = (Array)array.Clone();
                CopyElements(elements, array.GetType().GetElementType()!);
                return elements;
            case IList list when IsList(list.GetType()):
                var type = list.GetType();
                var copy = (IList)Activator.CreateInstance(type, list)!;
                CopyElements(copy, type.GenericTypeArguments[0]);
                return copy;
        }

        if (!IsRecord(value.GetType()))
            return value;

        var record = Activator.CreateInstance(value.GetType(), nonPublic: true)!;
        Members.Of(value.GetType()).Copy(value, record, this);
        return record;
    }

    private Component Of(Component component) => _components.GetValueOrDefault(component, component);

    private void CopyElements(IList list, Type type)
    {
        if (!Changes(type))
            return;

        for (int i = 0; i < list.Count; i++)
            list[i] = Of(list[i]);
    }

    private Node Begin(Node node)
    {
        var copy = Node.MakeDetached(node.Name);
        _nodes[node] = copy;
        _from.Add(node);
        return copy;
    }

    private void Make(Node from)
    {
        var to = _nodes[from];
        to.LocalPosition = from.LocalPosition;
        to.LocalRotation = from.LocalRotation;
        to.LocalScale = from.LocalScale;
        to.Layer = from.Layer;
        to.SetActive(from.ActiveSelf);
        foreach (var component in from.Components)
        {
            var copy = (Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!;
            _components[component] = copy;
            to.Add(copy);
        }

        foreach (var child in from.Children)
            Begin(child).SetParent(to, keepWorld: false);
    }

    private void Fill(Node from)
    {
        foreach (var component in from.Components)
        {
            // Components that joined after the copy began aren't part of it.
            if (_components.TryGetValue(component, out var copy))
                Members.Of(component.GetType()).Copy(component, copy, this);
        }
    }
}
