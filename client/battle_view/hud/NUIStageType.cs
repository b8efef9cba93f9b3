namespace Client.BattleView;

/// <summary>The short banners that announce turns, phases and bosses.</summary>
public sealed class NUIStageType : Component
{
    private const float ShownFor = 1;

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
        var banner = stageSate switch
        {
            EStageState.ESS_TurnAttack => m_nextPanel,
            EStageState.ESS_TurnDefence => m_enemyPanel,
            EStageState.ESS_StageStart => m_startPanel,
            EStageState.ESS_BossWarning or EStageState.ESS_PracticeBoss => m_bossCmPanel,
            EStageState.ESS_BossLeave => m_boosLeavePanel,
            EStageState.ESS_ShenShouTurn => m_shenshouTurn,
            EStageState.ESS_EnemyShenShouTurn => m_enemyshenshouTurn,
            _ => null,
        };
        CloseAll();
        if (banner is null)
            return;

        banner.SetActive(true);
        banner.Get<ClipPlayer>()?.Stop();
        banner.Get<ClipPlayer>()?.Play();
        Invoke(CloseAll, ShownFor);
    }

    public void CloseAll()
    {
        foreach (var panel in (ReadOnlySpan<Node>)[m_enemyPanel, m_nextPanel, m_startPanel, m_bossCmPanel, m_boosLeavePanel, m_shenshouTurn, m_enemyshenshouTurn])
            panel.SetActive(false);
    }

    protected override void Awake() => CloseAll();
}
