namespace Client.Net;

/// <summary>Each connection has one request on its way at a time; the others wait for its answer.</summary>
public sealed partial class NManagerNet
{
    private const string SyncPointPush = "#SocketSyncPointPush";
    private const int DiskFull = 9003;

    /// <summary>What players tell one another in rooms and matches. The game goes on meanwhile.</summary>
    private static readonly HashSet<string> Moves =
    [
        Rpcs.GamePush.Name, Rpcs.PlayerBattleMes.Name, Rpcs.SyncFairBattle.Name,
        Rpcs.FairBattleHeartBeat.Name, Rpcs.FairBattleLevelReady.Name, Rpcs.FairBattleLevelFattingFinished.Name,
    ];

    /// <summary>Puts a request on its way, also one that was sent before.</summary>
    public void RequestRpc(NetMessage message)
    {
        if (KeepsTouchesOff(message))
            NViewContainerBase.StartWait();
        Transmit(message);
    }

    private void Transmit(NetMessage message)
    {
        var line = Line(message.netType);
        line.Sending = true;
        line.Net.RequestRpc(message.name, (error, results) => OnReply(message, error, results), message.args, message.token);
    }

    private void Enqueue(NetMessage message)
    {
        var line = Line(message.netType);
        // Whoever waits comes before all that nobody waits for and that isn't on its way yet.
        int place = message.Look is null ? line.Messages.FindIndex(Math.Min(1, line.Messages.Count), static other => other.Look != null) : -1;
        line.Messages.Insert(place < 0 ? line.Messages.Count : place, message);
        if (line.Messages.Count == 1)
            RequestRpc(message);
        else if (KeepsTouchesOff(message))
            NViewContainerBase.StartWait();
    }

    private void OnReply(NetMessage message, int error, NRpcParams results)
    {
        var line = Line(message.netType);
        // Somebody may have cleared the list.
        if (line.Messages.FirstOrDefault() != message)
            return;

        if (error != 0)
            Log.Warning($"{message.name} NetCallback Error : {error}");
        if (error == (int)ErrorCode.NOT_GET_LOCK)
        {
            message.RenewToken();
            // The player waits already. To begin that anew each time would put off the sign for ever.
            Transmit(message);
            return;
        }

        if (error != 0)
        {
            Refuse(line, message, error, results);
            return;
        }

        if (line != Chat)
            NViewContainerBase.StopWait();
        During(message.Look, message.IsAwaited, () => Deliver(message, error, results));
        if (line.Messages.Remove(message))
            StartNext(line);
    }

    /// <summary>The player's requests behind a refused one were sent in the belief that it would succeed, so they go with it.</summary>
    private void Refuse(NetLine line, NetMessage message, int error, NRpcParams results)
    {
        bool isLook = message.Look != null;
        var dropped = Take(line, waiting => isLook ? waiting == message : waiting.Look is null);
        if (!isLook)
            Stay(line);
        StartNext(line);
        if (error == DiskFull && line == Lobby && !isLook && dropped.Exists(static one => one.Refused != null) && NContainerGame.Instance is { } battle)
        {
            // The server has kept nothing of them. As they stay the same, it also knows them if it has answered one before.
            battle.TellAgain(() =>
            {
                Open(line);
                dropped.ForEach(Enqueue);
            });
            return;
        }

        if (isLook)
            NNetErrorImpl.AskScripts(error, message.name, message.netType);
        else
            Deliver(message, error, results);
        TellRefused(dropped);
    }

    private static List<NetMessage> Take(NetLine line, Predicate<NetMessage> which)
    {
        var taken = line.Messages.FindAll(which);
        line.Messages.RemoveAll(which);
        return taken;
    }

    private void TellRefused(IEnumerable<NetMessage> dropped)
    {
        foreach (var request in dropped.Reverse())
        {
            if (request.Refused is { } refused)
                During(request.Look, request.IsAwaited, () => Guard("ResponseRefused", refused));
        }
    }

    private void Deliver(NetMessage message, int error, NRpcParams results) => Guard("ResponseCallback", () =>
    {
        if (HandleError.HandleNetError(error, message.name, message.netType, results))
            return;

        Guard("ResponseCallback", () =>
        {
            if (NNetMock.Instance is { } mock && mock.IsMockPart(message.name))
                mock.MockPart(message.name, new(message.args), results, message.callback);
            else
                message.callback?.Invoke(error, results);
        });
        if (results.Count <= 1)
            return;

        results.RemoveAt(0);
        Lobby.Pushes.PushNetEvent(SyncPointPush, results);
    });

    private void StartNext(NetLine line)
    {
        (line.Sending, line.Repeats) = (false, 0);
        // What was asked of a room that has been left would be refused by the next one, and take along whatever is asked there.
        if (line.Messages.Count > 0 && (line != Game || line.Net.IsConnect()))
            RequestRpc(line.Messages[0]);
        ShowWait();
    }

    /// <summary>The panels can be used again if the player was leaving for a battle, which won't come now. The chat has no part in that.</summary>
    private void Stay(NetLine line)
    {
        if (line != Chat)
            NViewContainerBase.Instance?.Stay();
    }

    private static bool KeepsTouchesOff(NetMessage message) =>
        message.Look is null && (message.IsAwaited || message.netType != ENetType.Chat && !Moves.Contains(message.name));

    /// <summary>All requests share one indicator, which stays until the last answer that the player has to wait for.</summary>
    private void ShowWait()
    {
        if (Awaits(KeepsTouchesOff))
            NViewContainerBase.StartWait();
        else
            NViewContainerBase.StopWait();
    }

    /// <summary>Whether such a request will still be answered. What is left on a closed connection to a room or the chat never is.</summary>
    private bool Awaits(Predicate<NetMessage> which) =>
        Array.Exists(_lines, line => (line == Lobby || line.Net.IsBeginConnect || line.Net.IsConnect()) && line.Messages.Exists(which));
}
