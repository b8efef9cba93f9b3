using Google.Protobuf;

namespace Client.Net;

/// <summary>The encoded messages of a request, a reply or a push. Callbacks find the message itself first; a reply may bring more.</summary>
public sealed class NRpcParams : List<byte[]>
{
    public NRpcParams() { }

    public NRpcParams(IEnumerable<byte[]> parts) : base(parts) { }

    public static NRpcParams CreateRpcParams(params IEnumerable<IMessage> data) => new NRpcParams().AddData(data);

    /// <summary>Another list of the same messages.</summary>
    public static NRpcParams Clone(NRpcParams data) => new(data);

    public static byte[] Encrypt(byte[] src) => PayloadCipher.Encrypt(src);

    /// <summary>Null when the bytes were never enciphered with this key.</summary>
    public static byte[]? Decrypt(byte[] src) => PayloadCipher.Decrypt(src);

    public NRpcParams AddData(params IEnumerable<IMessage> data)
    {
        AddRange(data.Select(Wire.Encode));
        return this;
    }
}
