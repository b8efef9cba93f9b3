using System.Diagnostics.CodeAnalysis;
using Google.Protobuf;

namespace Client.Net;

public sealed partial class NManagerNet
{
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

    public void SendGameMessage(string name, DelegateRPC? callback, params IMessage[] args) => Send(ENetType.Game, name, args, callback);

    public void SendGameMessage(string name, NetCallbackMessage? callback, params IMessage[] args) => Send(ENetType.Game, name, args, IfAnswered(callback));

    // A script's function goes to the first that takes one, so that it also gets the code.
    public void SendChatMessage(string name, DelegateRPC? callback, params IMessage[] args) => Send(ENetType.Chat, name, args, callback);

    public void SendChatMessage(string name, NetCallbackMessage? callback, params IMessage[] args) => Send(ENetType.Chat, name, args, IfAnswered(callback));

    /// <summary>Sends what a script has encoded. The script gets the code and, if there is one, the encoded reply.</summary>
    public void SendLuaMessage(string name, ScriptFunction? callback, byte[]? msg) => SendLua(ENetType.Lobby, name, callback, msg);

    public void SendLuaGameMessage(string name, ScriptFunction? callback, byte[]? msg) => SendLua(ENetType.Game, name, callback, msg);

    /// <summary>Waits for the chat to be connected; it doesn't connect it.</summary>
    public void SendLuaChatMessage(string name, ScriptFunction? callback, byte[]? msg) => SendLua(ENetType.Chat, name, callback, msg);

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
            string kind = type switch { ENetType.Game => "GameMessage", ENetType.Chat => "Chat_Message", _ => "Message" };
            Log.Error($"<lua>{kind} {name} data is null");
            return;
        }

        if (type != ENetType.Chat)
            Open(Line(type));
        else if (!IsConnect(type))
            TellRefused(LoseUnanswered(Chat));
        Enqueue(new(type, name, [msg], callback is null ? null : (error, results) =>
        {
            if (results.Count > 0)
                callback(error, results[0]);
            else
                callback(error);
        })
        { Look = _look, IsAwaited = _awaits });
    }

    /// <summary>Connects if need be. The lobby's requests outlive a connection; the others belong to a room that went with theirs.</summary>
    private void Open(NetLine line)
    {
        if (line.Net.IsBeginConnect || line.Net.IsConnect())
            return;

        if (line != Lobby)
        {
            var lost = LoseUnanswered(line);
            Connect(line);
            TellRefused(lost);
            return;
        }

        InitNetLobby();
        if (line.Messages.Count > 0)
            RequestRpc(line.Messages[0]);
    }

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
