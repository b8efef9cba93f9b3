using System.Collections;

namespace Client.Battle;

/// <summary>
/// A side's guardian beast. Nothing touches it; what happens to the heroes of its side fills its skills,
/// and when one is full, it takes a turn of its own after a hero's.
/// </summary>
public sealed class NActorShenShou : NActor
{
    /// <summary>The quality at which it learns its active skill.</summary>
    private const int SkillOpens = 40;

    /// <summary>What feeds a skill, as the column RageType has it.</summary>
    private const int BlowsTaken = 1, BlowsDealt = 2, OtherCharges = 3, NoFood = -1;

    private static readonly FP SpawnAnimationTime = FP.Half;

    /// <summary>One for the attacks and one for the active skill, as in the columns of its row.</summary>
    private readonly List<FP> _angers = [];
    private int _attacks;
    private int _attackKinds;

    public override EActorType Type => EActorType.EAT_ShenShou;

    public NShenShouInfo ShenShouInfo { get; private set; } = null!;

    /// <summary>Where the hero came from whose turn it follows.</summary>
    public TSVector SpwanHeroPosition { get; set; }

    public EAttributeType RealAttributeType { get; private set; }

    /// <summary>How full each of its skills is: the attacks together, then the active skill.</summary>
    public IReadOnlyList<FP> CurFSkillAngers => _angers;

    private BeastAwakening Awakening => new(ActorInfo.ID, Star);

    /// <summary>What it gives the hero at a station of its side, counted from one.</summary>
    public BeastBonus BonusFor(int station) => Awakening.BonusFor(station, AttributeType);

    /// <summary>Takes its strength from the heroes, who must stand already.</summary>
    public void InitAttack()
    {
        var power = FP.Zero;
        foreach (var actor in Phase.ActorGroup.AttackList)
            power += (actor as NActorHero)?.InGamePowerNum ?? FP.Zero;
        power /= Parameters.ShenShouDamageRatio;
        PAttack = MAttack = Mode.Rules.Versus ? power * Parameters.ShenShouPVPDamageRatio : power;
    }

    /// <summary>Whether it may take a turn after this hero's: something to fight, everybody at rest, and a full skill.</summary>
    public bool CanAction(NActor? hero)
    {
        // A hero whom its skill has moved may come to rest while it is still casting.
        if (hero?.Type == EActorType.EAT_Empty || hero != null && CurState != EActorState.EAS_Sleep)
            return false;

        var group = Phase.ActorGroup;
        if (!group.ListOf(OtherSide).Exists(static a => a.CurState != EActorState.EAS_Dead)
            && !group.SummonsOf(OtherSide).Exists(static a => a.CurState != EActorState.EAS_Dead))
        {
            return false;
        }

        foreach (var actor in group.ActorList)
        {
            if (actor != hero && !actor.IsDead && actor.CurState != EActorState.EAS_Sleep)
                return false;
        }

        return Phase.ActiveActor is not NActorHero { UsingASkill: true } && GetFSkillIndex() >= 0;
    }

    /// <summary>A buff that charges a hero feeds the beast too.</summary>
    public void ChangeAnger(NActor hero, NBuffInfo buff)
    {
        var amount = buff.Param2;
        if (Mode.Rules.Versus)
            amount *= Parameters.ShenShouPVPRageRatio;
        int kind = RageType(hero as NActorHero, buff.ID);
        bool fed = false;
        for (int slot = 0; slot < _angers.Count; slot++)
        {
            if (ShenShouInfo.RageType?[slot] != kind)
                continue;

            AddAnger(slot, -amount);
            fed |= amount != 0;
        }

        if (fed)
            View.FeedBeast(this, hero);
    }

    /// <summary>For whoever tries out a beast: it comes at once, for its first attack, its second one, or its active skill.</summary>
    public void DebugFSkill1() => AppearWith(slot: 0);

    public void DebugFSkill2()
    {
        _attacks = 1;
        AppearWith(slot: 0);
    }

    public void DebugFSkill3() => AppearWith(slot: 1);

    public override IEnumerator Appear()
    {
        yield return null;
        Node.PlaceAt(SpawnPlace());
        // Else it would go on with how it left the last time as soon as it has landed.
        Looks.Animate(EAnimState.EAS_Idle);
        Looks.Animate(EAnimState.EAS_Spawn01);
        AppearSoon();
        SetState(EActorState.EAS_Born);
        Looks.PlayEffect("OnLand");
    }

    protected override void Init(NActorInfo info)
    {
        base.Init(info);
        OrigQuat = ActorSide == EActorSide.EAS_Attack ? NConstValue.AttackQuat : NConstValue.DefenceQuat;
        Looks.Face(RestDir);
        Looks.Scale(ShenShouInfo.Scale);
        SetState(EActorState.EAS_Sleep);
        SetVisible(false);
    }

    protected override void InitInfo()
    {
        ShenShouInfo = (NShenShouInfo)ActorInfo;
        if (Mode.BeastOf(ActorSide) is { } owned)
        {
            Star = owned.Star;
            Level = owned.Level;
            Quality = owned.Quality;
        }

        RealAttributeType = (EAttributeType)NGlobal.SysShenShouAttributeConfigList.GetShenShouAttributeByShenShouId(ActorInfo.ID);
        if (Awakening.Has(EShenShouAttributeType.ESSAT_Restrain))
            AttributeType = RealAttributeType;
        AttributeDamageOffset = Awakening.BonusFor(0, AttributeType).Attribute;
    }

