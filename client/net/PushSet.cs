namespace Client.Net;

/// <summary>The pushes that one package, scene or battle hears, so that it can stop hearing all of them at once.</summary>
public sealed class PushSet
{
    private readonly List<IDisposable> _heard = [];

    /// <param name="heard">What <see cref="NManagerNet.RegisterPush{T}"/> has answered.</param>
    public void Add(params ReadOnlySpan<IDisposable> heard) => _heard.AddRange(heard);

    /// <summary>Leaves alone what somebody else hears by now.</summary>
    public void Clear()
    {
        foreach (var push in _heard)
            push.Dispose();
        _heard.Clear();
    }
}
