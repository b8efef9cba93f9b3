using System.Numerics;

namespace Client.BattleView;

/// <summary>Shows a battle: hands what it tells on to figures, effects, scenery, camera and panels.</summary>
public sealed partial class NContainerGame : NViewContainerBase, IBattleView
{
    internal const string AngerSpark = "bolt_brass";
    private const int SimpleBoss = 1;
    private const int PartOfLevel = 94;
    private static readonly Double3 BelowRivals = new(-114, 416, 0);

    private readonly List<NShenShouAnger> _sparks = [];
    private int _phase;
    private bool _filled;
    private double _stillFrom;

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

    /// <summary>What the numbers of each unit are copied from.</summary>
    [Authored] public Node hitNumObj { get; set; } = null!;

    [Authored] public Node hitNumObjGroup { get; set; } = null!;

    [Authored] public NShenShouAnger shenshouAngerObj { get; set; } = null!;

    /// <summary>What the skills over the heroes' heads are copied from.</summary>
    [Authored] public Node skillMark { get; set; } = null!;

    /// <summary>Told when the battle is over and its result known.</summary>
    public Action<LevelEndData?>? Finished { get; set; }

    /// <summary>The battle that is on the screen.</summary>
    public static new NContainerGame? Instance => NViewContainerBase.Instance as NContainerGame;

    public bool SpedUp => NGlobal.MGame is { AutoAttack: true, SpeedUp: true };

    public bool Ready => scenery.AssembleEnd;

    private static NActorGroup Group => NGlobal.MPhase.ActorGroup;
    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;

    public void PreBake(NSysPhaseInfo phase, NSysPhaseInfo? next) => Node.GetOrAdd<BattleBake>().Begin(phase, next);

    public ActorLooks Dress(NActor actor) => new FigureLooks(actor, this);

    public ActionLooks Dress(NActionObj action) => new SkillLooks(action);

    public NNumItem? NewNumbers()
    {
        var item = hitNumObj.Clone(hitNumObjGroup);
        item.SetActive(true);
        return item.Get<NNumItem>();
    }

    public Picture NewSkillMark(string icon)
    {
        var mark = skillMark.Clone(hitNumObjGroup).Get<Picture>()!;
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
        stageType.SetActiveByStage(state);
        if (state is EStageState.ESS_TurnAttack or EStageState.ESS_TurnDefence)
            BloodShow();
        if (state is EStageState.ESS_BossWarning or EStageState.ESS_PracticeBoss)
            stageType.WarnOfBoss(CountsLaunches ? NGlobal.MBattleField.RoundLimit : null, playerControl);
        if (state == EStageState.ESS_BossWarning)
            NGlobal.MAudio?.PlayBGM(EBGMType.EBGMT_Boss);
        else if (state == EStageState.ESS_Win)
            ShowEnd(victory, win: 1, "battlewin");
        else if (state == EStageState.ESS_Lose)
            ShowEnd(failure, win: 0, "battlelose");
        else if (state == EStageState.ESS_Quit)
            ShowEnd(leaving, win: 0);
        else if (state == EStageState.ESS_End)
            ShowEnd(ending, win: 1);
    }

    public void TurnShowPhaseLabel(int phase, int phases)
    {
        _phase = phase;
        playerControl.m_phaseLabel.Text = NGlobal.MGame.GetLevelTitle(NGlobal.MGame.SelectLevelID)
            + (phases > 1 ? NManagerLanguage.TextByKeyAndValue(PartOfLevel, Math.Min(phase + 1, phases), phases) : "");
    }

    public void PhaseBegins(bool last)
    {
        if (!Mode.IsRealTime)
            scenery.SetInvisibleBlock(last);
        if (!_filled || Mode is NAPVPState)
        {
            bool attacks = Mode.ThisActorSide == EActorSide.EAS_Attack;
            pvpBlood.Node.SetActive(Mode.IsPVP);
            // Players drop nothing: the heroes of the other side take the place of the counters, and the title stands below them.
            DropreWard.Node.SetActive(!Mode.IsPVP);
            playerControl.phase.SetActive(!(Mode.IsPVP && Mode.IsReplay));
            if (Mode.IsPVP)
                playerControl.phase.LocalPosition = BelowRivals;
            Team(attacks).Fill(Group.AttackList, Group.ShenShou);
            if (Mode.IsPVP)
                Team(!attacks).Fill(Group.DefenceList, Group.EnemyShenShou);
        }

        _filled = true;
        SetPlayerItemColorAndName();
        if (NGlobal.MPhase.ActiveBoss.Count > 0)
            playerControl.MakeRoom(NGlobal.MPhase.ActiveBoss.Count);
        ShowBosses();
    }

