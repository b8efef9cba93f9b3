/*
 * Builds the report of a finished war and the ranking of guilds from live data. Last makes one
 * guild report for each side and a personal report for each fighter of the own side, while Ranking
 * orders the guilds and describes each through Record. Nothing is stored here, so results follow
 * the current state of the war and the guilds.
 */
namespace Server;

/// <summary>What is told of a war afterwards.</summary>
internal static class WarReports
{
    private const int Ranked = 20;

    /// <summary>Empty while the war goes on, and before there was one.</summary>
    public static GetGuildBattleReportResponse Last(Call call) => call.Wars.Mine is not { War: { IsOver: true } war } ? new() : new()
    {
        MyGuildReport = Report(call, war, War.Own),
        EmemyGuildReport = Report(call, war, War.Enemy),
        MyReport = { war.Fighters.Where(fighter => fighter.Side == War.Own).OrderByDescending(fighter => fighter.Score).Select((fighter, place) => Report(call, fighter, place)) },
    };

    public static GuildBattleScoreRankingResponse Ranking(Call call)
    {
        // Level only decides between guilds with equal points. The whole list is kept, since the
        // player's own place is looked up in it below.
        var guilds = call.Guilds.All().OrderByDescending(guild => guild.War.Points).ThenByDescending(guild => guild.Level).ToList();
        var ranking = new GuildBattleScoreRankingResponse { GuildRankingInfos = { guilds.Take(Ranked).Select((guild, place) => Record(call, guild, place + 1)) } };
        // The own guild is ranked in the full list, so a guild in place 35 still learns its place
        // although only the first 20 are listed.
        if (call.Guilds.MineOrNone is { } mine)
            ranking.MyInfo = Record(call, mine, guilds.IndexOf(mine) + 1);
        return ranking;
    }

    /// <summary>
    /// Power is summed from Whole, so losses in the war don't lower it, and as long, so that many
    /// armies can't overflow an int. A fort counts as occupied only with a garrison in it. When
    /// Winner is neither side, IsWin is false in both reports.
    /// </summary>
    private static GuildBattleReport Report(Call call, War war, int side)
    {
        var (guild, fighters) = (war.Sides[side], war.Fighters.Where(fighter => fighter.Side == side).ToList());
        return new()
        {
            ZoneId = guild.Zone,
            GuildId = guild.Guild,
            GuildLevel = guild.Level,
            GuildName = GuildLife.NameOf(call, guild.Name),
            GuildScore = guild.Score,
            Icon = guild.Icon,
            IconBorder = guild.Frame,
            GuildheroTotalFightNum = fighters.SelectMany(fighter => fighter.Armies).Sum(army => (long)army.Whole),
            OccupiedPointCount = war.Forts.Count(fort => fort.Side == side && fort.Garrison.Count > 0),
            KillCount = fighters.Sum(fighter => fighter.Wins),
            IsWin = war.Winner == side,
            WinPointNumber = fighters.Sum(fighter => fighter.FortsTaken),
            JoinWarNumber = fighters.Count,
        };
    }

    /// <summary>
    /// Takes the place counted from 0 and adds 1 itself, whereas Record expects it counted from 1.
    /// Each fight is a win or a loss: 5 wins and 3 losses give FightNum 8 and DeadCount 3.
    /// </summary>
    private static GuildBattlePersonalReport Report(Call call, Fighter fighter, int place) => new()
    {
        UserId = fighter.Id,
        UserLevel = fighter.Level,
        // The server also leads players' armies, when they have left the guild.
        UserName = fighter.IsVillager && fighter.Id <= call.People.Length ? call.People[fighter.Id - 1] : fighter.Name,
        Ranking = place + 1,
        Score = fighter.Score,
        Icon = fighter.Icon,
        IconBorder = fighter.Frame,
        KillCount = fighter.Wins,
        FightNum = fighter.Wins + fighter.Losses,
        OccupiedPoint = fighter.FortsTaken,
        DeadCount = fighter.Losses,
    };

    private static ScoreRankingInfo Record(Call call, Guild guild, int place) => new()
    {
        GuildId = guild.Id,
        GuildLevel = guild.Level,
        LeaderName = guild.Members.Find(member => member.Role == GuildRole.Leader) is { } leader ? call.FaceOf(leader).Name : "",
        Ranking = place,
        Score = guild.War.Points,
        Icon = guild.Icon,
        IconBorder = guild.Frame,
        GuildMemberCount = guild.Members.Count,
        GameCount = guild.War.Wars,
        ZoneId = ChatNames.Zone,
        GuildNotice = guild.Note,
        GuildName = guild.Name,
    };
}
