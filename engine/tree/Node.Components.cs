namespace Engine;

public sealed partial class Node
{
    private readonly List<Component> _components = [];

    public IReadOnlyList<Component> Components => _components;

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Adds a component whose fields are set already; on an active node it awakes at once.</summary>
    public T Add<T>(T component) where T : Component
    {
        component.Attach(this);
        _components.Add(component);
        Shape++;
        if (_activeInHierarchy)
            component.Refresh();
        return component;
    }

    /// <summary>The first component of a class, of a class derived from it, or of an interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    /// <summary>The first component whose class has this name.</summary>
    public Component? Get(string className) => _components.Find(c => c.GetType().Name == className);

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest component of a class on this node or above.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node != null; node = node._parent)
        {
            if (node.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>The first component of a class on this node or below.</summary>
    public T? GetBelow<T>(bool alsoInactive = false) where T : class
    {
        if (!alsoInactive && !_activeInHierarchy)
            return null;
        if (Get<T>() is { } own)
            return own;

        foreach (var child in _children)
        {
            if (child.GetBelow<T>(alsoInactive) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>All components of a class on this node and below, parents first.</summary>
    public List<T> GetAllBelow<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        CollectBelow(found, alsoInactive);
        return found;
    }

    /// <summary>As <see cref="GetAllBelow{T}"/>, into a list that the caller keeps.</summary>
    public void CollectBelow<T>(List<T> found, bool alsoInactive = false) where T : class
    {
        if (!alsoInactive && !_activeInHierarchy)
            return;

        foreach (var component in _components)
        {
            if (component is T match)
                found.Add(match);
        }

        foreach (var child in _children)
            child.CollectBelow(found, alsoInactive);
    }

    /// <summary>Calls the operation of this name on every component that has one, disabled ones included.</summary>
    public void Send(string message, object? argument = null)
    {
        for (int i = 0; i < _components.Count; i++)
            _components[i].Send(message, argument);
    }

    internal void Remove(Component component)
    {
        if (!_components.Remove(component))
            return;

        Shape++;
        component.Bury(Loop.Current);
    }
}
