/*
 * Builds a hero from its owned card, its table row and its side's guardian beast. InitInfo takes
 * the attributes, adds the beast's share and sets the health; InitMoveInfo ties the hero's
 * callbacks to its movement; InitSkill opens skills by quality and groups their actions under the
 * index constants. The turn and skill code later reads what is set here, above all ASkill,
 * _origASkillCD, the Active flags and SkillCountDict. InitAttributeValue can also be called alone
 * with a card.
 */
namespace Client.Battle;

/// <summary>A hero: launched along a track that bounces, and alive as long as the health its side shares.</summary>
public partial class NActorHero : NActor
{
    /// <summary>
    /// From here on the keys of its groups of skills, by the letters of <see cref="ESkillType"/>. I is its plain touch. P brings PF and PJ,
    /// which come on top of F and J, PB for the beginning of a phase, and PD for the fall of its side.
    /// </summary>
    public const int ASkillIndex = 0;
    /// <summary>
    /// Keys 1 to 4 split the active skill by the state that runs each part. InitSkill adds no group
    /// under ASkillIndex or PSkillIndex; those two count uses in SkillCountDict.
    /// </summary>
    public const int ASkillStandIndex = 1;
    public const int ASkillFirstAttackIndex = 2;
    public const int ASkillAttackIndex = 3;
    public const int ASkillStopIndex = 4;
    public const int FSkillIndex = 10;
    public const int JSkillIndex = 20;
    public const int PSkillIndex = 30;
    public const int PFSkillIndex = 31;
    public const int PJSkillIndex = 32;
    public const int ISkillIndex = 40;
    public const int PBSkillIndex = 50;
    public const int PDSkillIndex = 60;

    /// <summary>Qualities are tens for the colour and ones for the grade. The active skill's wait goes by the colour.</summary>
    private const int ColourStep = 10, LastWait = 4;

    /// <summary>
    /// Given in raw units, so no float conversion comes in; Thousandths multiplies whole-number
    /// rates by it.
    /// </summary>
    private static readonly FP Thousandth = FP.FromRaw(66);

    /// <summary>
    /// Indexed by the kind of charge, with one slot more than NoShenShou so that this kind fits
    /// too. Slot 0 stays empty, as kinds start above 0.
    /// </summary>
    private readonly NActionInfo[]?[] _angerActions = new NActionInfo[]?[AngerType.NoShenShou + 1];
    /// <summary>
    /// The full wait of the active skill before any shortening. It stays zero if the quality is
    /// below 10 or the hero has no waits, and AngerValue then counts the skill as charged.
    /// </summary>
    private FP _origASkillCD;

    /// <summary>
    /// The guide must exist before InitMoveInfo, which passes its IsMovePause to Move.
    /// </summary>
    public NActorHero()
    {
        ActorGuide = new(this);
    }

    public override EActorType Type => EActorType.EAT_Hero;

    /// <summary>
    /// Null until InitInfo has run, as is OwnedCardInfo; ASkill follows in InitSkill.
    /// </summary>
    public NHeroInfo HeroInfo { get; private set; } = null!;
    public NAIInfo? AIInfo { get; private set; }
    public OwnedCardInfo OwnedCardInfo { get; private set; } = null!;
    public NASkill ASkill { get; private set; } = null!;
    public NActorGuide ActorGuide { get; }

    /// <summary>Which of its skills the card's quality has opened.</summary>
    public bool ActiveFSkill { get; private set; }
    public bool ActiveJSkill { get; private set; }
    public bool ActivePSkill { get; private set; }

    /// <summary>Talents by their id; the first record of an id counts.</summary>
    public Dictionary<int, PlayerTalentInfo0> TalentInfoDict { get; } = [];

    /// <summary>Its strength in one number, from which guardian beasts take theirs.</summary>
    public FP InGamePowerNum { get; private set; }

    /// <summary>
    /// Answers 0 while no card is set, so it can be asked before InitInfo.
    /// </summary>
    public override int GetAvatarLevel() => OwnedCardInfo?.Avatar ?? 0;
    /// <summary>
    /// -1 stands for a card without such a star, which keeps it apart from a star of 0.
    /// </summary>
    public override int GetZhuanWuStar() => OwnedCardInfo is { HasZhuanwuStar: true } card ? card.ZhuanwuStar : -1;

