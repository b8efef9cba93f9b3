using Google.Protobuf;

namespace Server;

/// <summary>
/// Answers requests, one at a time. Always: what the demo has no answer for is refused with a text that says so. A request
/// that comes again, since its reply was late or lost, gets the same reply and changes nothing more.
/// </summary>
internal sealed class Desk(World world, Action<string> log)
{
    private const ErrorCode NotInTheDemo = (ErrorCode)9000;

    private const int MostNames = 1000;

    private readonly Lock _gate = new();
    private readonly RequestTable _table = Requests.All();
    private readonly HashSet<string> _unknown = [];

    /// <param name="payload">The request, and sometimes what the client wants kept besides.</param>
    /// <returns>The header of the reply and its parts.</returns>
    /// <exception cref="MalformedMessageException">These are no messages of the game.</exception>
    public List<byte[]> Answer(MessageHeaderRequest header, IReadOnlyList<byte[]> payload)
    {
        var answer = new MessageHeaderResponse { Name = header.Name.Replace("#", ""), RequestToken = header.RequestToken };
        Reply? reply = null;
        try
        {
            lock (_gate)
                reply = world.Players.ReplyTo(header.RequestToken) ?? world.Players.Together(() => Work(header, payload));
        }
        catch (RefusedException refusal)
        {
            answer.Error = (int)refusal.Code;
        }
        catch (Exception fault) when (fault is not MalformedMessageException)
        {
            log($"{header.Name} failed: {fault}");
            answer.Error = (int)ErrorCode.SERVER_ERROR;
        }

        List<byte[]> parts = [Wire.Encode(answer), reply?.Message ?? []];
        if (reply?.Notice is { } notice)
            parts.Add(notice);
        return parts;
    }

    private Reply Work(MessageHeaderRequest header, IReadOnlyList<byte[]> payload)
    {
        var call = new Call(world, WhoAsks(header.UserInfo));
        if (payload is [_, var kept, ..] && call.IsLoggedIn)
            call.Player.Guide = Wire.Decode<MessageUserData>(kept).UserGuide;

        var message = Wire.Encode(AnswerOf(header.Name)(call, payload is [var request, ..] ? request : []));
        var notice = call is { IsLoggedIn: true, Player.HasNewMail: true } ? new PickUpMsg { SyncPoint = new() { IsNewMail = true } } : null;

        var reply = new Reply(message, notice?.ToByteArray());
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
        throw new RefusedException(NotInTheDemo, name);
    }
}
