namespace Server;

/// <summary>Who waits for a fair match, and the matches that run. They are forgotten when the server stops.</summary>
internal sealed class FairMatches
{
    private readonly List<FairMatch> _matches = [];
    private long _next = 1;

    /// <summary>Those who wait for an opponent, the longest first. They are more than one only while some mustn't meet.</summary>
    public List<(PlayerMes Team, FairBattleUserInfo Player)> Waiting { get; } = [];

    /// <summary>Until when addresses elsewhere wait for their next match, since one has waited there in vain for its beginning.</summary>
    public Dictionary<string, long> Barred { get; } = [];

    /// <summary>Until when two households don't meet again, since their games said different things of a match.</summary>
    public Dictionary<string, long> Apart { get; } = [];

    /// <summary>The matches that a household may give up at their beginning within a few minutes. Anybody can change his mind.</summary>
    public Quota<string> GivenUp { get; } = new(2, Umpire.BarredSeconds);

    public bool IsIdle => Waiting.Count == 0 && _matches.Count == 0;

    public IEnumerable<FairMatch> All => _matches.ToArray();

    public FairMatch? Of(long player) => _matches.Find(match => match.Players.Contains(player));

    public FairMatch Mine(long player) => Of(player) ?? throw new RefusedException(ErrorCode.ROOM_NOT_EXIST);

    public FairMatch Begin(FairBattleLevelStartPush start, long first, long second, long now, int seconds)
    {
        start.RoomId = _next;
        var match = new FairMatch(_next++, start, first, second) { Ends = now + seconds, Waits = now };
        _matches.Add(match);
        Array.ForEach(match.Players, StopWaiting);
        return match;
    }

    public void StopWaiting(long player) => Waiting.RemoveAll(one => one.Team.UserId == player);

    public void End(FairMatch match) => _matches.Remove(match);
}