    /// <summary>The actions that a kind of charge runs, or none.</summary>
    public NActionInfo[]? AngerActions(int angerType) =>
        angerType > 0 && angerType < _angerActions.Length ? _angerActions[angerType] : null;

    protected override void Init(NActorInfo info)
    {
        base.Init(info);
        // HeroInfo is set in InitInfo, so the base initialisation has to come first.
        AIInfo = NGlobal.AIInfoList[HeroInfo.AIID];
    }

    protected override void InitInfo()
    {
        base.InitInfo();
        HeroInfo = (NHeroInfo)ActorInfo;
        Looks.Scale(HeroInfo.Scale);

        bool attack = ActorSide == EActorSide.EAS_Attack;
        // ActorIndex is the hero's place in its own side's list of cards, and must lie within it.
        OwnedCardInfo = (attack ? Mode.CurAttackInfoList : Mode.CurDefenceInfoList)[ActorIndex];
        InstanceID = Mode.InstanceID(OwnedCardInfo);
        // This assigns the attributes and AddBeast adds to them; the other way round the beast's
        // share would be lost.
        InitAttributeValue(OwnedCardInfo);
        var beast = Mode.BeastOf(ActorSide);
        if (beast != null)
            AddBeast(beast);
        InitShenshouDamageOffset();
        InitTalentInfo();
        // Comes after the attributes, the beast and the talents, since it is given the whole hero
        // to judge.
        InGamePowerNum = NManagerGame.GetOwnerCardFightNum(this);

        var beastRatio = NGlobal.MGame.ShenShouPackage.GetOwnedShenShouHpRateByIdAndType(beast, Mode.Rules.LevelType);
        var teamRatio = Mode.Rules.HPRatio(attack);
        // Both values replace the health summed up so far. HP takes the hero's and the beast's
        // ratios, so a hero can begin below full, while OrigHP uses 1 for both and is the full
        // amount. The team's ratio goes into both.
        HP = Health(OwnedCardInfo, beast, Mode.GetHPRatio(this), beastRatio, teamRatio);
        OrigHP = Health(OwnedCardInfo, beast, 1, 1, teamRatio);
    }

    protected override void InitMoveInfo()
    {
        base.InitMoveInfo();
        // Without move data, or with another kind of movement, no callback is tied and the radius
        // stays as the base set it.
        if (MoveInfo is null || Move is not NMoveDynamic move)
            return;

        BodyRadius = MoveInfo.Radius;
        move.Speed = Speed;
        // Move reports back through these callbacks; FinishCP is the one that leads from the end
        // of a run to the rest of the turn.
        move.FinishCP = FinishCP;
        move.CPSame = CPSame;
        move.CPDiff = CPDiff;
        move.CPProp = CPProp;
        move.CPRing = CPRing;
        move.CPScene = CPScene;
        move.CDChangeDir = ChangeDir;
        move.IsMovePause = ActorGuide.IsMovePause;
    }

