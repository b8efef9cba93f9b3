namespace Server;

/// <summary>Diamonds that a member gives to whoever is quick.</summary>
internal sealed class RedPacket
{
    public int Id { get; set; }
    public long Sender { get; set; }
    public string Name { get; set; } = "";
    public int Item { get; set; }
    public int Type { get; set; }
    public long Sent { get; set; }
    public int Diamonds { get; set; }
    public int Shares { get; set; }
    public List<PacketShare> Taken { get; set; } = [];

    /// <summary>Everybody gets something, nobody more than twice the fair part of what is left, and the last one the rest.</summary>
    public int Draw(Random dice)
    {
        int shares = Shares - Taken.Count, left = Diamonds - Taken.Sum(share => share.Diamonds);
        return shares == 1 ? left : Math.Min(dice.Next(1, 2 * left / shares + 1), left - (shares - 1));
    }
}

internal sealed record PacketShare(long Member, string Name, int Level, int Diamonds);
