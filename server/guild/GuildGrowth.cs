namespace Server;

/// <summary>How a guild grows by what its members give.</summary>
internal static class GuildGrowth
{
    private const int LastStep = 3;
    private const int WelfareSteps = 3;

    public static void Take(this Guild guild, Row donation, Member donor, string name, Rules rules)
    {
        donor.Today.Donations += donation.Number("ADD_ACTIVENESS");
        guild.TellDonation(name, donation.Number("STEP"));
        guild.Learn(donation.Number("ADD_GUILD_EXP"), rules);
    }

    public static void Learn(this Guild guild, int experience, Rules rules)
    {
        guild.Experience += experience;
        while (guild.Level < rules.Setting("guild_max_lv") && guild.Experience >= rules.GuildLevels[guild.Level].Number("EXP"))
        {
            guild.KeepWelfare(rules);
            guild.Experience -= rules.GuildLevels[guild.Level++].Number("EXP");
        }
    }

    /// <summary>How many steps of welfare the members' activity of a day has opened.</summary>
    public static int OpenWelfare(this Guild guild, long day, Rules rules)
    {
        int activity = guild.Members.Sum(member => member.ActivityOn(day));
        var level = rules.GuildLevels[guild.Level];
        int open = Enumerable.Range(1, WelfareSteps).Count(step => activity >= level.Number($"WEAFARE_{step}_NEED_ACTIVENESS"));
        return Math.Max(open, guild.Welfare.On(day));
    }

    /// <summary>Keeps the steps open, before a member leaves or the next level asks for more.</summary>
    public static void KeepWelfare(this Guild guild, Rules rules)
    {
        foreach (long day in guild.Members.SelectMany(static member => member.Past.Days.Keys.Append(member.Today.Day)).Distinct())
            guild.Welfare.Raise(day, guild.OpenWelfare(day, rules));
    }

    /// <summary>The next line begins when this one is full and the guild's level allows it.</summary>
    public static void Feed(this Guild guild, int worth, Rules rules)
    {
        guild.BuffExperience += worth;
        while (true)
        {
            var full = rules.GuildBuffLines[guild.BuffLine + 1].Number("EXP") - rules.GuildBuffLines[guild.BuffLine].Number("EXP");
            guild.BuffStep = Steps(rules, guild.BuffLine)
                .Where(row => guild.BuffExperience * 100L >= (long)full * row.Number("NEED_PERCENT")).Max(row => (int?)row.Number("STEP")) ?? 0;
            if (guild.BuffStep < LastStep || Steps(rules, guild.BuffLine + 1).FirstOrDefault() is not { } next || next.Number("OPEN_RANK") > guild.Level)
            {
                guild.BuffExperience = Math.Min(guild.BuffExperience, full);
                return;
            }

            guild.BuffExperience -= full;
            guild.BuffLine++;
        }
    }

    /// <summary>The reached step of each line adds to the strength of all heroes of a player who is far enough.</summary>
    public static Row[] GuildBuffs(this Call call, Player player) => call.Guilds.Of(player) is not { } guild ? [] :
        [.. call.Rules.GuildBuffs.Where(row => row.Number("NEED_PLAYER_LEVEL") <= player.Level
            && row.Number("STEP") == (row.Number("TYPE") < guild.BuffLine ? LastStep : row.Number("TYPE") == guild.BuffLine ? guild.BuffStep : 0))];

    private static IEnumerable<Row> Steps(Rules rules, int line) => rules.GuildBuffs.Where(row => row.Number("TYPE") == line);
}
