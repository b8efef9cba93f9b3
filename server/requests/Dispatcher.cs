using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net;
using Google.Protobuf;
using Microsoft.Data.Sqlite;

namespace Server;

/// <summary>
/// Answers requests, one at a time, and each of them: what the demo has no answer for is refused with a text that says so. A request
/// that comes again, since its reply was late or lost, gets the same reply and changes nothing more.
/// </summary>
internal sealed class Dispatcher(World world) : IDisposable
{
    private const int MostNames = 1000;
    private const int LongestName = 64;

    /// <summary>The database's own code for it.</summary>
    private const int NoSpace = 13;

    /// <summary>
    /// Requests wait in a row. Each address elsewhere stands there once, and so does each player, by however many connections. So nobody who asks
    /// a lot holds up the others.
    /// </summary>
    private readonly SemaphoreSlim _gate = new(1);
    private readonly ConcurrentDictionary<object, SemaphoreSlim> _turns = [];
    private readonly Earshot _earshot = new();
    private readonly RequestTable _table = Requests.All();
    private readonly HashSet<string> _unknown = [];
    private bool _closed;

    /// <param name="payload">The request, and sometimes how far the tutorial has come.</param>
    /// <exception cref="MalformedMessageException">This is no header of the game.</exception>
    public async Task Answer(ClientConnection client, MessageHeaderRequest header, List<byte[]> payload)
    {
        if (header.Name.Length > LongestName || header.RequestToken.Length > LongestName)
            throw new MalformedMessageException("Request", "its name or token is too long");

        long? asker = WhoAsks(header.UserInfo);
        var (own, address) = (TurnOf(asker), TurnOf(client.From));
        await own.WaitAsync();
        await address.WaitAsync();
        await _gate.WaitAsync();
        long begun = Stopwatch.GetTimestamp();
        int reading = 0;
        try
        {
            ObjectDisposedException.ThrowIf(_closed, this);
            CheckSpace();
            var (reply, call) = world.Players.Together(() => Work(client, asker, header, payload));
            if (call == null)
            {
                client.Send(reply);
                return;
            }

            call.Send(() => client.Send(reply));
            reading = _earshot.Tell(client.From, call.Listeners.Where(listener => listener != client.Player));
        }
        catch (RefusedException refusal)
        {
            if (refusal.Code is ErrorCode.CLIENT_REQUEST_PARAM_ERROR or ErrorCode.ILLEGAL_REQUEST)
                world.Log.Write($"refused {header.Name}", $"{header.Name} was refused: {refusal.Message}");
            client.Send(Envelope.Reply(header, (int)refusal.Code));
        }
        catch (MalformedMessageException fault)
        {
            world.Log.Write($"senseless {header.Name}", $"{header.Name} makes no sense: {fault.Message}");
            client.Send(Envelope.Reply(header, (int)ErrorCode.CLIENT_REQUEST_PARAM_ERROR));
        }
        catch (Exception fault) when (fault is not ObjectDisposedException)
        {
            world.Log.Write($"{fault.GetType()} in {header.Name}", $"{header.Name} failed:", fault);
            client.Send(Envelope.Reply(header, (int)(fault is SqliteException { SqliteErrorCode: NoSpace } ? OwnError.DiskFull : ErrorCode.SERVER_ERROR)));
        }
        finally
        {
            _gate.Release();
            // An address pauses for as long as it was served, so that others have at least half of the time.
            if (client.From != null)
                await Task.Delay(Stopwatch.GetElapsedTime(begun));
            address.Release();
            // Only who has told others too much waits until they have read it. His neighbours go on.
            await Task.Delay(reading);
            own.Release();
        }
    }

    /// <summary>Does something again and again, and never before it has been done the last time.</summary>
    /// <param name="isNeeded">Asked before, so that no request waits for nothing. It is asked while one may be at work, so it mustn't walk through any list.</param>
    /// <returns>Ends it when disposed of.</returns>
    public IDisposable Every(TimeSpan pause, Func<bool> isNeeded, Action<Call> work)
    {
        var timer = new PeriodicTimer(pause);
        _ = Task.Run(async () =>
        {
            while (await timer.WaitForNextTickAsync())
            {
                if (isNeeded())
                    await Do(work);
            }
        });
        return timer;
    }