    protected override void InitSkill()
    {
        int rank = NGlobal.MapInfoList[Mode.Rules.LevelID]?.monsterRank ?? 1;
        var groups = new List<(int, int[], FP, int)>();
        if (ShenShouInfo.AttackSkillIDs is { Length: > 0 } attacks)
        {
            _attackKinds = attacks.Length;
            groups.AddRange(attacks.Select((ids, i) => (i, ids, FP.Zero, rank)));
            _angers.Add(FP.Zero);
        }

        if (Quality >= SkillOpens && ActiveSkill() is { } active)
        {
            groups.Add((_attackKinds, active, FP.Zero, rank));
            _angers.Add(FP.Zero);
        }

        if (groups.Count == 0)
            Log.Warning($"{ActorInfo.ID} {ActorInfo.ElementName} has no skill!");
        InitSkill(groups);
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        Clock.StartCoroutine(SpawnAnimationTime, Cast);
    }

    protected override void StateFSkill(NIntent? nParams)
    {
        // The awakened part of the active skill runs beside it, and nobody waits for its end.
        var skills = nParams!.Value<IReadOnlyList<NFSkill?>>("FSkills")!;
        int own = Math.Min(ShenShouInfo.ASkill01ID?.Length ?? skills.Count, skills.Count);
        ActionFSkillNow([.. skills.Skip(own)], needEnd: false);
        ActionFSkillNow([.. skills.Take(own)], needEnd: true);
    }

    protected override void WaitFSkillEnd()
    {
        if (CanAction(null))
            Cast();
        else
            LeaveField();
    }

    /// <summary>The first half of the skill, and with it the second once that is awake. An awake beast without a second half has no skill.</summary>
    private int[]? ActiveSkill() => (ShenShouInfo.ASkill01ID, ShenShouInfo.ASkill02ID) switch
    {
        ({ } alone, _) when !Awakening.Has(EShenShouAttributeType.ESSAT_Skill) => alone,
        ({ } first, { } second) => [.. first, .. second],
        _ => null,
    };

    private void AppearWith(int slot)
    {
        _angers[slot] = Cost(slot);
        Clock.StartFlow(Appear());
    }

    private void Cast()
    {
        int slot = GetFSkillIndex();
        if (slot < 0)
        {
            Log.Error("ShenShou GetFSkillIndex error");
            LeaveField();
            return;
        }

        int key = slot == 0 ? _attacks++ % Math.Max(1, _attackKinds) : _attackKinds;
        AddAnger(slot, -Cost(slot));
        SetState(EActorState.EAS_FSkill, NIntent.With(("FSkills", SADict[key]?.FSkills ?? [])));
    }

    private void LeaveField()
    {
        Looks.Animate(EAnimState.EAS_Escape01);
        Looks.PlayEffect("OnEscape");
        Clock.StartCoroutine(2, () =>
        {
            SetVisible(false);
            CalculateTurn();
        });
    }

    private int GetFSkillIndex()
    {
        for (int slot = 0; slot < _angers.Count; slot++)
        {
            if (_angers[slot] >= Cost(slot))
                return slot;
        }

        return -1;
    }

    private void AddAnger(int slot, FP change)
    {
        var caps = ShenShouInfo.SkillCDs![Math.Min(slot, ShenShouInfo.SkillCDs.Length - 1)];
        int cap = caps[Math.Clamp(Quality / 10 - 1, 0, caps.Length - 1)];
        _angers[slot] = TSMath.Clamp(_angers[slot] + change, FP.Zero, cap);
        View.BeastAnger(this, slot, _angers[slot], Cost(slot));
    }

    private FP Cost(int slot) => ShenShouInfo.SkillCastCDs is { Length: > 0 } costs ? costs[Math.Min(slot, costs.Length - 1)] : 1;

    private static int RageType(NActorHero? hero, int buff)
    {
        if (hero is null)
            return NoFood;
        if (Runs(AngerType.Attack1))
            return BlowsDealt;
        if (Runs(AngerType.Hit))
            return BlowsTaken;
        return Runs(AngerType.PerPhase) || Runs(AngerType.PerTurn) || Runs(AngerType.Attack2) || Runs(AngerType.NoShenShou) ? NoFood : OtherCharges;

        bool Runs(int kind) => hero.AngerActions(kind) is { } actions && Array.Exists(actions, a => a.ID == buff);
    }

    private TSVector SpawnPlace()
    {
        bool attack = ActorSide == EActorSide.EAS_Attack;
        if (ShenShouInfo.SpwanType.Split(';') is not [var kind, var where])
        {
            Log.Error("m_pShenShouInfo.SpwanType error");
            return Place;
        }

        if (kind == "1")
        {
            if (where.Split(',') is not [var side, var depth])
                return TSVector.zero;

            var walls = NGlobal.BFBake.ActorScenes;
            var edge = attack ? walls.Min(static w => w.Place.z.Raw) : walls.Max(static w => w.Place.z.Raw);
            var from = FP.Parse(depth);
            return new(FP.Parse(side), FP.Zero, FP.FromRaw(edge) + (attack ? from : -from));
        }

        var group = Phase.ActorGroup;
        var living = group.ListOf(OtherSide).Concat(group.SummonsOf(OtherSide)).Where(static a => a.CurState != EActorState.EAS_Dead).ToList();
        var near = NFSkill.SelectActorByDistance(nearest: true, (Phase.ActiveActor ?? this).Place, this, living).Target;
        return near is null ? SpwanHeroPosition : near.Place + new TSVector(FP.Zero, FP.Zero, -(near.Radius + 1));
    }
}
