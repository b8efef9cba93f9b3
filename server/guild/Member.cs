using System.Text.Json.Serialization;

namespace Server;

/// <summary>Somebody in a guild, or who wants to be.</summary>
internal sealed class Member
{
    public long Id { get; set; }
    public GuildRole Role { get; set; }
    public long Joined { get; set; }

    /// <summary>The last red packet from before.</summary>
    public int PacketBefore { get; set; }

    /// <summary>Whom the server plays; null for a player.</summary>
    public Villager? Villager { get; set; }

    public Activity Today { get; set; } = new(0);

    /// <summary>What the member has done for the guild on earlier days.</summary>
    public DayBook Past { get; set; } = new();

    /// <summary>What others have given and the member hasn't taken yet.</summary>
    public int GoldWaiting { get; set; }
    public int TimesGiven { get; set; }

    /// <summary>All that red packets of this guild have brought.</summary>
    public int PacketDiamonds { get; set; }
    public List<Helper> Helpers { get; set; } = [];

    [JsonIgnore]
    public int Yesterday => ActivityOn(Today.Day - 1);

    /// <summary>All that the member has done for the guild on a day, for as long as it is known.</summary>
    public int ActivityOn(long day) => Past.On(day) + (day == Today.Day ? Today.Sum : 0);

    /// <summary>Lets a new day begin if it has come.</summary>
    public void Wake(long day)
    {
        if (Today.Day == day)
            return;

        if (Today.Sum > 0)
            Past.Add(Today.Day, Today.Sum);
        Today = new Activity(day);
        TimesGiven = 0;
    }
}
