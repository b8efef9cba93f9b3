namespace Client.BattleView;

/// <summary>The short banners that announce turns, phases and bosses.</summary>
public sealed class NUIStageType : Component
{
    [Authored] public Node m_enemyPanel { get; set; } = null!;
    [Authored] public Node m_nextPanel { get; set; } = null!;
    [Authored] public Node m_startPanel { get; set; } = null!;
    [Authored] public Node m_bossCmPanel { get; set; } = null!;
    [Authored] public Node m_boosLeavePanel { get; set; } = null!;
    [Authored] public Node m_shenshouTurn { get; set; } = null!;
    [Authored] public Node m_enemyshenshouTurn { get; set; } = null!;

    public void SetActiveByStage(EStageState stageSate)
    {
        CancelInvoke();
        var (banner, seconds) = stageSate switch
        {
            EStageState.ESS_TurnAttack => (m_nextPanel, 1.4f),
            EStageState.ESS_TurnDefence => (m_enemyPanel, 1.4f),
            EStageState.ESS_StageStart => (m_startPanel, 1.4f),
            EStageState.ESS_BossWarning => (m_bossCmPanel, 2.2f),
            EStageState.ESS_BossLeave => (m_boosLeavePanel, 1.6f),
            EStageState.ESS_ShenShouTurn => (m_shenshouTurn, 1f),
            EStageState.ESS_EnemyShenShouTurn => (m_enemyshenshouTurn, 1f),
            _ => (null, 0),
        };
        CloseAll();
        if (banner is null)
            return;

        banner.SetActive(true);
        banner.Get<ClipPlayer>()?.Stop();
        banner.Get<ClipPlayer>()?.Play();
        Invoke(CloseAll, seconds);
    }

    public void CloseAll()
    {
        foreach (var panel in (ReadOnlySpan<Node>)[m_enemyPanel, m_nextPanel, m_startPanel, m_bossCmPanel, m_boosLeavePanel, m_shenshouTurn, m_enemyshenshouTurn])
            panel.SetActive(false);
    }

    protected override void Awake() => CloseAll();
}
