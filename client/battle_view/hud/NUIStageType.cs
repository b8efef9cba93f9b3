using System.Collections;

namespace Client.BattleView;

/// <summary>The short banners that announce turns, phases and bosses.</summary>
public sealed class NUIStageType : Component
{
    private const float ShownFor = 1;
    private const float BossShownFor = 6;

    /// <summary>There is more to read in it than in a banner. A touch of the field closes it sooner.</summary>
    private const float LeftShownFor = 2;

    /// <summary>When the number of launches leaves the strip for the counter.</summary>
    private const float CountLeaves = 3.4f;

    private const int LaunchesLeft = 2135;
    private const int LastLaunch = 2136;

    [Authored] public Node m_enemyPanel { get; set; } = null!;
    [Authored] public Node m_nextPanel { get; set; } = null!;
    [Authored] public Node m_startPanel { get; set; } = null!;
    [Authored] public NWarningBoss m_bossCmPanel { get; set; } = null!;
    [Authored] public Node m_boosLeavePanel { get; set; } = null!;
    [Authored] public Node m_shenshouTurn { get; set; } = null!;
    [Authored] public Node m_enemyshenshouTurn { get; set; } = null!;

    /// <summary>Stands below the banner of a turn against a boss.</summary>
    [Authored] public Label m_nextLabel { get; set; } = null!;

    public void SetActiveByStage(EStageState stageSate)
    {
        CancelInvoke();
        bool boss = stageSate is EStageState.ESS_BossWarning or EStageState.ESS_PracticeBoss;
        var banner = stageSate switch
        {
            EStageState.ESS_TurnAttack or EStageState.ESS_MPVEMyTurn => m_nextPanel,
            EStageState.ESS_TurnDefence => m_enemyPanel,
            EStageState.ESS_StageStart => m_startPanel,
            EStageState.ESS_BossLeave => m_boosLeavePanel,
            EStageState.ESS_ShenShouTurn => m_shenshouTurn,
            EStageState.ESS_EnemyShenShouTurn => m_enemyshenshouTurn,
            _ => boss ? m_bossCmPanel.Node : null,
        };
        CloseAllBut(banner);
        if (banner is null)
            return;

        // A turn is announced before the creatures of a side act and again before its hero. Often that is at once.
        if (!banner.ActiveSelf)
        {
            banner.SetActive(true);
            banner.Get<ClipPlayer>()?.Stop();
            banner.Get<ClipPlayer>()?.Play();
        }

        Invoke(() => banner.SetActive(false), boss ? BossShownFor : ShownFor);
    }

    /// <summary>Announces a boss. The number of launches flies from the strip to the counter.</summary>
    public void WarnOfBoss(int? limit, NUIPlayerControl counter)
    {
        m_bossCmPanel.Show(limit);
        if (limit is { } launches)
            Invoke(() => counter.ReceiveRank(launches, m_bossCmPanel.m_label.Node.Position), CountLeaves);
    }

    /// <summary>Tells the launches left below the banner; nothing once there are none.</summary>
    public void ShowLeft(int left)
    {
        m_nextLabel.Node.SetActive(left >= 0);
        if (left < 0)
            return;

        m_nextLabel.Text = left > 0 ? NManagerLanguage.TextByKeyAndValue(LaunchesLeft, left) : NManagerLanguage.TextByKeyAndValue(LastLaunch);
        Invoke(CloseAll, LeftShownFor);
    }

    public void CloseAll() => CloseAllBut(null);

    protected override void Awake() => CloseAll();

    private void CloseAllBut(Node? banner)
    {
        foreach (var panel in (ReadOnlySpan<Node>)
            [m_enemyPanel, m_nextPanel, m_startPanel, m_bossCmPanel.Node, m_boosLeavePanel, m_nextLabel.Node, m_shenshouTurn, m_enemyshenshouTurn])
        {
            if (panel != banner)
                panel.SetActive(false);
        }
    }
}
