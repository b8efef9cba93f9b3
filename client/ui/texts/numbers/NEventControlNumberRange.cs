namespace Client.Ui;

/// <summary>Lets the player choose a quantity with buttons. The panel pushes its range.</summary>
public sealed class NEventControlNumberRange : NTreeLeaf
{
    private int m_number;
    private int m_numberMax;
    private int m_numberMin;

    [Authored] public Label label { get; set; } = null!;

    /// <summary>The key that gets the chosen quantity.</summary>
    [Authored] public string eventNumberChange { get; set; } = "";

    /// <summary>Shows the most that can be had as well.</summary>
    [Authored] public bool needShowTwoNumber { get; set; } = true;

    [Authored] public int m_numberStep { get; set; } = 1;

    public int Number
    {
        get => m_number;
        set
        {
            m_number = value;
            label.Text = needShowTwoNumber ? $"{value} / {m_numberMax}" : value.AsText();
            Push(eventNumberChange, value);
        }
    }

    /// <summary>Takes the range from the panel and begins with the least.</summary>
    public void SetData()
    {
        m_numberMax = Value("_maxNumber").AsInt() ?? 0;
        m_numberMin = Value("_minNumber").AsInt() ?? 0;
        Number = m_numberMin;
    }

    public void ButtonAdd()
    {
        if (m_number + m_numberStep <= m_numberMax)
            Number = m_number + m_numberStep;
    }

    public void ButtonSub()
    {
        if (m_number - m_numberStep >= m_numberMin)
            Number = m_number - m_numberStep;
    }

    public void ToMax() => Number = m_numberMax;

    protected override void TreeData(string? eventKey, object? data) => SetData();
}
