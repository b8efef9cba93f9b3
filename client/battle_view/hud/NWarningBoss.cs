namespace Client.BattleView;

/// <summary>The strip that announces a boss, with the launches in which it should fall.</summary>
public sealed class NWarningBoss : Component
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public Node m_labelBG { get; set; } = null!;
    [Authored] public Label m_text { get; set; } = null!;

    protected override void OnEnable()
    {
        if (NGlobal.MBattleField is { } field)
            m_label.Text = field.RoundLimit.AsText();
    }

    /// <summary>Lessons don't count launches.</summary>
    protected override void Start()
    {
        if (NGlobal.MBattleField?.BattleFieldState?.Kind.IsLesson != true)
            return;

        foreach (var part in (ReadOnlySpan<Node>)[m_label.Node, m_labelBG, m_text.Node])
            part.SetActive(false);
    }
}
