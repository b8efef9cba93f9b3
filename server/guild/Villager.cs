namespace Server;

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
