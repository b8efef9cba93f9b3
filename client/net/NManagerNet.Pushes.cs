using Google.Protobuf;

namespace Client.Net;

public sealed partial class NManagerNet
{
    /// <summary>Calls back with each such push, until another handler takes its place.</summary>
    /// <returns>Ends it when disposed of.</returns>
    public IDisposable RegisterPush<T>(Push<T> push, Action<T> handler) where T : IMessage<T>, new() =>
        RegisterPush(push.Name, (_, results) => handler(Wire.Decode<T>(results!.FirstOrDefault())), push.Connection);

    public IDisposable RegisterPush(string name, DelegatePushRPC rpc, ENetType netType) => Line(netType).Pushes.RegisterPush(name, rpc);

    public IDisposable RegisterPushToNetLobby(string name, DelegatePushRPC rpc) => RegisterPush(name, rpc, ENetType.Lobby);

    public IDisposable RegisterPushToNetGame(string name, DelegatePushRPC rpc) => RegisterPush(name, rpc, ENetType.Game);

    public void RemovePush(string name, ENetType netType) => Line(netType).Pushes.RemovePush(name);

    public void CleanPush(ENetType type) => Line(type).Pushes.ClearPush();

    public void CleanAllPush()
    {
        foreach (var line in _lines)
            line.Pushes.ClearPush();
    }

    /// <summary>Tells the client's own news as if a server had sent it.</summary>
    public void PushNetEvent(string name, ENetType netType, NRpcParams? results) => Line(netType).Pushes.PushNetEvent(name, results);

    /// <summary>Whether somebody wants to know when the game connection is lost.</summary>
    public bool IsHandleGameSocketClose() => Game.Pushes.HaveKey(ClosePush);

    public bool IsHandleChatSocketClose() => Chat.Pushes.HaveKey(ClosePush);
}
