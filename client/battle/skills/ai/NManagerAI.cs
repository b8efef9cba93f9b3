/*
 * Turns a hero's AI row into one launch direction and decides on the way whether the active skill
 * is used. DoAI keeps the hero in _hero, which the later steps read, and takes the PVE or the PVP
 * branch. A branch may start with the direction to a taunter and then hands selector names to Ask,
 * which looks them up in _selectors. A selector may overwrite the direction, while the branch
 * decides what its true or false leads to. If the direction is still zero at the end, DoAI takes a
 * random one.
 */
namespace Client.Battle;

/// <summary>
/// Chooses the launches of heroes that the computer plays. A hero's row names up to six selectors; each looks for a
/// direction, most of them by trying launches all round.
/// </summary>
public sealed partial class NManagerAI
{
    private readonly Dictionary<string, Selector> _selectors;
    private NActorHero _hero = null!;

    public NManagerAI()
    {
        _selectors = new()
        {
            ["s00"] = static (ref _, _) => Phase.CurPhaseType == EPhaseType.EPT_Normal,
            ["s01"] = static (ref _, stage) => TeamHealth > stage.Parameter(0),
            ["s10"] = SelectNearest,
            ["s11"] = SelectMaxSame,
            ["s12"] = SelectMaxDiff,
            ["s13"] = SelectSameMiddle,
            ["s14"] = SelectMaxDiffInEndPoint,
            ["s15"] = SelectNearestSame,
            ["s16"] = SelectFarthestSame,
            ["s17"] = SelectRamdomSame,
            ["s20"] = SelectWeakPoint,
            ["s21"] = SelectGuard,
            ["s22"] = SelectBossImmediatly,
            ["s30"] = SelectMaxProp,
            ["s31"] = static (ref _, _) => false,
            ["s32"] = SelectHPProp,
            ["s33"] = SelectAngerProp,
            ["s100"] = SelectMinHP,
            ["s101"] = SelectMinDefence,
            ["s102"] = SelectPVPNearest,
            ["s103"] = SelectClassTypeDiff,
            ["s110"] = SelectSectorASkillArea,
            ["s111"] = SelectMinHPImmediatly,
            ["s112"] = SelectMinDefenceImmediatly,
            ["s113"] = SelectNearest,
            ["s114"] = SelectClassTypeDiffNoScan,
            ["s200"] = SelectBestWeight,
        };
    }

    /// <summary>Changes the direction if it finds a better one; the answer's meaning depends on who asks.</summary>
    private delegate bool Selector(ref TSVector2 vDir, Stage stage);

    private static NManagerPhase Phase => NGlobal.MPhase;
    private static NActorGroup Group => NGlobal.MPhase.ActorGroup;
    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;
    private static NCustomRandom Random => NGlobal.CustomRandom;
    private static FP TeamHealth => Phase.CurAttackHP / Phase.SumAttackHP;

    /// <summary>
    /// Outside PVP this is the defence, whoever is active. In PVP it is the attack unless the
    /// active actor is an attacker itself, so having no active actor also gives the attack.
    /// </summary>
    private static EActorSide OtherSide =>
        Mode.IsPVP && Phase.ActiveActor?.ActorSide != EActorSide.EAS_Attack ? EActorSide.EAS_Attack : EActorSide.EAS_Defence;

    /// <summary>
    /// FindAll builds a new list at each read, so changing the result leaves the group alone, and a
    /// loop does better to keep it in a local.
    /// </summary>
    private static List<NActor> Enemies => Fighting(Group.ListOf(OtherSide));
    private static List<NActor> EnemySummons => Fighting(Group.SummonsOf(OtherSide));

    private static List<NActor> Friends => Group.ListOf(Phase.ActiveActor?.ActorSide ?? EActorSide.EAS_Attack)
        .FindAll(static a => a != Phase.ActiveActor && !a.IsBarrier);

    /// <summary>The direction to launch a hero in, of length one.</summary>
    public TSVector2 DoAI(NActorHero pHero)
    {
        _hero = pHero;
        var direction = TSVector2.zero;
        if (pHero.AIInfo is { } row)
        {
            if (Mode.IsPVE)
                DoPVEAI(ref direction, row);
            else
                DoPVPAI(ref direction, row);
        }

        if (direction.IsZero)
        {
            Log.Info("Can not Calculate AI Dir!");
            direction = Random.AIDirRnd;
        }

        return direction.IsZero ? TSVector2.up : direction.Normalized;
    }

