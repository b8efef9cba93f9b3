/*
 * Turns guilds and members into the messages that clients get, and works out their places. Both
 * the ranking list and the place in a guild's own record come from Ranked, which sorts by level
 * and then by experience, but each is cached under its own key, so the two can differ for a while.
 * Names and pictures of members come through FaceOf, which hides whether the server or a player is
 * behind a member.
 */
namespace Server;

/// <summary>Guilds and their members as clients see them.</summary>
internal static class GuildRecords
{
    public static GuildInfo Record(this Call call, Guild guild) => new()
    {
        Id = guild.Id,
        Name = guild.Name,
        Icon = guild.Icon,
        IconKuang = guild.Frame,
        Note = guild.Note,
        GuildApplyType = guild.Entry,
        RankLimit = guild.FromLevel,
        CurrentMemNo = guild.Members.Count,
        GuildLv = guild.Level,
        GuildExp = guild.Experience,
        GuildRanking = PlaceOf(call, guild),
        BuildGuildTime = guild.Founded,
        GuildBattleScore = guild.War.Points,
    };

    /// <summary>
    /// The score adds the EXP of the levels below the guild's own to its present experience. A
    /// guild of level 3 with 50 experience, where levels 1 and 2 have EXP 100 and 200, scores 350.
    /// </summary>
    public static RankingGuildInfoList Ranking(Call call, int most)
    {
        // The whole list is cached for each language, and the cut to the wanted length comes
        // later, so callers with different limits can share one entry.
        var guilds = call.World.Cache.Get((nameof(RankingGuildInfo), call.Player.Language), () => Ranked(call).Select((guild, place) => new RankingGuildInfo
        {
            GuildId = guild.Id,
            GuildLv = guild.Level,
            GuildName = guild.Name,
            Ranking = place + 1,
            GuildScore = guild.Experience + call.Rules.GuildLevels.Where(level => level.Id < guild.Level).Sum(static level => level.Number("EXP")),
            Icon = guild.Icon,
            IconKuang = guild.Frame,
        }).ToList());
        // The player's own guild is looked up in the full list, so it is found even when its place
        // lies beyond the limit. It is null for a player whose guild isn't in the cached list.
        return new() { RankingGuildInfos = { guilds.Take(most) }, MyRankingGuildInfo = guilds.Find(guild => guild.GuildId == call.Player.Guild) };
    }

    public static GuildMember Record(this Call call, Guild guild, Member member)
    {
        var face = call.FaceOf(member);
        // The place among yesterday's best three, from 0, or -1 for the others. With 40, 0 and 70
        // the third member gets 0, the first 1 and the second -1, since whoever did nothing is
        // left out even if a place is free. This sorts all members again for each record.
        var best = guild.Members.Where(other => other.Yesterday > 0).OrderByDescending(other => other.Yesterday).Take(3).ToList().IndexOf(member);
        var record = new GuildMember
        {
            UserId = member.Id,
            Name = face.Name,
            Rank = face.Level,
            Icon = face.Icon,
            IconKuang = face.Frame,
            LastLoginTime = call.World.Presence.IsHere(member.Id) ? 0 : (int)face.Seen,
            GuildRole = member.Role,
            EnlivensScore = member.Today.Sum,
            DonatedCount = member.TimesGiven,
            YesterdayEnliven = member.Yesterday,
            GetGuildPveScore = member.Today.Boss,
            GetGuildDonationScore = member.Today.Donations,
            GetGuildTaskScore = member.Today.Tasks,
            GetGuildBuffScore = member.Today.Offerings,
            JoinGuildTime = (int)member.Joined,
        };
        // Outside the best three the field keeps its default.
        if (best >= 0)
            record.YesterdayRanking = best + 1;
        return record;
    }

    /// <summary>A player who is gone for good has no face any more.</summary>
    public static Villager FaceOf(this Call call, Member member) =>
        member.Villager ?? (call.World.Players.Find(member.Id) is { } player
            ? new Villager { Name = player.Name, Level = player.Level, Icon = player.Icon, Frame = player.Frame, Seen = player.Seen }
            : new Villager());

    /// <summary>A new guild is the last one until all are read again, which takes too long to do it for each.</summary>
    private static int PlaceOf(Call call, Guild guild)
    {
        // Places count from 1. A guild that the cached table lacks comes right after the last:
        // with 12 places it gets 13, and so does any other new one until the table is built again.
        var places = call.World.Cache.Get(nameof(GuildRecords), () => Ranked(call).Index().ToDictionary(static ranked => ranked.Item.Id, static ranked => ranked.Index + 1));
        return places.GetValueOrDefault(guild.Id, places.Count + 1);
    }

    /// <summary>The guild that has grown furthest comes first.</summary>
    private static List<Guild> Ranked(Call call) => [.. call.Guilds.All().OrderByDescending(guild => (guild.Level, guild.Experience))];

    public static MyActive MyActivity(this Call call)
    {
        var me = call.Guilds.Me;
        return new()
        {
            MyTodayScore = me.Today.Sum,
            MyYestedayScore = me.Yesterday,
            GetGuildPveScore = me.Today.Boss,
            GetGuildDonationScore = me.Today.Donations,
            GetGuildTaskScore = me.Today.Tasks,
            GetGuildBuffScore = me.Today.Offerings,
        };
    }
}