    protected override void InitSkill()
    {
        var card = OwnedCardInfo;
        ActiveFSkill = card.Quality >= SkillQuality.FSkill;
        ActiveJSkill = card.Quality >= SkillQuality.JSkill;
        ActivePSkill = card.Quality >= SkillQuality.PSkill;

        // The tens of the quality choose the wait: 23 / 10 - 1 = 1 takes the second one. High
        // qualities stop at LastWait and at the end of the array, so 70 gives 6, then 4, and with
        // three waits 2.
        if (card.Quality >= ColourStep && HeroInfo.ASkillCDs is { Length: > 0 } waits)
            _origASkillCD = waits[Math.Min(Math.Min(card.Quality / ColourStep - 1, LastWait), waits.Length - 1)];
        // Shortens only the first wait: 5 with a ratio of 0.2 starts at 4, while _origASkillCD
        // keeps 5 for EndASkill.
        var cd = _origASkillCD * (1 - Mode.GetCDRatio(this));

        // The avatar picks one entry from each of the hero's skill arrays, so these need an entry
        // for every avatar in use.
        int look = card.Avatar;
        // May be null; the four parts below are then null too and AddGroup leaves them out.
        var active = NGlobal.ASkillInfoList[HeroInfo.ASkillID[look]];
        var groups = new List<(int, int[], FP, int)>();
        AddGroup(ASkillStandIndex, active?.StateStand, cd, card.Skill1Level);
        AddGroup(ASkillFirstAttackIndex, active?.StateFirstAttack, cd, card.Skill1Level);
        AddGroup(ASkillAttackIndex, active?.StateAttack, cd, card.Skill1Level);
        AddGroup(ASkillStopIndex, active?.StateStop, cd, card.Skill1Level);
        // Groups exist only for opened skills, which is why StateFSkill checks the same flags
        // before it fires.
        if (ActiveFSkill)
            AddGroup(FSkillIndex, HeroInfo.FSkillIDs[look], 0, card.Skill2Level);
        if (ActiveJSkill)
            AddGroup(JSkillIndex, HeroInfo.JSkillIDs[look], 0, card.Skill3Level);
        if (ActivePSkill && NGlobal.PSkillInfoList[HeroInfo.PSkillID[look]] is { } passive)
        {
            AddGroup(PFSkillIndex, passive.FSkillIDs, 0, card.Skill4Level);
            AddGroup(PJSkillIndex, passive.JSkillIDs, 0, card.Skill4Level);
            AddGroup(PBSkillIndex, passive.PBSkillIDs, 0, card.Skill4Level);
            AddGroup(PDSkillIndex, passive.PDSkillIDs, 0, card.Skill4Level);
        }

        // The plain touch needs no quality and has neither wait nor level.
        AddGroup(ISkillIndex, HeroInfo.AttackIDs, 0, 0);
        InitSkill(groups);
        // The wait is cut to whole numbers, so 3.5 starts as 3. NASkill gets EndASkill as its
        // callback, which starts the wait again.
        ASkill = new NASkill(this, HeroInfo.ASkillID[look], active, (int)cd.AsFloat(), card.Skill1Level, EndASkill);
        // StateASkill and Fire raise these counters with ++, so they have to start from zero here.
        foreach (int used in (int[])[ASkillIndex, FSkillIndex, JSkillIndex, PSkillIndex, ISkillIndex])
            SkillCountDict[used] = 0;
        InitAngerActions();

        void AddGroup(int key, int[]? ids, FP wait, int level)
        {
            if (ids != null)
                groups.Add((key, ids, wait, level));
        }
    }

    private void InitAngerActions()
    {
        foreach (var (kind, skill) in HeroInfo.ChangeAngerDict)
        {
            // Kinds outside the array are passed over, in the same range that AngerActions
            // accepts.
            if (kind > 0 && kind < _angerActions.Length)
                _angerActions[kind] = NFSkillInfo.String2ActionInfos(NGlobal.FSkillInfoList[skill]?.ActionInfo);
        }
    }

    /// <summary>Takes the attributes of a card, for a battle or to tell what its skills would do.</summary>
    public void InitAttributeValue(OwnedCardInfo card)
    {
        Level = card.Level;
        Star = card.Star;
        Quality = card.Quality;
        // The main attributes come in two parts, the card's own value and an offset, which Sum
        // adds up.
        Str = Sum(card.Str, card.StrOffset);
        Dex = Sum(card.Dex, card.DexOffset);
        Intel = Sum(card.Int, card.IntOffset);
        HP = Sum(card.Blood, card.BloodOffset);
        // The share of damage that still gets through: an off value of 0.2 leaves 0.8.
        PRealDamageRatio = 1 - FP.FromFloat(card.PhysicalOff);
        MRealDamageRatio = 1 - FP.FromFloat(card.MagicOff);
        this[BattleAttribute.PAttack] = Sum(card.PhysicalAttack, card.PhysicalAttackOffset);
        this[BattleAttribute.MAttack] = Sum(card.MagicAttack, card.MagicAttackOffset);
        this[BattleAttribute.PDefence] = Sum(card.PhysicalDefence, card.PhysicalDefenceOffset);
        this[BattleAttribute.MDefence] = Sum(card.MagicDefence, card.MagicDefenceOffset);
        this[BattleAttribute.PCrit] = Sum(card.PhysicalCritical, card.PhysicalCriticalOffset);
        this[BattleAttribute.MCrit] = Sum(card.MagicCritical, card.MagicCriticaloffset);
        this[BattleAttribute.PPenetration] = Sum(card.PhysicalPenetrate, card.PhysicalPenetrateoffset);
        this[BattleAttribute.MPenetration] = Sum(card.MagicPenetrate, card.MagicPenetrateOffset);
        this[BattleAttribute.PLeech] = Sum(card.PhysicalStealLife, card.PhysicalStealLifeOffset);
        this[BattleAttribute.MLeech] = Sum(card.MagicStealLife, card.MagicStealLifeOffset);
        this[BattleAttribute.Speed] = Sum(card.Speed, card.SpeedOffset);
        this[BattleAttribute.StatusHit] = Thousandths(card.StateHitRate);
        this[BattleAttribute.StatusResistance] = Thousandths(card.StateResistanceRate);
        RecoverHP = Sum(card.RecoverBlood, card.RecoverBloodOffset);
        // Negative because ChangeCD adds its change to the wait: recovering charge means waiting
        // less.
        RecoverCD = -Sum(card.RecoverAnger, card.RecoverAngerOffset);
        InjuryDecrease = Thousandths(card.InjuryDecreaseRate);
        InjuryIncrease = Thousandths(card.InjuryIncreaseRate);

        // Remembers the defences as they are now; AddBeast must take them again after raising
        // them.
        OrigPDefence = PDefence;
        OrigMDefence = MDefence;
    }

