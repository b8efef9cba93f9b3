using System.Text.Json;

namespace Server;

/// <summary>The wars that a request needs. What has changed is kept when the request succeeds.</summary>
internal sealed class WarBook(Call call)
{
    private readonly Dictionary<int, WarCourse> _read = [];

    /// <summary>How much of each war's news its players have been told.</summary>
    private readonly Dictionary<int, int> _told = [];

    /// <summary>The last war of the asking player's guild, which may be over, or null.</summary>
    public WarCourse? Mine => call.Player.Guild == 0 ? null : Of(call.Player.Guild);

    public WarCourse? Of(int guild)
    {
        if (_read.TryGetValue(guild, out var known))
            return known;
        if (call.World.Players.WarText(guild) is not { } text || call.World.Players.Open($"the war of guild {guild}", () => JsonSerializer.Deserialize<War>(text)) is not { } war)
            return null;

        var course = Course(war);
        // The clock was ahead when it was fought, and may have been so by years. Nobody waits for longer than a war takes.
        if (course.Seconds - call.Now > course.Rules.Gathering + course.Rules.Length)
            return null;

        return _read[guild] = course;
    }

    /// <summary>Lets a guild's war go on until now. Once it is over, all who have fought are paid.</summary>
    public void CatchUp(int guild)
    {
        if (Of(guild) is not { War: { IsOver: false } war } course)
            return;

        course.DecideUntil(call.Time.ToUnixTimeMilliseconds());
        if (war.IsOver)
            WarSpoils.Share(call, course);

        // Clients must know what has happened so far before they hear what their order has done.
        foreach (var news in war.News)
            call.TellFirst(Pushes.GuildBattleNewEventPushResponse, new() { OneEventMsg = news }, Players(war));
        _told[guild] = war.News.Count;
    }

    public void Begin(War war)
    {
        int guild = war.Sides[War.Own].Guild;
        call.World.Players.ForgetNewsOf(guild);
        _read[guild] = Course(war);
    }

    /// <summary>The next guild may get the number of one that is gone, and mustn't get its war.</summary>
    public void Forget(int guild) => _read.Remove(guild);

    /// <summary>What has happened after an event.</summary>
    public IEnumerable<GuildBattleOneEventMsg> Since(War war, int last) =>
        [.. call.World.Players.NewsOf(war.Sides[War.Own].Guild, last), .. war.News.Where(news => news.EventId > last)];

    public void Save()
    {
        foreach (var (guild, course) in _read)
        {
            var war = course.War;
            call.World.Players.Save(guild, JsonSerializer.Serialize(war), war.IsOver, war.News);
            foreach (var news in war.News.Skip(_told.GetValueOrDefault(guild)))
                call.Tell(Pushes.GuildBattleNewEventPushResponse, new() { OneEventMsg = news }, [.. Players(war).Where(player => player != call.Player.Id)]);
            if (!war.IsOver)
                call.World.AtWar.Add(guild);
        }
    }

    private static long[] Players(War war) => [.. war.Fighters.Where(fighter => !fighter.IsVillager).Select(fighter => fighter.Id)];

    private WarCourse Course(War war) => new(war, call.Rules.WarMap(war.Map), call.Rules.War(war.Map), call.World.Dice);
}
