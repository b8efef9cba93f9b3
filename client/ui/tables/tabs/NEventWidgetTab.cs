namespace Client.Ui;

/// <summary>A tab that stands for a value.</summary>
public sealed class NEventWidgetTab : NUIWidgetTab
{
    [Authored] public int m_type { get; set; } = -1;

    public int Type => m_type;
}
