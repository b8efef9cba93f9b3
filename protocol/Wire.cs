using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Protocol;

/// <summary>Messages to bytes and back. Unlike the library alone it insists on required fields and drops unknown ones.</summary>
public static class Wire
{
    /// <exception cref="MalformedMessageException">A required field isn't set.</exception>
    public static byte[] Encode(IMessage message)
    {
        RequiredFields.Check(message);
        return message.ToByteArray();
    }

    /// <exception cref="MalformedMessageException">The bytes are no whole message of this type.</exception>
    public static T Decode<T>(ReadOnlySpan<byte> data) where T : IMessage<T>, new() => (T)Decode(new T().Descriptor, data);

    /// <summary>For callers that know the type only by its descriptor.</summary>
    public static IMessage Decode(MessageDescriptor type, ReadOnlySpan<byte> data)
    {
        IMessage message;
        try
        {
            message = type.Parser.WithDiscardUnknownFields(true).ParseFrom(data);
        }
        catch (InvalidProtocolBufferException error)
        {
            throw new MalformedMessageException(type.Name, error.Message, error);
        }

        RequiredFields.Check(message);
        return message;
    }
}
