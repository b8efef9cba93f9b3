namespace Client.Battle;

/// <summary>How a unit gets over the field.</summary>
public abstract class NMove : NUpdateParent
{
    protected NActor Owner { get; private set; } = null!;
    protected NMoveInfo? Info { get; private set; }

    /// <summary>Every unit that can be touched, in the order that decides between equal contacts.</summary>
    protected NActor[] Actors { get; private set; } = [];

    public FP Radius { get; set; }
    public TSVector2 Side { get; set; }
    public FP Speed { get; set; }

    public virtual void Init(NActor pOwner, FP fRadius, FP fSpeed)
    {
        Owner = pOwner;
        Radius = fRadius;
        Speed = fSpeed;
    }

    public virtual void Init(NActor pOwner, NMoveInfo pInfo)
    {
        Init(pOwner, pInfo.Radius, pInfo.Speed);
        Info = pInfo;
        Side = pInfo.Side;
    }

    public virtual void Reset(NActor[] pActors) => Actors = pActors;

    // Joining at once, and not before the next frame, gives bodies the same order at every frame rate.
    protected override void Awake() => NGlobal.ManagerUpdate.AddFixedUpdateList(this);

    protected override void OnDestroy()
    {
        if (NGlobal.ManagerUpdate.Alive())
            NGlobal.ManagerUpdate.RemoveFixedUpdateList(this);
    }
}
