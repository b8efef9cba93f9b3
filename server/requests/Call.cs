using System.Net;
using Google.Protobuf;

namespace Server;

/// <summary>A request at work: whose it is, when, and by which rules.</summary>
internal sealed class Call
{
    /// <summary>How far the game's clock may be behind this one. For so much longer it offers what ends at an hour of the day.</summary>
    public static readonly TimeSpan Lag = TimeSpan.FromSeconds(2);

    private const int HeartSeconds = 360, SkillPointSeconds = 300, HourSeconds = 3600, DaySeconds = 86400;

    /// <summary>Who was away for so many days is welcomed back.</summary>
    private const int LongAbsence = 7;

    private readonly List<Action> _before = [], _after = [];
    private Player? _player;

    public Call(World world)
    {
        World = world;
        Time = world.Clock.GetUtcNow();
    }

    public World World { get; }
    public Rules Rules => World.Rules;
    public Economy Economy => World.Rules.Economy;

    /// <summary>The address of a client elsewhere; null for one on this machine.</summary>
    public IPAddress? From { get; init; }

    /// <summary>By it a request is known that comes again.</summary>
    public string Token { get; init; } = "";

    public DateTimeOffset Time { get; }
    public long Now => Time.ToUnixTimeSeconds();

    /// <summary>Seconds since some moment. They go on evenly when somebody sets the clock, so whoever waits for others waits by them.</summary>
    public long Uptime => (long)World.Clock.GetElapsedTime(0).TotalSeconds;

    /// <summary>Who hears of what the player does, each as often as that. What has happened by itself, as in a war, is not his doing.</summary>
    public List<long> Listeners { get; } = [];

    public int ZoneSeconds => ZoneSecondsAt(Time);
    public DateTimeOffset LocalTime => Time.ToOffset(TimeSpan.FromSeconds(ZoneSeconds));

    /// <summary>A day that has begun for the player goes on when the clock is put back over midnight. Otherwise all that it pays could be had again.</summary>
    public long Today => DayOf(Now) is var day && _player?.Today.Day == day + 1 ? day + 1 : day;

    /// <summary>Weeks begin on Monday.</summary>
    public long Week => WeekOf(Today);

    public long Midnight => StartOf(Today + 1);

    public GuildBook Guilds => field ??= new(this);
    public WarBook Wars => field ??= new(this);
    public bool IsLoggedIn => _player != null;

    /// <summary>Those whom the server plays, by the names that the player reads.</summary>
    public string[] People => InOwnLanguage(Economy.People);

    /// <summary>Who asks; refused if nobody has signed in.</summary>
    public Player Player => _player ?? throw new RefusedException(ErrorCode.DEVICE_TOKEN_NOT_CORRECT);

    public int MostHearts => Rules.PlayerLevels[Player.Level].Number("HEART_MAX");
    public int MostSkillPoints => this.May(Privilege.MostSkillPoints);
    public long HeartsFull => Player.Hearts.Full(MostHearts, HeartSeconds);
    public long SkillPointsFull => Player.SkillPoints.Full(MostSkillPoints, SkillPointSeconds);

    public static long WeekOf(long day) => (day + 3) / 7;

    /// <summary>What is written in the language of whoever is there, or else in English.</summary>
    public T InOwnLanguage<T>(Dictionary<SystemLanguage, T> words) =>
        _player != null && words.TryGetValue(_player.Language, out var own) ? own : words[SystemLanguage.English];

    /// <summary>Summer time may have begun or ended by then. Where it begins at midnight, the day does so at one.</summary>
    public long StartOf(long day)
    {
        long midnight = day * DaySeconds;
        long start = midnight - ZoneSecondsAt(midnight - ZoneSeconds);
        return DayOf(start) < day ? midnight - ZoneSecondsAt(start) : start;
    }

    public long DayOf(long time) => (time + ZoneSecondsAt(time)) / DaySeconds;

    /// <summary>
    /// The request is this player's. All that is his has gone on since the last one: his guild and its war, the day, and points that grow again.
    /// </summary>
    public void LetIn(Player player)
    {
        _player = player;
        bool comesBack = player.Seen > 0 && Today - DayOf(player.Seen) >= LongAbsence;
        // Nothing in a guild happens more often, and it takes longer to read than most answers to find.
        bool isNewHour = player.Seen / HourSeconds != Now / HourSeconds || player.Today.Day != Today;
        (player.Seen, player.Address) = (Now, From?.ToString());
        if (isNewHour && Guilds.MineOrNone is { } guild)
            GuildLife.CatchUp(this, guild);
        if (World.AtWar.Contains(player.Guild))
            Wars.CatchUp(player.Guild);
        if (player.Today.Day != Today)
            NewDay.Begin(this);
        if (comesBack)
            player.Comeback = new() { Kind = GoalWeekKind.Comeback, Begun = Today };
        this.BeginEvents();

        player.Hearts.Refill(Now, MostHearts, HeartSeconds);
        player.SkillPoints.Refill(Now, MostSkillPoints, SkillPointSeconds);
    }

    /// <summary>Tells players something, once the request has succeeded and been answered.</summary>
    public void Tell<T>(Push<T> push, T message, params long[] players) where T : IMessage<T>, new()
    {
        Listeners.AddRange(players);
        _after.Add(() => World.Presence.Tell(push, message, players));
    }

    /// <summary>The same to everybody who is there.</summary>
    public void TellAll<T>(Push<T> push, T message) where T : IMessage<T>, new() => _after.Add(() => World.Presence.Tell(push, message));

    /// <summary>Does something once the request has succeeded and been answered.</summary>
    public void Afterwards(Action what) => _after.Add(what);

    /// <summary>Tells players something that they must know before they hear the answer to this request.</summary>
    public void TellFirst<T>(Push<T> push, T message, IReadOnlyCollection<long> players) where T : IMessage<T>, new() =>
        _before.Add(() => World.Presence.Tell(push, message, players));

    /// <summary>Keeps what guilds and their wars have become.</summary>
    public void Save()
    {
        Wars.Save();
        Guilds.Save();
    }

    /// <summary>Sends what players are told, and the answer at its place among it.</summary>
    public void Send(Action answer)
    {
        _before.ForEach(static news => news());
        answer();
        _after.ForEach(static news => news());
    }

    private int ZoneSecondsAt(long time) => ZoneSecondsAt(DateTimeOffset.FromUnixTimeSeconds(time));

    private int ZoneSecondsAt(DateTimeOffset time) => (int)World.Clock.LocalTimeZone.GetUtcOffset(time).TotalSeconds;
}
