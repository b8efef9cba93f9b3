using System.Numerics;

namespace Client.Ui;

/// <summary>A label's settings by the names that scripts know.</summary>
public partial class UIRichTextLabel
{
    public string text { get => Text; set => Text = value; }

    public int fontSize { get => FontSize; set => FontSize = value; }
    public FontStyle fontStyle { get => FontStyle; set => FontStyle = value; }
    public Alignment alignment { get => Alignment; set => Alignment = value; }
    public LabelOverflow overflowMethod { get => Overflow; set => Overflow = value; }
    public bool supportEncoding { get => Encoding; set => Encoding = value; }
    public int spacingX { get => SpacingX; set => SpacingX = value; }
    public int spacingY { get => SpacingY; set => SpacingY = value; }
    public int maxLineCount { get => MaxLineCount; set => MaxLineCount = value; }
    public bool multiLine { get => MaxLineCount != 1; set => MaxLineCount = value ? 0 : 1; }
    public bool applyGradient { get => Gradient; set => Gradient = value; }
    public Color gradientTop { get => GradientTop; set => GradientTop = value; }
    public Color gradientBottom { get => GradientBottom; set => GradientBottom = value; }
    public LabelEffect effectStyle { get => Effect; set => Effect = value; }
    public Color effectColor { get => EffectColor; set => EffectColor = value; }
    public Vector2 effectDistance { get => EffectDistance; set => EffectDistance = value; }
    public string processedText => ProcessedText;
    public Vector2 printedSize => PrintedSize;
}
