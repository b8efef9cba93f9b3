namespace Client.BattleView;

/// <summary>
/// The moments at which the tutorial may step into a battle, and the counters that its conditions read.
/// The battle stands still until a step is done.
/// </summary>
public sealed partial class NContainerGame
{
    private const int BeforeTurns = -1, PlayersTurn = 0, EnemysTurn = 1;
    private const int NoContact = -1;
    private const int ReportedRounds = 4;

    private readonly Dictionary<int, int> m_introRoundMap = [];
    private Callback? m_introDelegate;

    /// <summary>Aims for the player, who watches how it is done.</summary>
    public NFakeGesture fakeGesture { get; set; } = new();

    /// <summary>The player's turns of this phase, and the phases of this battle, counted from 1.</summary>
    public int GameRound { get; set; }
    public int GamePhase { get; set; }

    /// <summary>The turn whose beginning the tutorial has seen.</summary>
    public int GameTurnStartCount { get; set; }
    public int GameTurnState { get; set; } = BeforeTurns;

    /// <summary>True while the step runs that belongs to the moment.</summary>
    public bool GamePlayMe { get; private set; }
    public bool GameFSkill { get; set; }
    public bool GameWeakPoint { get; set; }

    /// <summary>How a hero meets an enemy, by the numbers that the steps' conditions use.</summary>
    public int GameDiffType { get; set; } = NoContact;

    public bool GameEnd { get; set; }
    public bool GameResult { get; set; }

    public void UIGuideGameStart(Callback finish)
    {
        lessons.Open();
        GameRound = GamePhase = GameTurnStartCount = 0;
        GameTurnState = BeforeTurns;
        finish();
    }

    public void UIPhaseStart(Callback finish)
    {
        GameRound = GameTurnStartCount = 0;
        GameTurnState = BeforeTurns;
        GamePhase++;
        finish();
    }

    public void UIPhaseEnd(Callback finish) => finish();

    public void UIGuideTurnMe(Callback finish)
    {
        GamePlayMe = false;
        GameTurnState = PlayersTurn;
        GameRound++;
        Report();
        HandleIntro(finish);
    }

    public void UIGuildPlayMe(Callback finish)
    {
        GamePlayMe = true;
        HandleIntro(() =>
        {
            GamePlayMe = false;
            finish();
        });
    }

    public void UIGuideTurnEnemy(Callback finish)
    {
        GamePlayMe = false;
        GameTurnState = EnemysTurn;
        Report();
        HandleIntro(finish);
    }

    public void UIGuideGameEnd(Callback finish)
    {
        GameEnd = true;
        if (Mode.Kind.IsLesson)
        {
            panelBoss.Node.SetActive(false);
            DropreWard.Node.SetActive(false);
        }

        HandleIntro(finish);
    }

    public void UIGuideCollideSame(Callback finish)
    {
        GamePlayMe = false;
        GameFSkill = true;
        HandleIntro(finish);
        GameFSkill = false;
    }

    /// <param name="iType">0 for somebody who bounces off, 1 for one who passes through, 2 for one who sticks.</param>
    public void UIGuideCollideDiff(Callback pFinish, int iType)
    {
        GamePlayMe = false;
        GameDiffType = iType;
        HandleIntro(pFinish);
        GameDiffType = NoContact;
    }

    void IBattleView.UIGuideCollideDiff(EMoveType how, Callback finish) => UIGuideCollideDiff(finish, how switch
    {
        EMoveType.EMT_Bounce => 0,
        EMoveType.EMT_Intersect => 1,
        EMoveType.EMT_Stick => 2,
        _ => NoContact,
    });

    public void UIGuideCollideWeakPoint(Callback finish)
    {
        GamePlayMe = false;
        GameWeakPoint = true;
        HandleIntro(finish);
        GameWeakPoint = false;
    }

    /// <summary>Lets scripts ask for a step at a moment of their own.</summary>
    public void UIAttackStart(Callback? pFinish) => HandleIntro(pFinish);

    /// <summary>Moments at which no step of the tutorial waits.</summary>
    public void UIFSkillState(bool start) { }

    /// <inheritdoc cref="UIFSkillState"/>
    public void UIGuideDropTreasure() { }

    /// <summary>A step is done: the battle goes on unless another one waits.</summary>
    public void CompleteIntro()
    {
        if (m_introDelegate is not { } finish || NGlobal.MIntro?.HasInGameIntro() == true)
            return;

        m_introDelegate = null;
        finish();
    }

    /// <summary>The turn in which a step was done, or -1.</summary>
    public int IntroRound(int introId) => m_introRoundMap.GetValueOrDefault(introId, -1);

    public void SetIntroRound(int introId) => m_introRoundMap[introId] = GameRound;

    public void FakeGuestureOnPress(TSVector2 delta) => fakeGesture.OnPress(delta);

    public void FakeGuestureOnDir(TSVector2 delta) => fakeGesture.OnDir(delta);

    public bool FakeGuestureOnRelease() => fakeGesture.OnRelease();

    /// <summary>How far newcomers get in their first battle.</summary>
    private void Report()
    {
        if (NGlobal.MGame.SelectLevelID == NConstValue.PVEIntroLevelID && GameRound <= ReportedRounds)
            NManagerAnalytics.Instance.EventAppsFlyer("DreamRound");
    }

    /// <summary>Shows the step that is due, or goes on at once.</summary>
    public void HandleIntro(Callback? finish)
    {
        if (NGlobal.MIntro is not { } intro || !intro.HasInGameIntro())
        {
            finish?.Invoke();
            return;
        }

        m_introDelegate = finish;
        intro.TriggerInGameIntro();
        if (gameMenu.Node.ActiveInHierarchy && !NGlobal.MBattleField.IsControlState(EControlState.ECS_GAMEEND))
            gameMenu.OnContinue();
    }
}
