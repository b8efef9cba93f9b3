using System.Runtime.CompilerServices;
using Google.Protobuf;

namespace Protocol;

/// <summary>A row of <see cref="Pushes"/>. Its field gives it its name, which has a # in front on the wire.</summary>
public sealed class Push<TMessage>(Connection connection, [CallerMemberName] string name = "")
    where TMessage : IMessage<TMessage>, new()
{
    public string Name { get; } = "#" + name;
    public Connection Connection => connection;
}
