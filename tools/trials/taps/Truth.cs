using Google.Protobuf;
using Protocol;
using Server;

namespace Trials;

/// <summary>What the server keeps of a player. Whatever is done with it here is forgotten again.</summary>
internal sealed class Truth(World world, long player)
{
    private static readonly RequestTable Answers = Requests.All();

    /// <summary>The player as the next request would find him.</summary>
    public Call Call => field ??= NewCall();

    /// <summary>The reply that a request would get now.</summary>
    /// <exception cref="RefusedException">It would be refused.</exception>
    public TReply Ask<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request) where TRequest : IMessage<TRequest>, new() where TReply : IMessage<TReply>, new() =>
        (TReply)Answers[rpc.Name]!(NewCall(), Wire.Encode(request));

    /// <summary>What each request begins with.</summary>
    public static Call Enter(World world, Player? asker)
    {
        var call = new Call(world);
        if (asker != null)
            call.LetIn(asker);
        return call;
    }

    private Call NewCall() => Enter(world, world.Players.Find(player));
}