    private void DoPVEAI(ref TSVector2 vDir, NAIInfo row)
    {
        bool ready = _hero.AngerValue >= 1;
        // TauntActor2 counts in any case, TauntActor only while the hero isn't ready. This is just
        // a starting direction, which a selector below may replace.
        if ((_hero.TauntActor2 ?? (ready ? null : _hero.TauntActor)) is { } taunting)
            vDir = Towards(taunting);

        // True from Selector0 means wait: s00 holds the skill back in a normal phase, and s01 with
        // a parameter of 0.5 does so while the team has more than half its health. An empty name
        // answers false, so a ready hero uses the skill at once. Selector3 is asked only when the
        // skill was not used here.
        if (ready && !Ask(ref vDir, row.Selector0, new(false, FP.Zero, row.Params0)))
            UseASkill();
        else if (Group.PropList.Count > 0 && Ask(ref vDir, row.Selector3, new(false, row.RotAngle3, row.Params3)))
            return;

        // This is also reached after UseASkill, because that launch needs a direction too.
        if (Phase.CurPhaseType == EPhaseType.EPT_Normal)
            Ask(ref vDir, row.Selector1, new(false, row.RotAngle1, row.Params1));
        else
            Ask(ref vDir, row.Selector2, new(_hero.CanASkill, row.RotAngle2, row.Params2));
    }

    private void DoPVPAI(ref TSVector2 vDir, NAIInfo row)
    {
        var taunting = _hero.TauntActor2;
        if (_hero.AngerValue >= 1)
        {
            if (taunting != null)
            {
                vDir = Towards(taunting);
                UseASkill();
            }

            // True means use the skill, the opposite of Selector0 in PVE, and the direction is
            // then final. On false the hero goes on to the plain choice below.
            if (Ask(ref vDir, row.Selector11, new(true, row.RotAngle11, row.Params11)))
            {
                UseASkill();
                return;
            }
        }

        // With ActivateTaunt at 0 a taunt doesn't settle the plain launch, and Selector10 is asked
        // as for any other hero.
        if (taunting != null && NGlobal.ParameterInfo.ActivateTaunt != 0)
            vDir = Towards(taunting);
        else
            Ask(ref vDir, row.Selector10, new(false, row.RotAngle10, row.Params10));
    }

    private bool Ask(ref TSVector2 vDir, string key, Stage stage)
    {
        // A key that isn't found leaves the direction untouched. An empty one simply leaves a
        // selector out, so only other names are logged; a null key would throw.
        if (_selectors.TryGetValue(key, out var selector))
            return selector(ref vDir, stage);

        if (key.Length > 0)
            Log.Error($"The AI of hero {_hero.ActorInfo.ID} names the unknown selector '{key}'.");
        return false;
    }

    private void UseASkill()
    {
        _hero.ClickASkill = true;
        _hero.PrepareASkill();
    }

    /// <summary>
    /// The length is the distance, which DoAI normalizes later. Two actors in the same place give
    /// zero, which DoAI treats as no direction.
    /// </summary>
    private TSVector2 Towards(NActor actor) => actor.FieldPlace - _hero.FieldPlace;

    private static List<NActor> Fighting(List<NActor> side) => side.FindAll(
        static a => !a.IsBarrier && a.CurState != EActorState.EAS_Dead && a.Type != EActorType.EAT_Empty);

    /// <summary>How a row asks a selector.</summary>
    /// <param name="ASkill">Launches are judged as with the active skill.</param>
    /// <param name="Step">Degrees between two launches that are tried; 0 for the usual ones.</param>
    private readonly record struct Stage(bool ASkill, FP Step, FP[] Parameters)
    {
        private static readonly FP UsualStep = 10;

        public FP StepOrUsual => TSMath.Abs(Step) <= NConstValue.Epsilon ? UsualStep : Step;
        /// <summary>
        /// A step of 0 becomes 10 and gives 36 launches, 15 gives 24, and a negative step gives
        /// none.
        /// </summary>
        public int Count => Step >= 0 ? (360 / StepOrUsual).AsInt() : 0;

        /// <summary>
        /// A row may list fewer parameters than a selector reads; the missing ones count as 0.
        /// </summary>
        public FP Parameter(int i) => i < Parameters.Length ? Parameters[i] : FP.Zero;
        public int Whole(int i) => Parameter(i).AsInt();
    }
}
