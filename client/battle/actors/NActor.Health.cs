namespace Client.Battle;

public abstract partial class NActor
{
    private static readonly FP[] StarFactors =
        [0, 1, FP.FromFloat(1.3f), FP.FromFloat(1.7f), FP.FromFloat(2.2f), FP.FromFloat(2.7f), FP.FromFloat(3.3f), 4];

    private AttributeSet _attributes, _own;
    private FP _pRatio = 1, _mRatio = 1;
    private int _pShields, _mShields;
    private int _changed;

    public virtual FP HP { get; set; }

    /// <summary>The most health it can have.</summary>
    public FP OrigHP { get; set; }

    public FP Str { get; protected set; }
    public FP Dex { get; protected set; }
    public FP Intel { get; protected set; }

    public FP PAttack { get => this[BattleAttribute.PAttack]; set => this[BattleAttribute.PAttack] = value; }
    public FP MAttack { get => this[BattleAttribute.MAttack]; set => this[BattleAttribute.MAttack] = value; }
    public FP PDefence => this[BattleAttribute.PDefence];
    public FP MDefence => this[BattleAttribute.MDefence];
    public FP PCrit => this[BattleAttribute.PCrit];
    public FP MCrit => this[BattleAttribute.MCrit];
    public FP PPenetration => this[BattleAttribute.PPenetration];
    public FP MPenetration => this[BattleAttribute.MPenetration];
    public FP PLeech => this[BattleAttribute.PLeech];
    public FP MLeech => this[BattleAttribute.MLeech];
    public FP Speed => this[BattleAttribute.Speed];
    public FP StatusHit => this[BattleAttribute.StatusHit];
    public FP StatusResistance => this[BattleAttribute.StatusResistance];

    /// <summary>The defences before any buff.</summary>
    public FP OrigPDefence { get; protected set; }
    public FP OrigMDefence { get; protected set; }

    /// <summary>The share of physical and magic damage that it really takes.</summary>
    public FP PRealDamageRatio { get => _pShields > 0 ? 0 : _pRatio; protected set => _pRatio = value; }
    public FP MRealDamageRatio { get => _mShields > 0 ? 0 : _mRatio; protected set => _mRatio = value; }

    public FP InjuryIncrease { get; protected set; }
    public FP InjuryDecrease { get; protected set; }
    public FP RecoverHP { get; protected set; }
    public FP RecoverCD { get; protected set; }

    public EAttributeType AttributeType { get; protected set; }
    public FP AttributeDamageOffset { get; protected set; }
    public FP ActorTypeDamageAdd { get; protected set; }
    public FP ActorTypeDamageDerate { get; protected set; }
    public FP IndexDamageAdd { get; protected set; }
    public FP IndexDamageDerate { get; protected set; }

    public int DropGoldCount { get; protected set; }

    /// <summary>All damage taken so far.</summary>
    public FP BearDamage { get; protected set; }

    /// <summary>
    /// An attribute with its buffs. Whatever was taken from it, one is left while it is read; the full sum is kept,
    /// so that the attribute is what it was when the buffs have ended.
    /// </summary>
    public FP this[BattleAttribute attribute]
    {
        get
        {
            var value = _attributes[attribute];
            return value < 1 && Bounded(attribute) && (_changed & 1 << (int)attribute) != 0 ? 1 : value;
        }
        protected set => _attributes[attribute] = value;
    }

    public virtual void ChangeAttribute(BattleAttribute attribute, FP change)
    {
        _attributes[attribute] += change;
        _changed |= 1 << (int)attribute;
    }

    public void ChangePOff(FP factor, int shields) => (_pRatio, _pShields) = (_pRatio * factor, _pShields + shields);

    public void ChangeMOff(FP factor, int shields) => (_mRatio, _mShields) = (_mRatio * factor, _mShields + shields);

    /// <summary>Shortens or lengthens the wait of the skill group with this index.</summary>
    public virtual void ChangeCD(FP change, int index) { }

    public virtual void ChangeHP(HPChange change)
    {
        if (change.Amount > 0)
        {
            Heal(change);
        }
        else if (BuffQueue.GetExistBuff(EBuffType.EBT_TransformDamage) is { } turned)
        {
            var healed = change with { Amount = -change.Amount * turned.V1 };
            NGlobal.MData.Of(turned.From, ActorSide).CureData += healed.Amount * Mode.HealRatio;
            Heal(healed);
        }
        else
        {
            Damage(change);
        }
    }

    protected virtual void Heal(HPChange change) => HP = TSMath.Clamp(HP + change.Amount, FP.Zero, OrigHP);

    protected virtual void Damage(HPChange change) => HP += change.Amount;

    public void Leech(FP fLeech) => Heal(new(fLeech));

    /// <summary>Shows the health after it was set from outside.</summary>
    public virtual void RefreshHP() { }

    public void EndSync() => RefreshHP();

    /// <summary>Takes on what another device or a record says about it.</summary>
    public void Sync(FP health, TSVector place, TSVector turned, int[] waits)
    {
        HP = health;
        Node.PlaceAt(place);
        OrigQuat = turned;
        CurCDs = waits;
        EndSync();
    }

    /// <summary>A spark that charges the hero whose turn it is.</summary>
    public virtual void DropAnger(int iAngerIndex) =>
        NGlobal.MDrop.DropAnger(iAngerIndex, Place, Phase.ActiveActor as NActorHero);

    /// <summary>Derives all attributes from a first value and its growth.</summary>
    protected void SecondaryAttr(in Growths growths, int iGoldProb)
    {
        HP = ConvertAttr(growths.HP);
        PAttack = ConvertAttr(growths.PAttack);
        MAttack = ConvertAttr(growths.MAttack);
        PRealDamageRatio = MRealDamageRatio = 1;
        OrigPDefence = this[BattleAttribute.PDefence] = ConvertAttr(growths.PDefence);
        OrigMDefence = this[BattleAttribute.MDefence] = ConvertAttr(growths.MDefence);
        this[BattleAttribute.PCrit] = ConvertAttr(growths.PCrit);
        this[BattleAttribute.MCrit] = ConvertAttr(growths.MCrit);
        this[BattleAttribute.PPenetration] = ConvertAttr(growths.PPenetration);
        this[BattleAttribute.MPenetration] = ConvertAttr(growths.MPenetration);
        this[BattleAttribute.PLeech] = ConvertAttr(growths.PLeech);
        this[BattleAttribute.MLeech] = ConvertAttr(growths.MLeech);
        _own = _attributes;
        DropGoldCount = (int)MathF.Round((iGoldProb * Mode.PerGoldCount).AsFloat(), MidpointRounding.ToEven);
    }

    /// <summary>Takes back all that buffs have changed. A fall ends them, but undoes none.</summary>
    protected void ShedBuffs()
    {
        _attributes = _own;
        (_pRatio, _mRatio, _pShields, _mShields, _changed) = (1, 1, 0, 0, 0);
        Stun = Frozen = Silence = Grounded = Charm = Bilnd = Taunt = Taunt2 = Scaled = false;
        ScaleActor(1);
        Physx?.Enabled = true;
    }

    public FP ConvertAttr(Growth growth) => growth.Default + growth.PerLevel * StarFactors[Math.Clamp(Star, 0, 7)] * (Level - 1);

    private static bool Bounded(BattleAttribute attribute) =>
        attribute is not (BattleAttribute.StatusHit or BattleAttribute.StatusResistance);
}