    /// <summary>What the side's guardian beast gives each of its heroes.</summary>
    private void AddBeast(OwnedShenShouInfo beast)
    {
        HP += FP.FromFloat(beast.Blood);
        this[BattleAttribute.PAttack] += FP.FromFloat(beast.PhysicalAttack);
        this[BattleAttribute.MAttack] += FP.FromFloat(beast.MagicAttack);
        this[BattleAttribute.PDefence] += FP.FromFloat(beast.PhysicalDefence);
        this[BattleAttribute.MDefence] += FP.FromFloat(beast.MagicDefence);
        this[BattleAttribute.PCrit] += FP.FromFloat(beast.PhysicalCritical);
        this[BattleAttribute.MCrit] += FP.FromFloat(beast.MagicCritical);
        this[BattleAttribute.PPenetration] += FP.FromFloat(beast.PhysicalPenetrate);
        this[BattleAttribute.MPenetration] += FP.FromFloat(beast.MagicPenetrate);
        this[BattleAttribute.PLeech] += FP.FromFloat(beast.PhysicalStealLife);
        this[BattleAttribute.MLeech] += FP.FromFloat(beast.MagicStealLife);
        this[BattleAttribute.Speed] += FP.FromFloat(beast.Speed);
        // A further cut of the share that gets through: 0.8 less 0.1 leaves 0.7. RecoverCD is
        // lowered below for the same reason that it is negative.
        PRealDamageRatio -= FP.FromFloat(beast.PhysicalOff);
        MRealDamageRatio -= FP.FromFloat(beast.MagicOff);
        RecoverHP += FP.FromFloat(beast.RecoverBlood);
        RecoverCD -= FP.FromFloat(beast.RecoverAnger);
        OrigPDefence = PDefence;
        OrigMDefence = MDefence;
    }

    private void InitShenshouDamageOffset()
    {
        var group = Phase.ActorGroup;
        bool attack = ActorSide == EActorSide.EAS_Attack;
        // Without a beast the damage offsets keep their defaults. The beast has to be in the group
        // before its heroes are set up, or they miss its bonus.
        if ((attack ? group.ShenShou : group.EnemyShenShou) is not { } beast)
            return;

        AttributeType = beast.AttributeType;
        // Asks for one more than the side's list holds: with two listed, the bonus for 3.
        var bonus = beast.BonusFor(group.ListOf(ActorSide).Count + 1);
        // Fights between players scale only the attribute part by their own factor.
        AttributeDamageOffset = Mode.Rules.Versus ? bonus.Attribute * Parameters.ShenShouPVPDamageAgainst : bonus.Attribute;
        ActorTypeDamageAdd = bonus.ActorTypeAdd;
        ActorTypeDamageDerate = bonus.ActorTypeDerate;
        IndexDamageAdd = bonus.IndexAdd;
        IndexDamageDerate = bonus.IndexDerate;
    }

    private void InitTalentInfo()
    {
        foreach (var talent in OwnedCardInfo.TalentInfos)
        {
            if (!TalentInfoDict.TryAdd(talent.SysTalentId, talent))
                Log.Warning($"The talent {talent.SysTalentId} of hero {ActorInfo.ID} is given twice.");
        }
    }

    /// <summary>
    /// Each part is converted before adding, so the addition itself is done in fixed point.
    /// </summary>
    private static FP Sum(float own, float bonus) => FP.FromFloat(own) + FP.FromFloat(bonus);

    private static FP Thousandths(int rate) => rate * Thousandth;
}