    public void FieldAdvances(FP distance, FP seconds)
    {
        // The battle stays where it is, and the world goes by: a whole piece of scenery for each phase.
        double depth = scenery.Depth, goal = -_phase * depth;
        if (_phase == 0)
            way.LocalPosition = new(0, 0, distance.AsDouble());
        else
            Node.Get<NTerrain>()?.MoveOn(seconds.AsFloat());
        scenery.NextVisibleBlock(new(0, 0, way.LocalPosition.Z - goal));
        Move.To(way, new(0, 0, goal), seconds.AsFloat(), Ease.QuadInOut, local: true);
    }

    public void CameraRotates(bool toAttack, FP seconds)
    {
        track.MoveNow(toAttack, room: Mode.IsRealTime);
        if (Mode.IsRealTime && !toAttack)
            scenery.Node.LocalEuler = new(0, 180, 0);
        Invoke(track.MoveEnd, seconds.AsFloat());
    }

    public void Arrives(NActor actor)
    {
        var parameters = NGlobal.ParameterInfo;
        NGlobal.MEffect?.PlayEffect(actor.Node, parameters.AppearEffect, ESizeType.EST_1, Quaternion.Identity);
        PlaySound(parameters.AppearAudio);
    }

    public void Disappears(NActor actor) =>
        NGlobal.MEffect?.PlayEffect(actor.Node, NGlobal.ParameterInfo.DisappearEffect, ESizeType.EST_0, Quaternion.Identity);

    public void UpdateTurn(int bossTurns)
    {
        if (!CountsLaunches)
            return;

        int left = NGlobal.MBattleField.RoundLimit - bossTurns;
        playerControl.SetRankNum(left);
        if (!Mode.Kind.IsAncient)
            stageType.ShowLeft(left);
    }

    public void BeginTurn(int index, bool own) => Team(own).BeginTurn(index);

    public void ResetTurn()
    {
        playerControl.ResetTurn();
        pvpBlood.ResetTurn();
    }

    public void SetHeroAttack(int index, FP anger, bool own) => Team(own).SetHeroAttack(index, anger.AsFloat());

    public void BloodUpdate(FP current, FP sum, bool own) => Team(own).SetBlood(current.AsFloat(), sum.AsFloat());

    public void BloodShow() => playerControl.trackslider.isshow = pvpBlood.trackslider.isshow = true;

    public void BeastAnger(NActorShenShou beast, int slot, FP anger, FP cost) =>
        Team(own: beast.ActorSide == Mode.ThisActorSide).shenshouControl.ShowAnger(slot, anger.AsFloat(), cost.AsFloat());

    public void FeedBeast(NActorShenShou beast, NActor hero)
    {
        var spark = _sparks.Find(static s => !s.Node.ActiveSelf);
        if (spark is null)
            _sparks.Add(spark = shenshouAngerObj.Node.Clone(hitNumObjGroup).Get<NShenShouAnger>()!);
        spark.SetShenShou(hero.Node.Position, Team(own: beast.ActorSide == Mode.ThisActorSide).shenshouControl.ShenShouIcon.Node);
    }

    public void BossHealth() => ShowBosses();

    public void BossSkills(NActorBoss boss) => panelBoss.RefreshFSkill(boss);

    public void AddCombo(FP damage) => panelCombo.Add(damage.AsFloat());

    public void DropAnger(TSVector from, NActor to)
    {
        if (NGlobal.MEffect?.PlayEffect(to.Node, AngerSpark, ESizeType.EST_1, Quaternion.Identity, vPos: from.ToVector2().OnGround()) is not { } spark)
            return;

        spark.UpdateTransform = false;
        spark.Node.LocalScale = new(0.6f);
        Move.To(spark.Node, to.Node.Position, 0.9f, Ease.QuadIn, done: () =>
        {
            spark.UpdateTransform = true;
            spark.Stop(false);
            NGlobal.MAudio?.PlayAudio("comerage");
        });
    }

