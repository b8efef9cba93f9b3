namespace Engine;

/// <summary>Operations to call in order: those that a template names, and those that code adds.</summary>
public sealed class CallbackList
{
    private readonly List<Delegate> _calls = [];

    public int Count => _calls.Count;

    public void Add(Action run) => _calls.Add(run);

    public void Clear() => _calls.Clear();

    public void Run()
    {
        // A call may change the list.
        foreach (var call in _calls.ToArray())
            Run(call);
    }

    /// <summary>Adds an operation without arguments, whatever it answers.</summary>
    internal void Add(Delegate call) => _calls.Add(call);

    /// <summary>The same calls for a copied node; what a piece of code has hooked in for itself stays behind.</summary>
    internal CallbackList CopyFor(Func<Component, Component> counterpart)
    {
        var copy = new CallbackList();
        foreach (var call in _calls)
        {
            if (call.Target is Component target)
                copy._calls.Add(Delegate.CreateDelegate(call.GetType(), counterpart(target), call.Method));
        }

        return copy;
    }

    private static async void Run(Delegate call)
    {
        if (call is Action run)
            run();
        else if (call.DynamicInvoke() is Task task)
            await task;
    }
}
