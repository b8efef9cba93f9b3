/*
 * Switches a tab between its two looks whenever State is set. The setter shows one of two nodes
 * and hides the other, then has Dress restyle the label if there is one. Clicks don't change State
 * here; they run the base handling and then trigger the intro, if one exists.
 */
namespace Client.Ui;

/// <summary>One of a row of tabs; it looks chosen or not.</summary>
public class NUIWidgetTab : NUIWidget
{
    private const int EnglishFontSize = 22;

    private static readonly Color Chosen = Color.White;
    private static readonly Color ChosenEdge = new(111, 53, 44);
    private static readonly Color Other = new(223, 203, 178);
    private static readonly Color OtherEdge = new(67, 54, 51);

    private bool m_bState;

    [Authored] public Node m_pActive { get; set; } = null!;
    [Authored] public Node m_pInactive { get; set; } = null!;
    [Authored(Optional = true)] public Label? m_Label { get; set; }
    [Authored] public int fontSize { get; set; } = 24;

    /// <summary>The label's; 0 for that of its letters.</summary>
    [Authored] public int height { get; set; }

    public virtual bool State
    {
        get => m_bState;
        set
        {
            // Stored before Dress runs, since Dress picks the colours from this field.
            m_bState = value;
            m_pActive.SetActive(value);
            m_pInactive.SetActive(!value);
            if (m_Label is { } label)
                Dress(label);
        }
    }

    protected internal override void OnClick()
    {
        base.OnClick();
        NGlobal.MIntro?.TriggerIntro();
    }

    private void Dress(Label label)
    {
        if (NGameConfig.Language == ESystemLanguage.English)
            fontSize = EnglishFontSize;
        // Runs after the English size is set, so an unset height becomes 22 there, else 24 by
        // default. The result is kept for later calls.
        if (height < 1)
            height = fontSize;
        (label.Effect, label.Height, label.FontSize) = (LabelEffect.Outline, height, fontSize);
        (label.Color, label.EffectColor) = m_bState ? (Chosen, ChosenEdge) : (Other, OtherEdge);
    }
}