    public void ShakeCamera(TSVector amplitude, FP seconds) =>
        Shake(new(amplitude.x.AsFloat(), amplitude.y.AsFloat(), amplitude.z.AsFloat()), seconds.AsFloat());

    /// <summary>Lets a strong blow be felt, unless the table shakes already or somebody aims.</summary>
    public void Jolt()
    {
        if (Time.Now >= _stillFrom && NGlobal.MPhase.ActiveActor?.CurState != EActorState.EAS_Aim)
            Shake(new(0.06f, 0.02f, 0.06f), 0.2f);
    }

    public void FinalBlow() => eye.Do();

    public void ShowTip(string key) => OpenCNFormatTips(key);

    public void ShowOnField(string effect) => NGlobal.MEffect?.PlayEffect(Node, effect, ESizeType.EST_1, Quaternion.Identity);

    public void OpenMenu(bool withMenu) => OpenMenu(NIntent.With(("Menu", withMenu)));

    public override bool CanKeyBackPanel(ref bool flag) => IsMessageOpen();

    public void ToggleMenu()
    {
        if (gameMenu.CanContinue)
            gameMenu.OnContinue();
        else
            playerControl.BCMenu();
    }

    /// <summary>The line to a room was lost, and with it the battle.</summary>
    public override void GameSocketCloseLocalPush(string? name, object? results)
    {
        NManagerNet.Instance.Close(ENetType.Lobby);
        CreateInfo(NManagerLanguage.TextByKeyAndValue("online_error_neterror"), EMessageType.EMT_ONEBTN, static () => NGlobal.MScene.OpenLobbyScene());
    }

    /// <summary>The server doesn't take what the battle has told, so there will be no result to show.</summary>
    public async void Abandon()
    {
        // The player may be reading why.
        if (!IsMessageOpen())
            CreateInfo(NManagerLanguage.TextByKeyAndValue("battle_refused"), EMessageType.EMT_ONEBTN);
        await Wait.Until(() => !IsMessageOpen(), Node);
        if (NGlobal.MScene.TopSceneName() == NManagerScene.Battle)
            NGlobal.MScene.OpenLobbyScene();
    }

    public void PlaySound(string audio) => NGlobal.MAudio?.PlayAudio(audio);

    public async void BackToLobby(FP afterSeconds)
    {
        SoftenMusic();
        await Wait.Real(afterSeconds.AsFloat(), Node);
        Finished?.Invoke(null);
    }

    protected override void Start()
    {
        base.Start();
        gestures.DGPickUp += PickUp;
        RegisterPanels();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        NManagerNet.Instance.CleanPush(ENetType.Game);
    }

    /// <summary>Whoever turns to something else finds the menu open.</summary>
    protected override void OnApplicationPause(bool paused)
    {
        if (paused && _filled && Mode.Rules.LevelID != NConstValue.PVEIntroLevelID)
            playerControl.BCMenu();
    }

    /// <summary>Stars depend on the launches at a boss; lessons, trials, simple bosses, rooms and levels without a limit have none.</summary>
    private static bool CountsLaunches => !Mode.IsRealTime && Field.RoundLimit > 0 && Mode.Kind.CountsLaunches
        && NGlobal.MapInfoList[Mode.Rules.LevelID] is { BossType: not SimpleBoss };

    private TeamPanel Team(bool own) => own ? playerControl : pvpBlood;

    private static void SoftenMusic() => NGlobal.MAudio?.BGMVolume(NGlobal.ParameterInfo.BGMPauseVolume.AsFloat());

    private void ShowEnd(NUIResultPanel panel, int win, string sound = "")
    {
        LeaveMenu();
        panel.OpenPanel(NIntent.With(("win", win)));
        SoftenMusic();
        BloodShow();
        PlaySound(sound);
    }

    /// <summary>The battle has ended while the player was in the menu.</summary>
    private void LeaveMenu()
    {
        if (gameMenu.CanContinue)
            gameMenu.OnContinue();
    }

    private void Shake(Vector3 amount, float seconds)
    {
        _stillFrom = Time.Now + seconds;
        Move.Shake(eye.Node, amount, seconds);
    }

    private void ShowBosses() => panelBoss.Show(NGlobal.MPhase.ActiveBoss, NGlobal.MPhase.PhaseInfo.BossHPCount);
}
