using System.Runtime.CompilerServices;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Protocol;

/// <summary>A request by its name on the wire, the connection that carries it, and the messages of both ways.</summary>
public abstract class Rpc(string name, Connection connection)
{
    public string Name => name;
    public Connection Connection => connection;
    public abstract MessageDescriptor Request { get; }
    public abstract MessageDescriptor Reply { get; }

    /// <summary>It belongs to a battle that has begun, which is fought to its end whatever is new meanwhile.</summary>
    public virtual bool IsOfBattle => false;
}

/// <summary>A row of <see cref="Rpcs"/>. Its field gives it its name.</summary>
public class Rpc<TRequest, TReply>(Connection connection, [CallerMemberName] string name = "") : Rpc(name, connection)
    where TRequest : IMessage<TRequest>, new()
    where TReply : IMessage<TReply>, new()
{
    public override MessageDescriptor Request => new TRequest().Descriptor;
    public override MessageDescriptor Reply => new TReply().Descriptor;
}

/// <summary>The row of a request that is sent during a battle.</summary>
public sealed class BattleRpc<TRequest, TReply>(Connection connection, [CallerMemberName] string name = "") : Rpc<TRequest, TReply>(connection, name)
    where TRequest : IMessage<TRequest>, new()
    where TReply : IMessage<TReply>, new()
{
    public override bool IsOfBattle => true;
}
