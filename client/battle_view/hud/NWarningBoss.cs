namespace Client.BattleView;

/// <summary>The strip that announces a boss, with the launches in which it should fall.</summary>
public sealed class NWarningBoss : Component
{
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public Node m_labelBG { get; set; } = null!;
    [Authored] public Label m_text { get; set; } = null!;

    /// <param name="limit">How many launches there are; none in lessons and against simple bosses.</param>
    public void Show(int? limit)
    {
        m_label.Text = limit?.AsText() ?? "";
        foreach (var part in (ReadOnlySpan<Node>)[m_label.Node, m_labelBG, m_text.Node])
            part.SetActive(limit != null);
    }
}
