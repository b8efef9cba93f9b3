namespace Server;

/// <summary>A hero whom a member lends to the others.</summary>
internal sealed class Helper
{
    public int Hero { get; set; }
    public long Since { get; set; }
    public int Earned { get; set; }

    /// <summary>The hero of somebody whom the server plays.</summary>
    public Hero? Own { get; set; }
}
