namespace Server;

/// <summary>A guild in a war.</summary>
internal sealed class WarSide
{
    public int Guild { get; set; }
    public int Zone { get; set; }
    public string Name { get; set; } = "";
    public string Icon { get; set; } = "";
    public string Frame { get; set; } = "";
    public int Level { get; set; }

    /// <summary>What the guild has reached in earlier wars.</summary>
    public int Grade { get; set; }
    public int Score { get; set; }

    /// <summary>The fort that asks for help, and since when.</summary>
    public int Calling { get; set; }
    public long Called { get; set; }
}
