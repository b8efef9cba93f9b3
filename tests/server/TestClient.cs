using System.Net;
using System.Net.Sockets;
using Google.Protobuf;

namespace Server.Tests;

/// <summary>A client that says one thing at a time and waits for the answer.</summary>
internal sealed class TestClient : IDisposable
{
    private readonly TcpClient _connection;
    private readonly Clock? _clock;
    private readonly FrameReader _reader = new();

    /// <summary>What the server has told while an answer was awaited.</summary>
    private readonly Queue<(MessageHeaderResponse Header, List<byte[]> Parts)> _told = [];

    /// <param name="from">Another loopback address than the usual one is elsewhere to the server.</param>
    public TestClient(int port, Clock? clock = null, string from = "127.0.0.1")
    {
        (_clock, _connection) = (clock, new TcpClient(new IPEndPoint(IPAddress.Parse(from), 0)) { ReceiveTimeout = 60_000, NoDelay = true });
        _connection.Connect(IPAddress.Loopback, port);
    }

    public MessageHeaderInfo Identity { get; set; } = new();
    public LoginResponse Login { get; private set; } = new();
    public PlayerInfo Profile => Login.PlayerInfo;

    public void LogIn(string guest, string ticket, SystemLanguage language = default)
    {
        Login = Ask(Rpcs.ZorqLogin, new() { ZorqId = guest, Ext = ticket, IsGuest = true, Language = (int)language }).LoginResponse;
        Identity = new MessageHeaderInfo { UserId = Profile.UserId, UserToken = Login.Token };
    }

    public TReply Ask<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request, string? token = null, MessageUserData? besides = null)
        where TRequest : IMessage<TRequest>, new()
        where TReply : IMessage<TReply>, new()
    {
        var (error, parts) = Exchange(rpc.Name, token ?? Guid.NewGuid().ToString(), besides == null ? [request] : [request, besides]);
        Assert.Equal(0, error);
        return Wire.Decode<TReply>(parts[0]);
    }

    public ErrorCode Refusal<TRequest, TReply>(Rpc<TRequest, TReply> rpc, TRequest request)
        where TRequest : IMessage<TRequest>, new()
        where TReply : IMessage<TReply>, new() =>
        (ErrorCode)Exchange(rpc.Name, Guid.NewGuid().ToString(), request).Error;

    /// <summary>Plays a level and wins it.</summary>
    public LevelEndResponse Win(int level, int launches = 3, int atBoss = 0, bool withGuest = false)
    {
        Ask(Rpcs.LevelStart, new() { LevelId = level });
        _clock?.Pass(TimeSpan.FromSeconds(30));
        return Ask(Rpcs.LevelEnd, new() { LevelId = level, LevelClear = true, TotalCount = launches, ClearCount = atBoss, IsSpecial = withGuest });
    }

    /// <summary>Orders a product and pays for it.</summary>
    public QueryProductResultResponse Buy(string product)
    {
        string order = Guid.NewGuid().ToString();
        Ask(Rpcs.CreatePurchaseOrder, new() { OrderUuid = order, ProductId = product, ToUserId = Profile.UserId });
        Ask(Rpcs.ProductReceipt, new() { ReceiptData = order, ProductId = product });
        return Ask(Rpcs.QueryProductResult, new() { OrderId = { order } });
    }

    /// <summary>Founds a guild and returns its id.</summary>
    public int FoundGuild(string name, GuildApplyType entry = GuildApplyType.ALL_JOIN) =>
        Ask(Rpcs.CreateGuild, new() { Name = name, GuildApplyType = entry }).PlayerInfo.GuildId;

    public void JoinGuild(int guild) => Ask(Rpcs.UserGuildApply, new() { GuildId = guild });

    /// <summary>Joins one of the guilds that the server leads, and returns its id.</summary>
    public int JoinSomeGuild()
    {
        int guild = Ask(Rpcs.ShowGuildList, new()).GuildInfo.First(static guild => guild.GuildApplyType == GuildApplyType.ALL_JOIN).Id;
        JoinGuild(guild);
        return guild;
    }

    /// <summary>The player's letters that say the same.</summary>
    /// <param name="text">Their row in the table of mails.</param>
    public StaticMailContent[] Letters(int text) => [.. Ask(Rpcs.ShowMail, new()).StaticMailContent.Where(letter => letter.MailId == text)];

    public void Send(ReadOnlySpan<byte> bytes) => _connection.GetStream().Write(bytes);

    /// <summary>The next thing that the server has told while an answer was awaited.</summary>
    public string? Told => _told.TryDequeue(out var told) ? told.Header.Name : null;

    /// <summary>The next message with its header, or null when the server has closed the connection.</summary>
    public (MessageHeaderResponse Header, List<byte[]> Parts)? Receive() => _told.TryDequeue(out var told) ? told : Read();

    public void Dispose() => _connection.Dispose();

    private (MessageHeaderResponse Header, List<byte[]> Parts)? Read()
    {
        var bytes = new byte[4096];
        List<byte[]>? message;
        while (!_reader.TryRead(out message))
        {
            var count = _connection.GetStream().Read(bytes);
            if (count == 0)
                return null;

            _reader.Append(bytes.AsSpan(0, count));
        }

        return (Envelope.Open<MessageHeaderResponse>(message), message);
    }

    private (MessageHeaderResponse Header, List<byte[]> Parts) Answer() => Read() ?? throw new IOException("The server has closed the connection.");

    private (int Error, List<byte[]> Parts) Exchange(string name, string token, params IMessage[] messages)
    {
        Send(Envelope.Request(name, Identity, token, messages.Select(Wire.Encode)));
        var (header, parts) = Answer();
        while (header.Name.StartsWith('#'))
        {
            _told.Enqueue((header, parts));
            (header, parts) = Answer();
        }

        Assert.Equal(token, header.RequestToken);
        return (header.Error, parts);
    }
}