    /// <summary>Does something that nobody has asked for, between the requests.</summary>
    /// <param name="from">The address of somebody elsewhere who has caused it. What others hear of it counts among what they are told from there.</param>
    public async Task Do(Action<Call> work, IPAddress? from = null)
    {
        await _gate.WaitAsync();
        try
        {
            if (_closed)
                return;

            var call = new Call(world);
            world.Players.Together(() =>
            {
                work(call);
                call.Save();
                return true;
            });
            call.Send(static () => { });
            _earshot.Tell(from, call.Listeners);
        }
        catch (Exception fault)
        {
            world.Log.Write($"{fault.GetType()} by itself", "What goes on by itself failed:", fault);
        }
        finally
        {
            _gate.Release();
        }
    }

    /// <summary>Lets somebody look at what is kept, between the requests.</summary>
    public void Look(Action<World> look)
    {
        _gate.Wait();
        try
        {
            look(world);
        }
        finally
        {
            _gate.Release();
        }
    }

    /// <summary>Lets the request at hand come to its end; later ones get no answer.</summary>
    public void Dispose()
    {
        _gate.Wait();
        _closed = true;
        _gate.Release();
    }

    /// <summary>Rooms and matches are in no file. So they mustn't change when the rest can't be kept.</summary>
    private void CheckSpace()
    {
        if (world.Players.HasSpace)
            return;

        world.Log.Write("full disk", "The disk is full. Nobody can play until there is room again.");
        throw new RefusedException(OwnError.DiskFull);
    }

    private (byte[] Reply, Call? Call) Work(ClientConnection client, long? player, MessageHeaderRequest header, List<byte[]> payload)
    {
        var answer = AnswerOf(header.Name);
        var asker = player is { } id ? world.Players.Find(id) ?? throw new RefusedException(OwnError.UnreadableRecord) : null;
        // Before anything else, as a new connection may begin with a request that comes again.
        client.Player = asker?.Id ?? client.Player;
        if (asker != null && world.Players.ReplyTo(asker, header) is { } known)
            return (known, null);
        if (HasOtherContent(header))
            throw new RefusedException(ErrorCode.UPDATE_HOT_UPDATE_RESOURCE);

        var call = new Call(world) { From = client.From, Token = header.RequestToken };
        if (asker != null)
            call.LetIn(asker);
        if (payload.Count > 1 && call.IsLoggedIn)
            call.Player.Guide = Wire.Decode<MessageUserData>(payload[^1]).UserGuide.Within(LobbyRequests.LongestGuide);

        List<IMessage> messages = [answer(call, payload.FirstOrDefault() ?? [])];
        if (call.IsLoggedIn)
            RankingRequests.Rank(call);
        if (call is { IsLoggedIn: true, Player.HasNewMail: true })
            messages.Add(new PickUpMsg { SyncPoint = call.Player.News() });

        var reply = Envelope.Reply(header, 0, messages);
        call.Save();
        if (call.IsLoggedIn)
        {
            world.Players.Save(call.Player);
            client.Player = call.Player.Id;
        }

        if (asker != null)
        {
            // His day may have begun with a login as somebody else.
            if (asker != call.Player)
                world.Players.Save(asker);
            world.Players.Save(asker, header, reply);
        }

        return (reply, call);
    }

    /// <summary>
    /// A game that was begun with other tables than the server's would tell wrong prices. It fetches the server's and comes back, but
    /// not out of a battle, and nobody has to for the chat.
    /// </summary>
    private bool HasOtherContent(MessageHeaderRequest header) =>
        header.UserInfo is { HotUpdateVersion: not 0 and var state } && state != world.Rules.State
        && Rpcs.Named(header.Name) is { IsOfBattle: false, Connection: not Connection.Chat };

    private SemaphoreSlim TurnOf(object? who) => who == null ? new(1) : _turns.GetOrAdd(who, static _ => new(1));

    private long? WhoAsks(MessageHeaderInfo? user) => user != null && world.Logins.IsGood(user.UserId, user.UserToken) ? user.UserId : null;

    private Func<Call, byte[], IMessage> AnswerOf(string name)
    {
        if (_table[name] is { } answer)
            return answer;

        if (_unknown.Count < MostNames && _unknown.Add(name))
            world.Log.Write($"unknown {name}", $"The demo has no answer to {name}.");
        throw new RefusedException(OwnError.NotInTheDemo);
    }
}
