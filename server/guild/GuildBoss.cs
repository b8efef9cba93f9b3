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

    /// <summary>A blow counts whole even if others have left less by the time it is told: whoever has dealt it couldn't know.</summary>
    public void Hurt(long member, double damage)
    {
        Left = Math.Max(0, Left - damage);
        Damage[member] = Damage.GetValueOrDefault(member) + Math.Min(damage, Health);
    }
}
