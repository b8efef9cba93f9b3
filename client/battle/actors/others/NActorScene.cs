/*
 * Keeps one wall of the field, which answers heroes only while Active is on: StateHit shows the
 * collision and StateFSkill casts its first skill slot, while a wall that is off goes straight
 * back to sleep. Init takes strength and skills from the wall's own row and the level's. Refresh
 * derives the pick-up spots from the wall's line, so ItemPositions and ValidItems stay empty until
 * it has run.
 */
namespace Client.Battle;

/// <summary>One of the field's four walls. A wall that is switched on answers every hero that bounces off it.</summary>
public sealed class NActorScene : NActor
{
    /// <summary>Places for pick-ups along each wall.</summary>
    public const int ItemCount = NConstValue.PropPosCount / 4;

    private bool _active;

    public override EActorType Type => EActorType.EAT_Scene;

    public TSVector2[] ItemPositions { get; private set; } = [];
    public bool[] ValidItems { get; private set; } = [];

    public bool Active
    {
        get => _active;
        set
        {
            // Setting the same value again must not restart the running effect.
            if (value == _active)
                return;

            _active = value;
            if (value)
                Looks.PlayEffect("OnActive");
            else
                Looks.StopEffect("OnActive");
        }
    }

    /// <summary>Lays the places for pick-ups along the inner side of the wall.</summary>
    public void Refresh()
    {
        if (Physx is not NPhysxLine wall)
            return;

        wall.Refresh();
        var inwards = wall.Line.NDir;
        // A diagonal of PropOffset times the root of two leads PropOffset away from the wall and
        // PropOffset along it, so both ends keep clear of the corners.
        var step = NConstValue.PropOffset * FP.FromFloat(1.414f);
        var from = wall.VStart + inwards.Rotated(-45) * step;
        var to = wall.VEnd + inwards.Rotated(45) * step;
        ItemPositions = new TSVector2[ItemCount];
        ValidItems = new bool[ItemCount];
        for (int i = 0; i < ItemCount; i++)
        {
            // The far end is left out: with four places they lie at 0, 1/4, 1/2 and 3/4 of the
            // way.
            ItemPositions[i] = from + (to - from) * ((FP)i / ItemCount);
            ValidItems[i] = true;
        }
    }

    protected override void Init(NActorInfo info)
    {
        // InitInfo and InitSkill both read ActorInfo, so it is set first.
        ActorInfo = info;
        InitInfo();
        InitSkill();
        BuffQueue.Clear();
        CurState = LastState = EActorState.EAS_Sleep;
        ResetOrigPos();
        Active = false;
    }

    protected override void InitInfo()
    {
        base.InitInfo();
        if (NGlobal.SysMonsterList[ActorInfo.ID] is not { } strength || NGlobal.MapInfoList[Mode.Rules.LevelID] is not { } map)
            return;

        Level = map.monsterRank;
        Star = map.monsterStar;
        Quality = map.monsterQuality;
        SecondaryAttr(Growths.Of(strength), strength.GoldProb);
        OrigHP = HP;
    }

    protected override void InitSkill()
    {
        var map = NGlobal.MapInfoList[Mode.Rules.LevelID];
        // The wall's own skills win. Failing those, a level whose type lies in the Ancient range
        // lends its terrain skills at level 1, provided the first ID of the first group is
        // positive.
        if (((NMonsterInfo)ActorInfo).FSkillIDs is { Length: > 0 } own)
            InitSkill(own.Select((ids, i) => (i, ids, FP.Zero, map?.monsterRank ?? 0)));
        else if (map is { type: >= (int)LevelType.ELTypeAncientOrdinary and <= (int)LevelType.ELTypeAncientNightmare, TFSkillIDs: [[> 0, ..], ..] terrain })
            InitSkill(terrain.Select(static (ids, i) => (i, ids, FP.Zero, 1)));
        else
            InitSkill([]);
    }

    protected override void StateHit(NIntent? nParams)
    {
        if (Active)
            Looks.PlayEffectAt("OnCollision", nParams!.Value<TSVector>("CollisionPos"));
    }

    protected override void StateFSkill(NIntent? nParams)
    {
        if (Active)
            ActionFSkillNow(SADict[0]?.FSkills ?? [], needEnd: true, nParams?.Value<NActor>("NActorHero"));
        else
            SetState(EActorState.EAS_Sleep);
    }
}
