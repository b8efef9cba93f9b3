namespace Server;

/// <summary>Plays the members of guilds who aren't players, so that nobody is alone in one. They do their part hour by hour.</summary>
internal static class GuildLife
{
    private const int HourSeconds = 3600;
    private const int MostHours = 48;
    private const int HoursBeforePlayers = 36;
    private const int Newcomers = 3;
    private const int LowestLevel = 6;

    /// <summary>Lets all guilds live on until the present hour, for whoever looks at them beside each other. The first in the hour does it for all.</summary>
    public static void CatchUpAll(Call call)
    {
        if (!call.World.Players.HasGuilds)
            Begin(call);
        var present = (call.Now / HourSeconds, call.Today);
        if (call.World.GuildsLived == present)
            return;

        call.Guilds.All().ForEach(guild => CatchUp(call, guild));
        // What a refused request has let them live through isn't kept.
        call.Afterwards(() => call.World.GuildsLived = present);
    }

    /// <summary>Lets a guild live on until the present hour, as that of a player does with the first request in it.</summary>
    public static void CatchUp(Call call, Guild guild)
    {
        GuildBosses.EndDay(call, guild);
        guild.Lived = Math.Clamp(guild.Lived, call.Now - MostHours * HourSeconds, call.Now) / HourSeconds * HourSeconds;
        GuildBosses.ChooseForVillagers(call, guild);
        while (guild.Lived + HourSeconds <= call.Now)
        {
            guild.Lived += HourSeconds;
            foreach (var member in guild.Members.Where(member => member.Villager != null && call.World.Dice.NextDouble() < call.Economy.Guilds.Diligence))
            {
                member.Wake(call.DayOf(guild.Lived));
                member.Villager!.Seen = guild.Lived;
                Act(call, guild, member, member.Villager);
            }

            if (guild.Members.Count < call.Economy.Guilds.SmallGuild && call.World.Dice.Next(4) == 0)
                Visit(call, guild, guild.Lived);
        }

        foreach (var member in guild.Members)
            member.Wake(call.Today);
    }

    /// <summary>Founds the guilds that the server leads.</summary>
    private static void Begin(Call call)
    {
        string[] people = call.People;
        var next = 0;
        foreach (var seed in call.Economy.Guilds.Founded)
        {
            var guild = new Guild
            {
                Name = call.InOwnLanguage(seed.Name),
                Icon = seed.Icon,
                Frame = seed.Frame,
                Note = call.InOwnLanguage(seed.Note),
                Entry = seed.Entry,
                FromLevel = seed.FromLevel,
                Level = seed.Level,
                BuffLine = seed.BuffLine,
                Founded = call.Now,
                Lived = call.Now - HoursBeforePlayers * HourSeconds,
            };
            foreach (var _ in Enumerable.Range(0, seed.Members))
                guild.Members.Add(Somebody(call, next++ % people.Length));
            guild.Members[0].Role = GuildRole.Leader;
            foreach (var elder in guild.Members.Skip(1).Take(2))
                elder.Role = GuildRole.Elder;
            call.Guilds.Add(guild);
            CatchUp(call, guild);
            GuildPacketRequests.Put(guild, call.Rules.RedPackets.First(), guild.Members[0].Id, people[guild.Members[0].Id - 1], call.Now);
        }
    }

    /// <summary>A new guild is found by a few people at once.</summary>
    public static void Welcome(Call call, Guild guild)
    {
        for (var i = 0; i < Newcomers; i++)
            Visit(call, guild, call.Now);
    }

    /// <summary>Guilds that were there from the start speak to everybody in their own language, unless their leader has written something else.</summary>
    public static void Translate(Call call, Guild guild)
    {
        if (!call.IsLoggedIn)
            return;

        guild.Name = NameOf(call, guild.Name);
        foreach (var seed in call.Economy.Guilds.Founded)
        {
            if (seed.Note.ContainsValue(guild.Note))
                guild.Note = call.InOwnLanguage(seed.Note);
        }

        foreach (var member in guild.Members.Concat(guild.Applicants))
            member.Villager?.Name = call.People[member.Id - 1];
    }

