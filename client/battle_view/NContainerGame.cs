/*
 * Takes what the battle tells through IBattleView and passes it on to panels, scenery, effects and
 * audio. ChangeStageState turns a stage into titles, end panels, boss display and counters;
 * PhaseBegins fills the team panels and resets the count of bosses. They share _filled,
 * _bossesStand and BossIndex: bosses are first shown at ESS_BossUI, and phases after that show
 * theirs as soon as they begin. Start connects the pick-up gesture and sets off the loading of the
 * panels.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>Shows a battle: hands what it tells on to figures, effects, scenery, camera and panels.</summary>
public sealed partial class NContainerGame : NViewContainerBase, IBattleView
{
    internal const string AngerSpark = "bolt_brass";
    private const int PartOfLevel = 94;
    private static readonly Double3 BelowRivals = new(-114, 416, 0);
    private static readonly Vector3 AboveFigure = new(0, 40, 0);

    private int _phase;
    /// <summary>
    /// Set once PhaseBegins has filled the teams; until then a pause of the application opens no
    /// menu.
    /// </summary>
    private bool _filled;
    /// <summary>
    /// Set by the first ESS_BossUI and kept from then on. It lets BossHealth through and makes
    /// PhaseBegins show the bosses itself.
    /// </summary>
    private bool _bossesStand;
    private bool _left;

    [Authored] public NSceneManagerRealTime scenery { get; set; } = null!;

    /// <summary>Holds the scenery and moves it past the battle.</summary>
    [Authored] public Node way { get; set; } = null!;

    [Authored] public NCameraEffect eye { get; set; } = null!;
    [Authored] public NCameraTrack track { get; set; } = null!;
    [Authored] public NGestureIngame gestures { get; set; } = null!;
    [Authored] public NUIInputControl inputControl { get; set; } = null!;
    [Authored] public NUIPlayerControl playerControl { get; set; } = null!;
    [Authored] public NUIPVPBlood pvpBlood { get; set; } = null!;
    [Authored] public NUIPanelBoss panelBoss { get; set; } = null!;
    [Authored] public NUIGuilderDamageShow guildDamageShow { get; set; } = null!;
    [Authored] public NUIPanelCombo panelCombo { get; set; } = null!;
    [Authored] public NUIStageType stageType { get; set; } = null!;
    [Authored] public NUIGameMenu gameMenu { get; set; } = null!;
    [Authored] public NUIResultPanel victory { get; set; } = null!;
    [Authored] public NUIResultPanel failure { get; set; } = null!;

    /// <summary>The end of a battle that can't be lost.</summary>
    [Authored] public NUIResultPanel ending { get; set; } = null!;

    /// <summary>The end of one that the player has left.</summary>
    [Authored] public NUIResultPanel leaving { get; set; } = null!;

    [Authored] public NUIGameUIPanel gameUIpanel { get; set; } = null!;

    /// <summary>Told when the battle is over and its result known.</summary>
    public Action<LevelEndData?>? Finished { get; set; }

    /// <summary>The battle that is on the screen.</summary>
    public static new NContainerGame? Instance => NViewContainerBase.Instance as NContainerGame;

    /// <summary>
    /// Needs both switches on; without a game the pattern gives false instead of failing.
    /// </summary>
    public bool SpedUp => NGlobal.MGame is { AutoAttack: true, SpeedUp: true };

    public bool Ready => scenery.AssembleEnd;

    private static NActorGroup Group => NGlobal.MPhase.ActorGroup;
    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;

    public void PreBake(NSysPhaseInfo phase, NSysPhaseInfo? next) => Node.GetOrAdd<BattleBake>().Begin(phase, next);

    public ActorLooks Dress(NActor actor) => new FigureLooks(actor, this);

    public ActionLooks Dress(NActionObj action) => new SkillLooks(action);

    public Picture NewSkillMark(string icon)
    {
        // The picture is handed out without waiting for the callback that sets its texture, so it
        // may be bare at first.
        var mark = gameUIpanel.CreateSkillItem();
        NManagerGame.LoadSkillIcon(icon, texture => mark.Texture = texture);
        return mark;
    }

    /// <summary>Where the panels show a place of the field.</summary>
    public static Vector3 OnHud(Double3 place) => Camera.Main is { } camera
        ? camera.WorldToScreen(place) with { Z = 0 } - new Vector3(Screen.Width / 2, Screen.Height / 2, 0)
        : Vector3.Zero;

    public void ChangeStageState(EStageState state)
    {
        WatchForHesitation(state);
        switch (state)
        {
            case EStageState.ESS_None: stageType.CloseAll(); break;
            // A win and a loss hand their panel a number, 1 or 0; the two ends below pass none, so
            // their panels open with a null intent.
            case EStageState.ESS_Win: ShowEnd(victory, win: 1, "battlewin"); break;
            case EStageState.ESS_Lose: ShowEnd(failure, win: 0, "battlelose"); break;
            case EStageState.ESS_Quit: ShowEnd(leaving); break;
            case EStageState.ESS_End: ShowEnd(ending); break;
            case EStageState.ESS_BossUI:
                // The flag has to come first, since BossHealth, reached through MeetBosses,
                // returns while it is false. PhaseBegins puts BossIndex at -1, so the first boss
                // stage of a phase makes it 0 and the next 1.
                _bossesStand = true;
                BossIndex++;
                MeetBosses();
                break;
            default: stageType.SetActiveByStage(state); break;
        }

        if (state is EStageState.ESS_TurnAttack or EStageState.ESS_TurnDefence)
            BloodShow();
        if (state is EStageState.ESS_BossWarning or EStageState.ESS_PracticeBoss)
        {
            // With no launch used, what is left equals RoundLimit: a limit of 5 shows 5 in
            // SomeColor, one of 3 shows 3 in FewColor. Where CountsLaunches is false, the number
            // stays untouched.
            UpdateTurn(0);
            // The counter shows when the number has flown there.
            if (NUIStageType.CountFlies)
                playerControl.m_RankText.SetActive(false);
        }

        if (state == EStageState.ESS_BossWarning)
            NGlobal.MAudio?.PlayBGM(EBGMType.EBGMT_Boss);
    }

    public void TurnShowPhaseLabel(int phaseIndex, int allphase)
    {
        _phase = phaseIndex;
        int battle = NGlobal.MGame.AncientPackage.times;
        // The switch binds tighter than the plus, so its text is appended to the title. The last
        // arm counts from 1 and stops at the total: index 0 of 3 gives 1 and 3, index 3 of 3 still
        // gives 3 and 3.
        playerControl.m_phaseLabel.Text = NGlobal.MGame.GetLevelTitle(NGlobal.MGame.SelectLevelID) + Mode.Kind.Type switch
        {
            // The titles of these tell already which fight it is.
            EGameType.EGT_PVP or EGameType.EGT_GodRoad or EGameType.EGT_DemonTower => "",
            EGameType.EGT_Ancient_PVE or EGameType.EGT_Ancient_PVP => "-" + NManagerLanguage.TextByKeyAndValue($"Ancient_Battle{battle}", battle),
            _ => NManagerLanguage.TextByKeyAndValue(PartOfLevel, Math.Min(phaseIndex + 1, allphase), allphase),
        };
    }

    public void PhaseBegins(bool last)
    {
        if (!Mode.IsRealTime)
            scenery.SetInvisibleBlock(last);
        // The panels are filled at the first phase and then left alone, except in NAPVPState,
        // where they are filled again at each phase.
        if (!_filled || Mode is NAPVPState)
        {
            bool attacks = Mode.ThisActorSide == EActorSide.EAS_Attack;
            pvpBlood.Node.SetActive(Mode.IsPVP);
            // Players drop nothing: the heroes of the other side take the place of the counters, and the title stands below them.
            DropreWard.Node.SetActive(!Mode.IsPVP);
            playerControl.phase.SetActive(!(Mode.IsPVP && Mode.IsReplay));
            if (Mode.IsPVP)
                playerControl.phase.LocalPosition = BelowRivals;
            // Team(true) is the player's own panel. If the player defends, attacks is false, so
            // the attackers go to pvpBlood and the defenders below to playerControl. Outside PVP
            // the second fill is left out, as pvpBlood is hidden.
            Team(attacks).Fill(Group.AttackList, Group.ShenShou);
            if (Mode.IsPVP)
                Team(!attacks).Fill(Group.DefenceList, Group.EnemyShenShou);
        }

        _filled = true;
        SetPlayerItemColorAndName();
        // Must follow the fill and precede the next ESS_BossUI, which counts up from here.
        // MeetBosses doesn't touch the index.
        BossIndex = -1;
        if (_bossesStand)
            MeetBosses();
    }

    public void Arrives(NActor actor)
    {
        var parameters = NGlobal.ParameterInfo;
        NGlobal.MEffect?.PlayEffect(actor.Node, parameters.AppearEffect, ESizeType.EST_1, Quaternion.Identity);
        PlaySound(parameters.AppearAudio);
    }

    public void Disappears(NActor actor) =>
        NGlobal.MEffect?.PlayEffect(actor.Node, NGlobal.ParameterInfo.DisappearEffect, ESizeType.EST_0, Quaternion.Identity);

    public void ShowTip(string key) => OpenCNFormatTips(key);

    public void ShowOnField(string effect) => NGlobal.MEffect?.PlayEffect(Node, effect, ESizeType.EST_1, Quaternion.Identity);

    public void PlaySound(string audio) => NGlobal.MAudio?.PlayAudio(audio);

    protected override void Start()
    {
        base.Start();
        gestures.DGPickUp += PickUp;
        // Runs on after Start has returned, so the fight panels may still be missing when the
        // first calls arrive.
        RegisterPanels();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        NManagerNet.Instance.CleanPush(ENetType.Game);
    }
}
