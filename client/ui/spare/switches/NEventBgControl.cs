/*
 * Shows by colours and an optional point whether a function is open. OnStart paints once in any
 * case; afterwards Event repaints only when the answer differs from m_isDisplay, which
 * ControlBackground keeps up to date.
 */
namespace Client.Ui;

/// <summary>Greys a button as long as the player may not use what it leads to.</summary>
public sealed class NEventBgControl : NEventFunctionOpen
{
    private bool m_isDisplay;

    [Authored] public Sprite m_bg { get; set; } = null!;
    [Authored] public Label m_label { get; set; } = null!;
    [Authored(Optional = true)] public Node? m_point { get; set; }
    [Authored] public Color color_gray { get; set; } = new(131, 131, 131);
    [Authored] public Color color_normal { get; set; } = Color.White;

    public override void Event()
    {
        bool open = FunctionIsOpen();
        if (open != m_isDisplay)
            ControlBackground(open);
    }

    public void ControlBackground(bool display)
    {
        m_isDisplay = display;
        m_bg.Color = m_label.Color = display ? color_normal : color_gray;
        m_point?.SetActive(display);
    }

    protected override void OnStart()
    {
        // Painted without comparing: m_isDisplay starts as false, so Event alone would leave a
        // closed function in its authored colours.
        ControlBackground(FunctionIsOpen());
        base.OnStart();
    }
}
