using Google.Protobuf;

namespace Protocol;

/// <summary>Puts headers in front of messages and makes frames of them; opens what the other end sent.</summary>
public static class Envelope
{
    public const string HeartBeatName = "HeartBeat";

    /// <summary>Shows the server that the client is still there. It expects no reply.</summary>
    public static byte[] HeartBeat { get; } = Frames.Write(new MessageHeaderRequest { Name = HeartBeatName }.ToByteArray());

    /// <summary>A request of encoded messages.</summary>
    public static byte[] Request(string name, MessageHeaderInfo? user, string token, IEnumerable<byte[]> messages)
    {
        var header = new MessageHeaderRequest { Name = name, RequestToken = token };
        if (user != null)
            header.UserInfo = user;
        return Seal(header, messages);
    }

    /// <summary>The answer to a request. What follows the reply's own message reaches the client as news of its own.</summary>
    public static byte[] Reply(MessageHeaderRequest request, int error, params IEnumerable<IMessage> messages) =>
        Seal(new MessageHeaderResponse { Error = error, Name = request.Name, RequestToken = request.RequestToken }, messages.Select(Wire.Encode));

    public static byte[] Push<T>(Push<T> push, T message) where T : IMessage<T>, new() =>
        Seal(new MessageHeaderResponse { Name = push.Name }, [Wire.Encode(message)]);

    /// <summary>Takes the header off a received message and deciphers the other parts in place.
    /// A server opens <see cref="MessageHeaderRequest"/>, a client <see cref="MessageHeaderResponse"/>.</summary>
    /// <exception cref="MalformedMessageException">There is no such header, or a part isn't enciphered as it should be.</exception>
    public static THeader Open<THeader>(List<byte[]> message) where THeader : IMessage<THeader>, new()
    {
        if (message.Count == 0)
            throw new MalformedMessageException("Frame", "it has no header");

        var header = Wire.Decode<THeader>(message[0]);
        message.RemoveAt(0);
        for (var i = 0; i < message.Count; i++)
            message[i] = PayloadCipher.Decrypt(message[i]) ?? throw new MalformedMessageException("Frame", $"part {i + 1} doesn't decipher");
        return header;
    }

    private static byte[] Seal(IMessage header, IEnumerable<byte[]> messages) =>
        Frames.Write([header.ToByteArray(), .. messages.Select(message => PayloadCipher.Encrypt(message))]);
}
