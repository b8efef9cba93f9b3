/*
 * Speaks the game's protocol over one connection, opened as soon as the object is made. LogIn has
 * to come first, since it puts the user id and token into the header that later requests carry.
 * Ask sends a request and reads until its answer comes, with one reader and one buffer, so a
 * visitor can have just one request open at a time.
 */
using System.Diagnostics;
using System.Net.Sockets;
using Google.Protobuf;
using Protocol;

namespace Benchmark;

/// <summary>A player who asks for one thing after the other.</summary>
internal sealed class Visitor(int port) : IDisposable
{
    private readonly TcpClient _connection = new("127.0.0.1", port) { NoDelay = true };
    private readonly FrameReader _reader = new();
    private readonly byte[] _bytes = new byte[64 * 1024];
    private MessageHeaderInfo _who = new();

    public async Task LogIn(string guest, string ticket)
    {
        var login = Wire.Decode<ZorqLoginResponse>(await Ask(Rpcs.ZorqLogin.Name, new ZorqLoginRequest { ZorqId = guest, Ext = ticket, IsGuest = true })).LoginResponse;
        _who = new() { UserId = login.PlayerInfo.UserId, UserToken = login.Token };
        await Ask(Rpcs.UpdateNickName.Name, new UpdateNickNameRequest { NickName = guest });
    }

    /// <returns>How long the answer took, in milliseconds.</returns>
    public async Task<double> Time(string name, IMessage request)
    {
        long start = Stopwatch.GetTimestamp();
        await Ask(name, request);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public void Dispose() => _connection.Dispose();

    private async Task<byte[]> Ask(string name, IMessage request)
    {
        var stream = _connection.GetStream();
        await stream.WriteAsync(Envelope.Request(name, _who, Guid.NewGuid().ToString(), [request.ToByteArray()]));
        while (true)
        {
            List<byte[]>? message;
            // A message may come in pieces, so bytes are added until the reader has a whole one;
            // reading 0 bytes means that the connection is closed.
            while (!_reader.TryRead(out message))
                _reader.Append(_bytes.AsSpan(0, await stream.ReadAsync(_bytes) is > 0 and var count ? count : throw new IOException("The server has closed a connection.")));

            var header = Envelope.Open<MessageHeaderResponse>(message);
            // Names with # aren't taken as the answer, so the wait goes on.
            if (header.Name.StartsWith('#'))
                continue;
            return header.Error == 0 ? message[0] : throw new InvalidOperationException($"{name} was refused with {header.Error}.");
        }
    }
}
