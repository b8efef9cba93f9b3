namespace Client.Battle;

/// <summary>
/// The shape that moving bodies meet. It answers for the place where its node stood at the last <see cref="Refresh"/>,
/// since one track asks thousands of questions while nothing moves.
/// </summary>
public abstract class NPhysx : Component
{
    public NActor? Actor { get; set; }

    public abstract EPhysxType Type { get; }

    public TSVector2 Center { get; private set; }

    /// <summary>To be called before questions, whenever the node may have moved.</summary>
    public virtual void Refresh() => Center = Node.FixedPosition().ToVector2();

    /// <summary>The direction in which the surface looks at a point.</summary>
    public abstract TSVector2 GetNrm(TSVector2 vCrossPoint);

    /// <summary>Where a moving body first touches the shape.</summary>
    /// <param name="pCircle">The body.</param>
    /// <param name="pCrossPoint">Gets what the shape knows of the contact.</param>
    /// <param name="bWidth">Whether the body's side rays count.</param>
    /// <param name="bSimple">Whether the centre itself may reach the surface.</param>
    /// <param name="bLines">Whether side rays count even if the centre's ray hits.</param>
    public abstract bool CrossPoint(in NCircle pCircle, ref NCrossPoint pCrossPoint, bool bWidth, bool bSimple, bool bLines);

    public abstract FP Distance(TSVector2 vPoint);

    /// <summary>Turns the shape as far as it can be turned, in degrees.</summary>
    public virtual void RotateTo(TSVector qQuat) { }

    protected override void Awake() => Refresh();
}
