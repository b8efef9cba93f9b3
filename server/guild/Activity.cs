namespace Server;

/// <summary>What a member has done for the guild on a day.</summary>
internal sealed record Activity(long Day)
{
    public int Boss { get; set; }
    public int Donations { get; set; }
    public int Tasks { get; set; }
    public int Offerings { get; set; }

    public int Sum => Boss + Donations + Tasks + Offerings;
}
