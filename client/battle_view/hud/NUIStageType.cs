namespace Client.BattleView;

/// <summary>The short banners that announce turns, phases and bosses.</summary>
public sealed class NUIStageType : Component
{
    private const float TurnShown = 5, Shown = 3.67f, BeastShown = 1;
    private const float TrialBossShown = 4, BossShown = 6;

    /// <summary>When the number of launches leaves a boss's banner for the counter: before the next banner, which comes after some four seconds.</summary>
    private const float TrialCountLeaves = 2, CountLeaves = 3;

    private const int LaunchesLeft = 2135, LastLaunch = 2136;

    [Authored] public Node m_enemyPanel { get; set; } = null!;
    [Authored] public Node m_nextPanel { get; set; } = null!;
    [Authored] public Node m_startPanel { get; set; } = null!;

    /// <summary>Of a trial's boss, and of all others.</summary>
    [Authored] public NWarningBoss m_practiceBossCmPanel { get; set; } = null!;
    [Authored] public NWarningBoss m_bossCmPanel { get; set; } = null!;
    [Authored] public Node m_boosLeavePanel { get; set; } = null!;

    /// <summary>In a room.</summary>
    [Authored] public Node m_myTurn { get; set; } = null!;
    [Authored] public Node m_shenshouTurn { get; set; } = null!;
    [Authored] public Node m_enemyshenshouTurn { get; set; } = null!;

    /// <summary>Tells the launches left at a boss.</summary>
    [Authored] public Label m_nextLabel { get; set; } = null!;

    /// <summary>What a boss's banner leaves out where launches don't count.</summary>
    [Authored] public Node[] bosscomes { get; set; } = [];

    private static BattleKind Kind => NGlobal.MBattleField.BattleFieldState.Kind;

    /// <summary>Surprises and rooms only count launches on the panel.</summary>
    internal static bool CountFlies => Kind is { IsShared: false, Type: not EGameType.EGT_BeCome } && NContainerGame.CountsLaunches;

    /// <summary>Shows the banner of a state. Whatever was about to close or to begin doesn't any more.</summary>
    public void SetActiveByStage(EStageState stageSate)
    {
        CancelInvoke();
        switch (stageSate)
        {
            case EStageState.ESS_TurnAttack: Show(m_nextPanel, CloseAll, TurnShown); break;
            case EStageState.ESS_TurnDefence: Show(m_enemyPanel, CloseAll, Shown); break;
            case EStageState.ESS_StageStart: Show(m_startPanel, CloseAll, Shown); break;
            case EStageState.ESS_BossLeave: Show(m_boosLeavePanel, CloseAll, Shown); break;
            case EStageState.ESS_MPVEMyTurn: Show(m_myTurn, CloseMyTurn, TurnShown); break;
            case EStageState.ESS_ShenShouTurn: Show(m_shenshouTurn, CloseShenShouTurn, BeastShown); break;
            case EStageState.ESS_EnemyShenShouTurn: Show(m_enemyshenshouTurn, CloseEnemyShenShouTurn, BeastShown); break;
            case EStageState.ESS_PracticeBoss: Warn(m_practiceBossCmPanel, CountFlies, ShowPracticeBossUI, TrialCountLeaves, TrialBossShown); break;
            case EStageState.ESS_BossWarning:
                Warn(m_bossCmPanel, CountFlies && Kind.Type != EGameType.EGT_Ancient_PVE, ShowBossUI, CountLeaves, BossShown);
                break;
        }
    }

    /// <summary>Tells the launches left; nothing once there are none.</summary>
    public void ShowLeft(int left)
    {
        m_nextLabel.Node.SetActive(left >= 0);
        m_nextLabel.Text = left > 0 ? NManagerLanguage.TextByKeyAndValue(LaunchesLeft, left)
            : left == 0 ? NManagerLanguage.TextByKeyAndValue(LastLaunch) : "";
    }

    /// <summary>All but the one of a room, which closes by itself.</summary>
    public void CloseAll()
    {
        foreach (var panel in (ReadOnlySpan<Node>)
            [m_bossCmPanel.Node, m_practiceBossCmPanel.Node, m_startPanel, m_nextPanel, m_enemyPanel, m_boosLeavePanel, m_nextLabel.Node, m_shenshouTurn, m_enemyshenshouTurn])
        {
            panel.SetActive(false);
        }
    }

    public void CloseMyTurn() => m_myTurn.SetActive(false);

    public void CloseShenShouTurn() => m_shenshouTurn.SetActive(false);

    public void CloseEnemyShenShouTurn() => m_enemyshenshouTurn.SetActive(false);

    public void ShowBossUI() => Move(m_bossCmPanel);

    public void ShowPracticeBossUI() => Move(m_practiceBossCmPanel);

    protected override void Awake()
    {
        CloseAll();
        CloseMyTurn();
    }

    private void Show(Node banner, Action close, float after)
    {
        banner.SetActive(true);
        banner.Get<ClipPlayer>()?.Play();
        Invoke(close, after);
    }

    private void Warn(NWarningBoss banner, bool counts, Action fly, float flies, float shown)
    {
        foreach (var part in bosscomes)
            part.SetActive(counts);
        Show(banner.Node, CloseAll, shown);
        Invoke(fly, flies);
    }

    /// <summary>Lets the number of launches fly from a boss's banner to the counter.</summary>
    private static void Move(NWarningBoss banner)
    {
        if (!CountFlies)
            return;

        banner.Node.GetBelow<NNumberAnimation>()?.TargetNumber = 0;
        NContainerGame.Instance?.playerControl.ReceiveRank(NGlobal.MBattleField.RoundLimit, NContainerGame.ManyColor, banner.m_label.Node.Position);
    }
}
