using Google.Protobuf;

namespace Server;

/// <summary>Who answers which request.</summary>
internal sealed class RequestTable
{
    private readonly Dictionary<string, Func<Call, byte[], IMessage>> _answers = [];

    public Func<Call, byte[], IMessage>? this[string name] => _answers.GetValueOrDefault(name);

    public void Add<TRequest, TReply>(Rpc<TRequest, TReply> rpc, Func<Call, TRequest, TReply> answer)
        where TRequest : IMessage<TRequest>, new()
        where TReply : IMessage<TReply>, new() =>
        _answers.Add(rpc.Name, (call, request) => answer(call, Wire.Decode<TRequest>(request)));

    /// <summary>For what the demo has nothing to say about, though the client waits for a reply.</summary>
    public void AddSilent(params Rpc[] rpcs)
    {
        foreach (var rpc in rpcs)
        {
            var nothing = Wire.Decode(rpc.Reply, []);
            _answers.Add(rpc.Name, (_, _) => nothing);
        }
    }
}
