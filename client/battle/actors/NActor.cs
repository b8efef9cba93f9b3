namespace Client.Battle;

/// <summary>
/// A unit on the field: hero, monster, beast, summon, ring, pick-up, wall or bolt. It holds what decides the battle;
/// what is seen of it is told to its <see cref="Looks"/>.
/// </summary>
public abstract partial class NActor : Component
{
    private const int BeastMove = 701000;

    protected NActor()
    {
        BuffQueue = new NBuffQueue(this);
    }

    public abstract EActorType Type { get; }

    public ActorLooks Looks { get; set; } = ActorLooks.None;

    /// <summary>Names a unit within its battle, alike on both ends of a match.</summary>
    public string InstanceID { get; set; } = "";

    /// <summary>Its place in the team.</summary>
    public int ActorIndex { get; set; }
    public EActorSide ActorSide { get; set; } = EActorSide.EAS_None;
    public EActorSide OtherSide => ActorSide == EActorSide.EAS_Attack ? EActorSide.EAS_Defence : EActorSide.EAS_Attack;
    public NActorInfo ActorInfo { get; protected set; } = null!;
    public ESizeType SizeType { get; protected set; }

    public int Level { get; protected set; } = -1;
    public int Star { get; protected set; } = -1;
    public int Quality { get; protected set; } = -1;

    public EActorState CurState { get; set; }
    public EActorState LastState { get; set; }

    public NPhysx? Physx { get; protected set; }
    public NMove? Move { get; protected set; }
    public NMoveInfo? MoveInfo { get; private set; }
    public EMoveType MoveType { get; protected set; }

    /// <summary>Where it faces and aims; not always of length one.</summary>
    public TSVector2 Dir { get; set; }
    public TSVector OrigPos { get; private set; }

    /// <summary>The direction it returns to when it rests, in degrees.</summary>
    public TSVector OrigQuat { get; set; }
    public TSVector2 RestDir => TSVector2.up.Rotated(-OrigQuat.y);

    public FP BodyRadius { get; protected set; }
    public TSVector2 BodySide { get; protected set; }
    public FP Scale { get; set; } = 1;
    public FP Radius => BodyRadius * Scale;
    public TSVector2 Side => BodySide * Scale;

    public bool Stun { get; set; }
    public bool Frozen { get; set; }
    public bool Silence { get; set; }
    public bool Grounded { get; set; }
    public bool Charm { get; set; }
    public bool Bilnd { get; set; }
    public TSVector2 BilndSkillDir { get; set; }
    public bool Scaled { get; set; }
    public bool Taunt { get; set; }
    public bool Taunt2 { get; set; }

    /// <summary>Who draws its attacks, until that unit has left the field.</summary>
    public NActor? TauntActor { get => field.Alive() ? field : null; set; }
    public NActor? TauntActor2 { get => field.Alive() ? field : null; set; }

    public NBuffQueue BuffQueue { get; }

    /// <summary>Its groups of skills by key, in the order in which they were added.</summary>
    public SkillSlots SADict { get; private set; } = new();
    public Dictionary<int, int> SkillCountDict { get; } = [];

    /// <summary>How many turns each group of skills still waits.</summary>
    public virtual int[] CurCDs { get; set; } = [];

    public TSVector Place => Node.FixedPosition();
    public TSVector2 FieldPlace => Place.ToVector2();

    public bool IsDead => CurState is EActorState.EAS_Dead or EActorState.EAS_FalseDead;
    public bool IsBarrier => this is NActorMonster { SysMonsterInfo.Type: EMonsterType.EMT_Barrier };
    public bool Helpless => Stun || Frozen || Silence;

    /// <summary>What ends with it: its rings hear of its death.</summary>
    public event Action? Died;

    protected static NParameterInfo Parameters => NGlobal.ParameterInfo;
    protected static NManagerUpdate Clock => NGlobal.ManagerUpdate;
    protected static NManagerPhase Phase => NGlobal.MPhase;
    protected static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;
    protected static IBattleView View => NGlobal.BattleView;

    /// <summary>Sets the unit up from its row; what a kind of unit needs more, it adds in the steps this calls.</summary>
    public void Init(int iIndex, NActorInfo info)
    {
        ActorIndex = iIndex;
        ActorInfo = info;
        SizeType = info.SizeType;
        Looks.Remove();
        Looks = View.Dress(this);
        Init(info);
    }

    protected virtual void Init(NActorInfo info)
    {
        ActorInfo = info;
        Dir = Type == EActorType.EAT_Hero ? new(0, 1) : new(0, -1);
        InitInfo();
        InitMoveInfo();
        InitSkill();
        if (Physx is NPhysxCircle circle)
            circle.Radius = BodyRadius;
        BuffQueue.Clear();
        (_pShields, _mShields) = (0, 0);
        ResetOrigPos();
    }

    protected virtual void InitInfo()
    {
        Physx = Node.Get<NPhysx>() ?? ActorInfo.PhysxType switch
        {
            EPhysxType.EPT_Circle => Node.Add<NPhysxCircle>(),
            EPhysxType.EPT_Rect => Node.Add<NPhysxRect>(),
            _ => null,
        };
        if (Physx != null)
            Physx.Actor = this;
    }

    protected virtual void InitMoveInfo()
    {
        if (Move != null)
            Node.Get<NMove>()?.Destroy();
        Move = null;
        MoveInfo = NGlobal.MoveInfoList[ActorInfo is NShenShouInfo ? BeastMove : ActorInfo.MoveID];
        if (MoveInfo is null)
        {
            Log.Error($"Can not find id {ActorInfo.MoveID} in NGlobal.MoveInfoList");
            return;
        }

        MoveType = MoveInfo.MoveType;
        Move = MoveType switch
        {
            EMoveType.EMT_Intersect => Node.Add<NMoveIntersect>(),
            EMoveType.EMT_Bounce => Node.Add<NMoveBounce>(),
            EMoveType.EMT_Stick => Node.Add<NMoveStick>(),
            EMoveType.EMT_Static => Node.Add<NMoveStatic>(),
            _ => null,
        };
        Move?.Init(this, MoveInfo);
    }

    protected virtual void InitSkill() { }

    public virtual bool IsReady() => true;

    protected void TellDeath() => Died?.Invoke();
}
