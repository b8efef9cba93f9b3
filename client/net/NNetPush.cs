namespace Client.Net;

/// <summary>Who wants to hear of which push on one connection. Each push has one handler at most.</summary>
public sealed class NNetPush
{
    private readonly Dictionary<string, Listener> _handlers = [];

    /// <summary>The numbers of the game data that came already; the server may send some again.</summary>
    private readonly HashSet<string> m_pushIdMap = [];

    /// <summary>Takes the place of who has heard the push before.</summary>
    /// <returns>Ends this handler, and none that has taken its place.</returns>
    public IDisposable RegisterPush(string name, DelegatePushRPC rpc)
    {
        if (HaveKey(name))
            Log.Info($"NNetPush! {name} has another listener now");
        return _handlers[name] = new(this, name, rpc);
    }

    public void RemovePush(string name) => _handlers.Remove(name);

    public void ClearPush() => _handlers.Clear();

    public bool HaveKey(string name) => _handlers.ContainsKey(name);

    /// <summary>Tells the client's own news as if the server had sent it.</summary>
    public void PushNetEvent(string name, NRpcParams? results)
    {
        if (_handlers.TryGetValue(name, out var listener))
            listener.Handler(name, results);
    }

    public void HandleNetPush(string name, NRpcParams results)
    {
        if (!_handlers.TryGetValue(name, out var listener))
        {
            Log.Info($"NNetPush! intent is not have key : {name} ");
            return;
        }

        // The client sends no receipts. One that can't be read means that the push is damaged.
        if (results.Count > 1)
            Wire.Decode<MessageReceivePush>(results[1]);
        if (name == Pushes.GameData.Name && !m_pushIdMap.Add(Wire.Decode<GameData>(results[0]).UUID))
            Log.Info("GamePush has exist!");
        else
            listener.Handler(name, results);
    }

    private sealed class Listener(NNetPush pushes, string name, DelegatePushRPC handler) : IDisposable
    {
        public DelegatePushRPC Handler => handler;

        public void Dispose()
        {
            if (pushes._handlers.GetValueOrDefault(name) == this)
                pushes._handlers.Remove(name);
        }
    }
}