    /// <summary>What the player calls a guild, whose name was kept in anybody's language.</summary>
    public static string NameOf(Call call, string guild) =>
        Array.Find(call.Economy.Guilds.Founded, seed => seed.Name.ContainsValue(guild)) is { } founded ? call.InOwnLanguage(founded.Name) : guild;

    /// <summary>Those whom the server plays and who neither are in the guild nor ask to be.</summary>
    public static int[] Strangers(Call call, Guild guild) =>
        [.. Enumerable.Range(1, call.People.Length).Where(one => guild.Member(one) == null && !guild.Applicants.Exists(other => other.Id == one))];

    /// <summary>The hero in somebody's portrait.</summary>
    public static int Portrait(Call call, long id) => call.Rules.HeroKinds[(id - 1) % call.Rules.HeroKinds.Length];

    private static void Act(Call call, Guild guild, Member member, Villager villager)
    {
        var dice = call.World.Dice;
        if (guild.Packets.Find(packet => packet.Taken.Count < packet.Shares - 1 && !packet.Taken.Exists(share => share.Member == member.Id)) is { } packet)
            GuildPacketRequests.Take(packet, member, villager.Name, villager.Level, dice);

        GuildBosses.VillagerHits(call, guild, member);
        if (dice.Next(3) == 0)
            member.Today.Tasks += call.Economy.Guilds.Errands.Activity;
        switch (dice.Next(10))
        {
            case 0:
                var kind = call.Rules.RedPackets.First();
                villager.DiamondsSpent.Add(member.Today.Day, kind.Number("BUY_RMB"));
                GuildPacketRequests.Put(guild, kind, member.Id, villager.Name, guild.Lived);
                GuildTalk.TellOfPacket(call, guild, member, guild.Lived);
                break;
            case < 5:
                var gift = call.Rules.GuildOfferings.First();
                guild.Feed(call.Economy.Guilds.Offering, call.Rules);
                guild.TellOffering(villager.Name, gift.Number("STEP"));
                member.Today.Offerings += gift.Number("ADD_ACTIVENESS");
                break;
            default:
                var ways = call.Rules.GuildDonations.ToArray();
                var way = ways[dice.Next(4) == 0 ? 1 : 0];
                if (way.Number("CONSUME_TYPE") == (int)CommonAwardType.RMB)
                    villager.DiamondsSpent.Add(member.Today.Day, way.Number("CONSUME_COUNT"));
                guild.Take(way, member, villager.Name, call.Rules);
                break;
        }
    }

    private static void Visit(Call call, Guild guild, long now)
    {
        int[] free = Strangers(call, guild);
        if (free.Length == 0 || guild.Entry == GuildApplyType.FORBIDDEN_JOIN)
            return;

        var visitor = Somebody(call, call.World.Dice.GetItems(free, 1)[0] - 1);
        if (guild.ChoosesMembers)
            guild.Applicants.Add(visitor);
        else
            GuildRequests.Admit(call, guild, visitor, now);
    }

    /// <summary>Everybody is always the same, wherever one meets them. Some lend a hero.</summary>
    private static Member Somebody(Call call, int number)
    {
        var highest = call.Rules.PlayerLevels.Last().Id;
        var level = LowestLevel + number * 7 % (highest - LowestLevel + 1);
        int face = Portrait(call, number + 1);
        var member = new Member
        {
            Id = number + 1,
            Joined = call.Now,
            Villager = new Villager { Name = call.People[number], Level = level, Icon = $"{face}", Frame = call.Economy.Start.Frame, Seen = call.Now },
        };
        if (number % 3 == 0)
            member.Helpers.Add(new Helper { Hero = 1, Since = call.Now, Own = new Hero { Id = 1, Kind = face, Level = level, Quality = level > 15 ? 30 : 20, Star = 2 } });
        return member;
    }
}
