using System.Diagnostics.CodeAnalysis;
using Google.Protobuf;

namespace Client.Net;

public sealed partial class NManagerNet
{
    private const string SyncPointPush = "#SocketSyncPointPush";

    /// <summary>What players tell one another in rooms and matches. The game goes on meanwhile.</summary>
    private static readonly HashSet<string> Moves =
    [
        Rpcs.GamePush.Name, Rpcs.PlayerBattleMes.Name, Rpcs.SyncFairBattle.Name,
        Rpcs.FairBattleHeartBeat.Name, Rpcs.FairBattleLevelReady.Name, Rpcs.FairBattleLevelFattingFinished.Name,
    ];

    /// <summary>
    /// Sends a request on its own connection. The waiting indicator, refusals by the server, lost connections and
    /// repeats are taken care of: all that remains is what to do with the answer.
    /// </summary>
    /// <param name="refused">
    /// For whoever has to go on without an answer, or has shown its result already. It is called after the player was told why, also when a request
    /// before this one was refused or the connection is lost; the last request's comes first, so that each finds what it left.
    /// </param>
    public void Send<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request, Action<TReply>? answered = null, Action? refused = null)
        where TRequest : IMessage<TRequest>, new()
        where TReply : class, IMessage<TReply>, new() =>
        Send(rpc.Connection, rpc.Name, [request], (error, results) =>
        {
            if (error == 0 && TryDecode<TReply>(Line(rpc.Connection), results, out var reply))
                answered?.Invoke(reply);
        }, refused);

    public void SendMessage(string name, NetCallbackMessage callback, params IMessage[] args) => Send(ENetType.Lobby, name, args, IfAnswered(callback));

    public void SendMessage(string name, DelegateRPC callback, params IMessage[] args) => Send(ENetType.Lobby, name, args, callback);

    public void SendGameMessage(string name, NetCallbackMessage? callback, params IMessage[] args) => Send(ENetType.Game, name, args, IfAnswered(callback));

    public void SendGameMessage(string name, DelegateRPC? callback, params IMessage[] args) => Send(ENetType.Game, name, args, callback);

    public void SendChatMessage(string name, NetCallbackMessage? callback, params IMessage[] args) => Send(ENetType.Chat, name, args, IfAnswered(callback));

    public void SendChatMessage(string name, DelegateRPC? callback, params IMessage[] args) => Send(ENetType.Chat, name, args, callback);

    /// <summary>Sends what a script has encoded. The script gets the code and, if there is one, the encoded reply.</summary>
    public void SendLuaMessage(string name, ScriptFunction? callback, byte[]? msg) => SendLua(ENetType.Lobby, name, callback, msg);

    public void SendLuaGameMessage(string name, ScriptFunction? callback, byte[]? msg) => SendLua(ENetType.Game, name, callback, msg);

    /// <summary>Waits for the chat to be connected; it doesn't connect it.</summary>
    public void SendLuaChatMessage(string name, ScriptFunction? callback, byte[]? msg) => SendLua(ENetType.Chat, name, callback, msg);

    /// <summary>Puts a request on its way, also one that was sent before.</summary>
    public void RequestRpc(NetMessage message)
    {
        var line = Line(message.netType);
        if (KeepsTouchesOff(message))
            NViewContainerBase.StartWait();
        line.Sending = true;
        line.Net.RequestRpc(message.name, (error, results) => OnReply(message, error, results), message.args, message.token);
    }

    private static DelegateRPC? IfAnswered(NetCallbackMessage? callback) => callback is null ? null : (error, results) =>
    {
        if (error == 0)
            callback(results);
    };

    private void Send(ENetType type, string name, IMessage[] messages, DelegateRPC? callback, Action? refused = null)
    {
        if (messages.Length == 0)
        {
            Log.Error($"Message {name} data is null");
            return;
        }

        var args = NRpcParams.CreateRpcParams(messages);
        if (NNetMock.Instance is { } mock && mock.IsMock(name))
        {
            mock.Mock(name, args, callback);
            return;
        }

        if (m_userData != null)
            args.AddData(m_userData);
        m_userData = null;
        Open(Line(type));
        Enqueue(new(type, name, args, callback) { Refused = refused, Look = _look, IsAwaited = _awaits });
    }

    private void SendLua(ENetType type, string name, ScriptFunction? callback, byte[]? msg)
    {
        if (msg is null)
        {
            Log.Error($"<lua>{type}Message {name} data is null");
            return;
        }

        if (type != ENetType.Chat)
            Open(Line(type));
        Enqueue(new(type, name, [msg], callback is null ? null : (error, results) =>
        {
            if (results.Count > 0)
                callback(error, results[0]);
            else
                callback(error);
        }) { Look = _look, IsAwaited = _awaits });
    }

    /// <summary>Connects if need be. The lobby's requests outlive a connection; the others belong to a room that went with theirs.</summary>
    private void Open(NetLine line)
    {
        if (line.Net.IsBeginConnect || line.Net.IsConnect())
            return;

        if (line != Lobby)
        {
            var lost = Take(line, static _ => true);
            Connect(line);
            TellRefused(lost);
            return;
        }

        InitNetLobby();
        if (line.Messages.Count > 0)
            RequestRpc(line.Messages[0]);
    }

    private void Enqueue(NetMessage message)
    {
        var line = Line(message.netType);
        // Whoever waits comes before all that nobody waits for and that isn't on its way yet.
        int place = message.Look is null ? line.Messages.FindIndex(Math.Min(1, line.Messages.Count), static other => other.Look != null) : -1;
        line.Messages.Insert(place < 0 ? line.Messages.Count : place, message);
        if (line.Messages.Count == 1)
            RequestRpc(message);
        else if (KeepsTouchesOff(message))
            NViewContainerBase.StartWait();
    }

    private void OnReply(NetMessage message, int error, NRpcParams results)
    {
        var line = Line(message.netType);
        // Somebody may have cleared the list.
        if (line.Messages.FirstOrDefault() != message)
            return;

        if (error != 0)
            Log.Warning($"{message.name} NetCallback Error : {error}");
        if (error == (int)ErrorCode.NOT_GET_LOCK)
        {
            message.RenewToken();
            RequestRpc(message);
            return;
        }

        if (error != 0)
        {
            Refuse(line, message, error, results);
            return;
        }

        if (line != Chat)
            NViewContainerBase.StopWait();
        During(message.Look, message.IsAwaited, () => Deliver(message, error, results));
        if (line.Messages.Remove(message))
            StartNext(line);
    }

    /// <summary>The player's requests behind a refused one were sent in the belief that it would succeed, so they go with it.</summary>
    private void Refuse(NetLine line, NetMessage message, int error, NRpcParams results)
    {
        bool isLook = message.Look != null;
        var dropped = Take(line, waiting => isLook ? waiting == message : waiting.Look is null);
        if (!isLook)
            Stay(line);
        StartNext(line);
        if (!isLook)
            Deliver(message, error, results);
        TellRefused(dropped);
    }

    private static List<NetMessage> Take(NetLine line, Predicate<NetMessage> which)
    {
        var taken = line.Messages.FindAll(which);
        line.Messages.RemoveAll(which);
        return taken;
    }

    private void TellRefused(IEnumerable<NetMessage> dropped)
    {
        foreach (var request in dropped.Reverse())
        {
            if (request.Refused is { } refused)
                During(request.Look, request.IsAwaited, () => Guard("ResponseRefused", refused));
        }
    }

    private void Deliver(NetMessage message, int error, NRpcParams results) => Guard("ResponseCallback", () =>
    {
        if (HandleError.HandleNetError(error, message.name, message.netType, results))
            return;

        Guard("ResponseCallback", () =>
        {
            if (NNetMock.Instance is { } mock && mock.IsMockPart(message.name))
                mock.MockPart(message.name, new(message.args), results, message.callback);
            else
                message.callback?.Invoke(error, results);
        });
        if (results.Count <= 1)
            return;

        results.RemoveAt(0);
        Lobby.Pushes.PushNetEvent(SyncPointPush, results);
    });

    private void StartNext(NetLine line)
    {
        line.Sending = false;
        if (line.Messages.Count > 0)
            RequestRpc(line.Messages[0]);
        ShowWait();
    }

    /// <summary>The panels can be used again if the player was leaving for a battle, which won't come now. The chat has no part in that.</summary>
    private void Stay(NetLine line)
    {
        if (line != Chat)
            NViewContainerBase.Instance?.Stay();
    }

    private static bool KeepsTouchesOff(NetMessage message) =>
        message.Look is null && (message.IsAwaited || message.netType != ENetType.Chat && !Moves.Contains(message.name));

    /// <summary>All requests share one indicator, which stays until the last answer that the player has to wait for.</summary>
    private void ShowWait()
    {
        if (Awaits(KeepsTouchesOff))
            NViewContainerBase.StartWait();
        else
            NViewContainerBase.StopWait();
    }

    /// <summary>Whether such a request will still be answered. What is left on a closed connection to a room or the chat never is.</summary>
    private bool Awaits(Predicate<NetMessage> which) =>
        Array.Exists(_lines, line => (line == Lobby || line.Net.IsBeginConnect || line.Net.IsConnect()) && line.Messages.Exists(which));

    private bool TryDecode<T>(NetLine line, NRpcParams results, [NotNullWhen(true)] out T? reply) where T : class, IMessage<T>, new()
    {
        try
        {
            reply = Wire.Decode<T>(results.FirstOrDefault());
            return true;
        }
        catch (MalformedMessageException error)
        {
            Log.Warning($"<Net> {line.Type}: {error.Message}");
            OnFailure(line, DisType.ReceivedError);
            reply = null;
            return false;
        }
    }
}
