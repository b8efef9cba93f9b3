using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Server;

/// <summary>Somebody who reads one page and goes. Whoever asks for anything else, or dawdles, is shown out.</summary>
internal sealed class PageConnection(Socket socket) : IConnection
{
    private const int LongestRequest = 8 * 1024;
    private const int PartSize = 64 * 1024;
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    private readonly NetworkStream _stream = new(socket, ownsSocket: true);
    private readonly CancellationTokenSource _patience = new(Patience);

    public Socket Socket => socket;
    public long? Player => null;
    public long LastSign { get; private set; } = Environment.TickCount64;

    /// <param name="find">The page at an address, for somebody from another one; null if there is none.</param>
    public async Task Serve(Func<Uri, IPAddress, Task<Stream?>> find, Journal log)
    {
        try
        {
            if (await ReadAddress() is not { } address)
                return;

            using var page = await find(address, ((IPEndPoint)socket.RemoteEndPoint!).Address).WaitAsync(_patience.Token);
            string head = $"HTTP/1.1 {(page is null ? "404 Not Found" : "200 OK")}\r\nContent-Length: {page?.Length ?? 0}\r\nConnection: close\r\n\r\n";
            await Send(Encoding.ASCII.GetBytes(head));
            var part = new byte[PartSize];
            while (page != null && await page.ReadAsync(part) is > 0 and var count)
                await Send(part.AsMemory(0, count));
        }
        catch (Exception end) when (end.IsParting())
        {
            // Nobody reads the rest.
        }
        catch (Exception fault)
        {
            log.Write($"{fault.GetType()} on a page", "A page wasn't shown:", fault);
        }
    }

    public void Dispose()
    {
        _patience.Dispose();
        _stream.Dispose();
    }

    private async Task<Uri?> ReadAddress()
    {
        var bytes = new byte[LongestRequest];
        int count = 0, end;
        while ((end = bytes.AsSpan(0, count).IndexOf("\r\n\r\n"u8)) < 0)
        {
            // No room is left for whoever asks for too much, and nothing comes.
            int more = await _stream.ReadAsync(bytes.AsMemory(count), _patience.Token);
            if (more == 0)
                return null;
            count += more;
        }

        string[] lines = Encoding.ASCII.GetString(bytes, 0, end).Split("\r\n");
        const string host = "Host:";
        string? here = lines.FirstOrDefault(line => line.StartsWith(host, StringComparison.OrdinalIgnoreCase))?[host.Length..].Trim();
        return lines[0].Split(' ') is ["GET", var page, _] && Uri.TryCreate($"http://{here}{page}", UriKind.Absolute, out var address) ? address : null;
    }

    /// <summary>Who goes on reading has all the time that it takes.</summary>
    private async Task Send(ReadOnlyMemory<byte> part)
    {
        LastSign = Environment.TickCount64;
        _patience.CancelAfter(Patience);
        await _stream.WriteAsync(part, _patience.Token);
    }
}
