namespace Client.Net;

public sealed partial class NManagerNet
{
    /// <summary>The client's own news that the game or the chat connection is lost.</summary>
    public const string ClosePush = "#SocketCloseLocalPush";

    /// <summary>The same of a chat that couldn't even be reached.</summary>
    public const string ConnectFailedPush = "#SocketConnectFailedLocalPush";

    /// <summary>What the player can tell of a message that made no sense.</summary>
    internal const int BrokenMessage = -401;

    private const float PauseBeforeRetry = 1;
    private const int FailuresUntilTip = 8;
    private const int StillWaitingTip = 2115;

    private DelegateGameExceptionCallback? gameExceptionCallback;
    private float _untilRetry;

    private static bool InFairBattle => NGlobal.MBattleField is { BattleFieldState: NFairPVPState };

    /// <summary>Lets a battle deal with all failures of the game connection itself.</summary>
    public void AddGameExceptionCallback(DelegateGameExceptionCallback callback) => gameExceptionCallback = callback;

    public void RemoveGameExceptionCallback() => gameExceptionCallback = null;

    /// <summary>Now and then the player hears of a server that can't be reached, as of one that is silent.</summary>
    /// <param name="failures">How often it was tried in vain.</param>
    internal static void TellOfFailures(int failures)
    {
        if (failures % FailuresUntilTip == 0)
            Views.Tip(StillWaitingTip);
    }

    private void OnFailure(NetLine line, DisType failure)
    {
        Action<DisType> handle = line == Lobby ? NetLobbyException : line == Game ? NetGameException : NetChatException;
        handle(failure);
    }

    /// <summary>The lobby tries on until it gets an answer.</summary>
    private void NetLobbyException(DisType failure)
    {
        if (failure == DisType.SendRequestFailed)
            Resend(Lobby);
        else if (failure == DisType.ReceivedError)
            LeadToLogin(Lobby);
        else
            ReachLobbyAgain();
    }

    private void NetGameException(DisType failure)
    {
        if (gameExceptionCallback is { } callback)
            Guard("GameException", () => callback(failure.ToString()));
        else if (failure == DisType.SendRequestFailed)
            Resend(Game);
        else if (failure == DisType.ReceivedError)
            LeadToLogin(Game);
        else
            TellLost(Game, failure);
    }

    private void NetChatException(DisType failure)
    {
        if (failure == DisType.SendRequestFailed)
            Resend(Chat);
        else
            TellLost(Chat, failure);
    }

    private void LeadToLogin(NetLine line)
    {
        var lost = Forget(line);
        Views.Ask(
            NManagerLanguage.TextByKeyAndValue("error_code_unkown", BrokenMessage), EMessageType.EMT_ONEBTN, NGlobal.MScene.OpenLoginScene);
        TellRefused(lost);
    }

    private void ReachLobbyAgain()
    {
        Lobby.Sending = false;
        if (Lobby.Messages.FirstOrDefault() is not { } waiting)
            return;

        TellOfFailures(++waiting.Failures);
        // A server that is away isn't asked in each frame.
        if (waiting.Failures == 1)
            Resend(Lobby);
        else
            _untilRetry = PauseBeforeRetry;
    }

    /// <summary>Who uses the connection to a room or the chat is told that it is lost, and decides.</summary>
    private void TellLost(NetLine line, DisType failure)
    {
        var lost = Forget(line);
        bool neverOpened = failure is DisType.ConnectFailed or DisType.OnConnectFailed;
        Guard("LocalPush", () => line.Pushes.PushNetEvent(neverOpened && line == Chat ? ConnectFailedPush : ClosePush, null));
        TellRefused(lost);
        if (neverOpened)
            TellUnreachable(line, lost);
    }

    /// <summary>
    /// A firewall may let players into the lobby, but not to one another. Whoever has asked or said something is told so once, not with each new try.
    /// Rooms and guild wars tell by themselves that they have lost their connection.
    /// </summary>
    private void TellUnreachable(NetLine line, List<NetMessage> lost)
    {
        bool isNews = lost.Exists(KeepsTouchesOff) || line.Kept.Exists(static said => said.Failures == 0);
        line.Kept.ForEach(static said => said.Failures++);
        if (isNews && !(line == Game && IsHandleGameSocketClose()))
            Views.Tip("online_error_myiperror");
    }

    private void CountTime(NetLine line)
    {
        if (line == Lobby && _untilRetry > 0 && (_untilRetry -= Time.UnscaledDelta) <= 0)
            Resend(line);

        bool connects = line != Lobby && line.Net.IsBeginConnect;
        bool counts = line.Sending && (line == Lobby || connects || line.Net.IsConnect() || line == Game && InFairBattle);
        if (!counts || !line.TimeIsOver())
            return;

        // Where a firewall drops what comes to a port, the system would try on for minutes.
        if (connects)
        {
            OnFailure(line, DisType.OnConnectFailed);
            return;
        }

        // A connection can die without a word, so it ends when a repeated request isn't answered either. That to a room is repeated twice: a battle ends with
        // it, and a line that was cut for ten seconds may be silent for twenty.
        bool isDead = line.Repeats >= (line == Game ? 2 : 1);
        line.Repeats = line.Messages.Count > 0 ? line.Repeats + 1 : 0;
        if (line == Lobby)
        {
            Views.Tip(StillWaitingTip);
            if (isDead)
                line.Net.OnDisconnected("<Net> the lobby is silent");
        }

        OnFailure(line, line != Lobby && isDead ? DisType.Disconnect : DisType.SendRequestFailed);
    }

    private void Resend(NetLine line)
    {
        // While it connects, the request still waits there to be sent.
        if (line.Messages.Count == 0 || line.Net.IsBeginConnect)
            return;

        if (line == Lobby && !line.Net.IsConnect())
            Open(line);
        else
            RequestRpc(line.Messages[0]);
    }

    /// <summary>Sends what the player has said while the chat was lost. By their tokens the server knows which lines it has heard already.</summary>
    public void SendKept()
    {
        foreach (var message in Chat.Kept)
            Enqueue(message);
        Chat.Kept.Clear();
    }

    private static bool Outlasts(NetMessage message) => message.name == Rpcs.SendMsg.Name;

    /// <summary>Gives back the requests that won't be answered any more.</summary>
    private static List<NetMessage> Lose(NetLine line)
    {
        var lost = Take(line, static message => !Outlasts(message));
        line.Kept.AddRange(Take(line, static _ => true));
        return lost;
    }

    /// <summary>Gives back what was asked on a connection that is gone. What waits for the next one stays.</summary>
    private static List<NetMessage> LoseUnanswered(NetLine line) =>
        line.Messages.FirstOrDefault() is { } first && !line.Net.Awaits(first.token) ? Lose(line) : [];

    /// <summary>Closes a connection, and gives back the requests that waited there in vain.</summary>
    private List<NetMessage> Forget(NetLine line)
    {
        var waiting = Lose(line);
        Stay(line);
        StartNext(line);
        line.Net.OnDisconnected($"NManagerNet Close ENetType = {line.Type}");
        return waiting;
    }
}
