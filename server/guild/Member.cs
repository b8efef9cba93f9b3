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

    /// <summary>What the member has done for the guild on a day; only the last two are known.</summary>
    public int ActivityOn(long day) => day == Today.Day ? Today.Sum : day == Today.Day - 1 ? Yesterday : 0;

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
