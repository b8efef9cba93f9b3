namespace Client.Battle;

/// <summary>Health and charge that units bring along from an earlier battle. Whoever brings nothing begins unhurt and uncharged.</summary>
public abstract partial class NBattleFieldState
{
    private readonly Dictionary<string, (FP Health, FP Charge)> _carried = [];

    /// <summary>The share of its health with which a unit begins, or above one the health itself.</summary>
    public virtual FP GetHPRatio(NActor pActor) => _carried.TryGetValue(pActor.InstanceID, out var left) ? left.Health : 1;

    /// <summary>How far a hero's active skill is charged at the start.</summary>
    public FP GetCDRatio(NActor pActor) => _carried.TryGetValue(pActor.InstanceID, out var left) ? left.Charge : FP.Zero;

    protected void Carry(string instance, FP health, FP charge) => _carried[instance] = (health, charge);

    /// <param name="mode">Which of <see cref="KeptHealth"/>.</param>
    protected void Carry(IEnumerable<OwnedCardInfo> heroes, int mode)
    {
        foreach (var hero in heroes)
        {
            if (hero.OwnedCardInfoHpMp.ElementAtOrDefault(mode) is { } left)
                Carry(InstanceID(hero), FP.FromFloat(left.Hp), FP.FromFloat(left.Mp));
        }
    }
}
