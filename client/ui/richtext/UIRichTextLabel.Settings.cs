/*
 * Forwards the script names to the label's own properties, so a value set under either name is
 * read back under the other. The fonts and the line limit have rules of their own: a drawn font
 * goes before a letter font, and maxLineCount and multiLine share one limit.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>A label's settings by the names that scripts know.</summary>
public partial class UIRichTextLabel
{
    public string text { get => Text; set => Text = value; }

    /// <summary>Only keeps the key, for when the label awakes.</summary>
    public string textKey { get => mTextKey; set => mTextKey = value ?? ""; }

    public bool shouldBeProcessed { get => mShouldBeProcessed; set => mShouldBeProcessed = value; }

    public BitmapFont? font { get => bitmapFont; set => bitmapFont = value; }
    public BitmapFont? bitmapFont { get => BitmapFont; set => BitmapFont = value; }
    /// <summary>
    /// Clears the drawn font as well, because ambigiousFont and defaultFontSize ask BitmapFont
    /// first and would go on using it.
    /// </summary>
    public Font? trueTypeFont { get => Font; set => (Font, BitmapFont) = (value, null); }

    /// <summary>Takes either kind.</summary>
    public object? ambigiousFont
    {
        get => (object?)BitmapFont ?? Font;
        set
        {
            // Null or an object of another type leaves both fonts as they are.
            if (value is BitmapFont drawn)
                bitmapFont = drawn;
            else if (value is Font letters)
                trueTypeFont = letters;
        }
    }

    /// <summary>It has letters to show its text with.</summary>
    public bool isValid => ambigiousFont != null;

    /// <summary>
    /// The arrow keys step by this plus SpacingY: 20 and 4 make a step of 24.
    /// </summary>
    public int defaultFontSize => BitmapFont?.DefaultSize ?? FontSize;
    public int fontSize { get => FontSize; set => FontSize = value; }
    public FontStyle fontStyle { get => FontStyle; set => FontStyle = value; }
    public Alignment alignment { get => Alignment; set => Alignment = value; }
    public LabelOverflow overflowMethod { get => Overflow; set => Overflow = value; }
    public bool shrinkToFit
    {
        get => Overflow == LabelOverflow.ShrinkContent;
        set => Overflow = value ? LabelOverflow.ShrinkContent : Overflow;
    }

    public int lineWidth { get => Width; set => Width = value; }
    public int lineHeight { get => Height; set => Height = value; }
    public bool supportEncoding { get => Encoding; set => Encoding = value; }
    public int spacingX { get => SpacingX; set => SpacingX = value; }
    public int spacingY { get => SpacingY; set => SpacingY = value; }

    /// <summary>A label that would shrink its text grows for it.</summary>
    public int maxLineCount
    {
        get => MaxLineCount;
        set
        {
            // A negative value compares as 0, so -3 on a label with limit 0 ends here without
            // resizing.
            if (Math.Max(0, value) == MaxLineCount)
                return;

            MaxLineCount = value;
            // Has to follow the new limit, because MakePixelPerfect lays the text out again and
            // keeps the larger of old and natural size.
            if (Overflow == LabelOverflow.ShrinkContent)
                MakePixelPerfect();
        }
    }

    /// <summary>
    /// Every limit but 1 reads as true. Setting true replaces a limit of 3 by 0, without the call
    /// to MakePixelPerfect that maxLineCount may make.
    /// </summary>
    public bool multiLine { get => MaxLineCount != 1; set => MaxLineCount = value ? 0 : 1; }
    public bool applyGradient { get => Gradient; set => Gradient = value; }
    public Color gradientTop { get => GradientTop; set => GradientTop = value; }
    public Color gradientBottom { get => GradientBottom; set => GradientBottom = value; }
    public LabelEffect effectStyle { get => Effect; set => Effect = value; }
    public Color effectColor { get => EffectColor; set => EffectColor = value; }
    public Vector2 effectDistance { get => EffectDistance; set => EffectDistance = value; }

    /// <summary>Kept for scripts; emoticons are sprites.</summary>
    public BitmapFont? EmotionFont { get; set; }

    public string processedText => ProcessedText;
    public Vector2 printedSize => PrintedSize;
}
