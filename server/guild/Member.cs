namespace Server;

/// <summary>Somebody in a guild, or who wants to be.</summary>
internal sealed class Member
{
    public long Id { get; set; }
    public GuildRole Role { get; set; }
    public long Joined { get; set; }

    /// <summary>Whom the server plays; null for a player.</summary>
    public Villager? Villager { get; set; }

    public Activity Today { get; set; } = new(0);
    public int Yesterday { get; set; }

    /// <summary>What others have given and the member hasn't taken yet.</summary>
    public int GoldWaiting { get; set; }
    public int TimesGiven { get; set; }

    /// <summary>All that red packets of this guild have brought.</summary>
    public int PacketDiamonds { get; set; }
    public List<Helper> Helpers { get; set; } = [];

    /// <summary>Lets a new day begin if it has come.</summary>
    public void Wake(long day)
    {
        if (Today.Day == day)
            return;

        Yesterday = Today.Day == day - 1 ? Today.Sum : 0;
        Today = new Activity(day);
        TimesGiven = 0;
    }
}

/// <summary>What a member has done for the guild on a day.</summary>
internal sealed record Activity(long Day)
{
    public int Boss { get; set; }
    public int Donations { get; set; }
    public int Tasks { get; set; }
    public int Offerings { get; set; }

    public int Sum => Boss + Donations + Tasks + Offerings;
}

/// <summary>A member of a guild whom the server plays.</summary>
internal sealed class Villager
{
    public string Name { get; set; } = "";
    public int Level { get; set; }
    public string Icon { get; set; } = "";
    public string Frame { get; set; } = "";
    public long Seen { get; set; }
    public DayBook DiamondsSpent { get; set; } = new();
}

/// <summary>A hero whom a member lends to the others.</summary>
internal sealed class Helper
{
    public int Hero { get; set; }
    public long Since { get; set; }
    public int Earned { get; set; }

    /// <summary>The hero of somebody whom the server plays.</summary>
    public Hero? Own { get; set; }
}
