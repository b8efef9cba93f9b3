using System.Text.Json.Serialization;

namespace Server;

/// <summary>All that the server keeps of a guild. Like a player it is read anew for each request and kept when the request succeeds.</summary>
internal sealed class Guild
{
    private const int KeptLines = 50;

    [JsonIgnore]
    public int Id { get; set; }

    public string Name { get; set; } = "";
    public string Icon { get; set; } = "";
    public string Frame { get; set; } = "";
    public string Note { get; set; } = "";
    public GuildApplyType Entry { get; set; } = GuildApplyType.ALL_JOIN;
    public int FromLevel { get; set; }
    public long Founded { get; set; }
    public int Level { get; set; } = 1;
    public int Experience { get; set; }

    public List<Member> Members { get; set; } = [];
    public List<Member> Applicants { get; set; } = [];

    /// <summary>Newest first, like the other two lists of what was done.</summary>
    public List<GuildNews> News { get; set; } = [];
    public List<GuildGift> Donations { get; set; } = [];
    public List<GuildGift> Offerings { get; set; } = [];

    /// <summary>The line of buffs that grows now, how far it is, and the steps of it that are reached.</summary>
    public int BuffLine { get; set; } = 1;
    public int BuffExperience { get; set; }
    public int BuffStep { get; set; }

    /// <summary>
    /// How many steps of welfare a day had opened, and the diamonds that members had spent on it, before one of them left or the guild grew. What was
    /// earned for all stays.
    /// </summary>
    public DayBook Welfare { get; set; } = new();
    public DayBook Spent { get; set; } = new();

    public GuildBoss? Boss { get; set; }

    /// <summary>The one before, for those who still fight it when the next one comes.</summary>
    public GuildBoss? LastBoss { get; set; }
    public HashSet<int> BossesBeaten { get; set; } = [];

    public GuildWarRecord War { get; set; } = new();

    public List<RedPacket> Packets { get; set; } = [];
    public int LastPacket { get; set; }
    public long LastLetter { get; set; }

    /// <summary>Until when the members whom the server plays have done their part.</summary>
    public long Lived { get; set; }

    /// <summary>A player holds an office. Otherwise those whom the server plays do, and let everybody do as he likes.</summary>
    [JsonIgnore]
    public bool IsLedByPlayers => Members.Exists(static member => member is { Villager: null, Role: > GuildRole.Normal });

    [JsonIgnore]
    public bool ChoosesMembers => Entry == GuildApplyType.NOTIFY_JOIN && IsLedByPlayers;

    public Member? Member(long id) => Members.Find(member => member.Id == id);

    /// <summary>The member with this role, or a refusal.</summary>
    public Member Officer(long id, GuildRole role)
    {
        var member = Member(id) ?? throw new RefusedException(ErrorCode.GUILD_MEMBER_NOT_EXIST);
        return member.Role >= role ? member : throw new RefusedException(ErrorCode.GUILD_NOT_HAVE_RIGHT);
    }

    public void Tell(long time, GuildLogType what, string who = "", string whom = "", int number = 0) =>
        Keep(News, new GuildNews(time, what, who, whom, number));

    public void TellDonation(string who, int step) => Keep(Donations, new GuildGift(who, step));

    public void TellOffering(string who, int step) => Keep(Offerings, new GuildGift(who, step));

    private static void Keep<T>(List<T> lines, T line)
    {
        lines.Insert(0, line);
        if (lines.Count > KeptLines)
            lines.RemoveAt(KeptLines);
    }
}

internal sealed record GuildNews(long Time, GuildLogType What, string Who, string Whom, int Number);

internal sealed record GuildGift(string Who, int Step);
