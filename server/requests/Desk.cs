using Google.Protobuf;

namespace Server;

/// <summary>
/// Answers requests, one at a time. Always: what the demo has no answer for is refused with a text that says so. A request
/// that comes again, since its reply was late or lost, gets the same reply and changes nothing more.
/// </summary>
internal sealed class Desk(World world, Action<string> log) : IDisposable
{
    public const ErrorCode NotInTheDemo = (ErrorCode)9000;

    private const int MostNames = 1000;
    private const int LongestName = 64;

    private readonly Lock _gate = new();
    private readonly RequestTable _table = Requests.All();
    private readonly HashSet<string> _unknown = [];
    private bool _closed;

    /// <param name="payload">The request, and sometimes how far the tutorial has come.</param>
    /// <returns>The frame of the reply.</returns>
    /// <exception cref="MalformedMessageException">This is no header of the game.</exception>
    public byte[] Answer(MessageHeaderRequest header, List<byte[]> payload)
    {
        if (header.Name.Length > LongestName || header.RequestToken.Length > LongestName)
            throw new MalformedMessageException("Request", "its name or token is too long");

        lock (_gate)
        {
            ObjectDisposedException.ThrowIf(_closed, this);
            try
            {
                return world.Players.ReplyTo(header.RequestToken) ?? world.Players.Together(() => Work(header, payload));
            }
            catch (RefusedException refusal)
            {
                return Envelope.Reply(header, (int)refusal.Code);
            }
            catch (Exception fault)
            {
                log($"{header.Name} failed: {fault}");
                return Envelope.Reply(header, (int)ErrorCode.SERVER_ERROR);
            }
        }
    }

    /// <summary>Lets the request at hand come to its end; later ones get no answer.</summary>
    public void Dispose()
    {
        lock (_gate)
            _closed = true;
    }

    private byte[] Work(MessageHeaderRequest header, List<byte[]> payload)
    {
        var call = new Call(world, WhoAsks(header.UserInfo));
        if (payload.Count > 1 && call.IsLoggedIn)
            call.Player.Guide = Wire.Decode<MessageUserData>(payload[^1]).UserGuide;

        List<IMessage> messages = [AnswerOf(header.Name)(call, payload.FirstOrDefault() ?? [])];
        if (call is { IsLoggedIn: true, Player.HasNewMail: true })
            messages.Add(new PickUpMsg { SyncPoint = new() { IsNewMail = true } });

        var reply = Envelope.Reply(header, 0, messages);
        if (call.IsLoggedIn)
            world.Players.Save(call.Player);
        if (header.RequestToken != "")
            world.Players.Save(header.RequestToken, reply);
        return reply;
    }

    private Player? WhoAsks(MessageHeaderInfo? user) =>
        user != null && Seal.Same(world.Seal.Token(user.UserId), user.UserToken) ? world.Players.Find(user.UserId) : null;

    private Func<Call, byte[], IMessage> AnswerOf(string name)
    {
        if (_table[name] is { } answer)
            return answer;

        if (_unknown.Count < MostNames && _unknown.Add(name))
            log($"The demo has no answer to {name}.");
        throw new RefusedException(NotInTheDemo);
    }
}
