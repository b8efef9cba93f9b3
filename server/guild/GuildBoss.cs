namespace Server;

/// <summary>The boss that a guild fights on a day. It keeps its wounds, whoever has dealt them.</summary>
internal sealed class GuildBoss
{
    public int Level { get; set; }
    public long Day { get; set; }
    public double Health { get; set; }
    public double Left { get; set; }
    public Dictionary<long, double> Damage { get; set; } = [];

    public bool Rewarded { get; set; }

    public bool IsDead => Left < 1;

    public void Hurt(long member, double damage)
    {
        damage = Math.Min(damage, Left);
        Left -= damage;
        Damage[member] = Damage.GetValueOrDefault(member) + damage;
    }
}
