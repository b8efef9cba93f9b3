using System.Numerics;

namespace Engine;

public partial class Label
{
    private const int Unlimited = 1000000;

    private const int SmallestFontSize = 2;

    /// <summary>Tells the text engine everything about this label, until another label does the same.</summary>
    protected void Prepare(int printedFontSize)
    {
        QuillRichText.bitmapFont = BitmapFont;
        QuillRichText.dynamicFont = BitmapFont is null ? Font : null;
        QuillRichText.oFontSize = FontSize;
        QuillRichText.pixelDensity = 1;
        QuillRichText.fontStyle = FontStyle;
        QuillRichText.alignment = Alignment != Alignment.Automatic ? Alignment : Pivot.Offset().X switch
        {
            0 => Alignment.Left,
            1 => Alignment.Right,
            _ => Alignment.Center,
        };
        (QuillRichText.rectWidth, QuillRichText.rectHeight) = base.Size;
        QuillRichText.maxLines = MaxLineCount;
        QuillRichText.encoding = Encoding;
        QuillRichText.spacingX = SpacingX;
        QuillRichText.spacingY = SpacingY;
        QuillRichText.tint = Color.White;
        QuillRichText.gradient = Gradient;
        QuillRichText.gradientTop = GradientTop;
        QuillRichText.gradientBottom = GradientBottom;
        QuillRichText.premultiply = false;
        QuillRichText.symbolStyle = SymbolStyle.None;
        QuillRichText.richTextPrefabs = null;
        QuillRichText.richTextEmotions = null;
        QuillRichText.onlyEmotion = false;
        QuillRichText.spread = 0;
        PrepareSymbols();
        SetLetterSize(printedFontSize);
    }

    /// <summary>Tells the text engine what else than letters the text may hold.</summary>
    protected virtual void PrepareSymbols()
    {
    }

    /// <summary>Puts line breaks where the widget needs them; false when it needs some.</summary>
    protected virtual bool BreakLines(string text, out string broken) => QuillRichText.WrapText(text, out broken);

    /// <summary>Drawn letters have one size and are scaled.</summary>
    private void SetLetterSize(int size)
    {
        QuillRichText.fontSize = BitmapFont?.DefaultSize ?? size;
        QuillRichText.fontScale = (float)size / QuillRichText.fontSize;
        QuillRichText.Update();
    }

    private void Process()
    {
        PrintedFontSize = FontSize;
        ProcessedText = "";
        bool resizes = Overflow is LabelOverflow.ResizeFreely or LabelOverflow.ResizeHeight;
        // A label that takes its text's size is as high as a line when it has none.
        if (FontSize < 1 || (Font ?? (object?)BitmapFont) is null || (Text.Length == 0 && !resizes))
        {
            _printedSize = Vector2.Zero;
            return;
        }

        string text = ArabicLetters.Join(Text);
        Prepare(FontSize);
        if (Overflow == LabelOverflow.ResizeFreely)
            QuillRichText.rectWidth = Unlimited;
        if (resizes)
            QuillRichText.rectHeight = Unlimited;

        bool fits = BreakLines(text, out string shown);
        if (Overflow == LabelOverflow.ShrinkContent)
        {
            // Every second size is tried until each line of the text has room.
            for (int size = FontSize; !fits && size > SmallestFontSize; fits = BreakLines(text, out shown))
                SetLetterSize(PrintedFontSize = size -= 2);
        }

        ProcessedText = QuillRichText.TurnLines(shown);
        // What no size has room for keeps the extent that it had.
        if (!fits && Overflow == LabelOverflow.ShrinkContent)
            return;

        _printedSize = QuillRichText.CalculatePrintedSize(ProcessedText);
        if (Overflow == LabelOverflow.ResizeFreely)
            Resize(Even(_printedSize.X), Even(_printedSize.Y));
        else if (Overflow == LabelOverflow.ResizeHeight)
            Resize(base.Size.Width, Even(_printedSize.Y));
    }

    /// <summary>Even sizes keep centred texts on whole units.</summary>
    private static int Even(float size) => ((int)MathF.Round(size) + 1) & ~1;
}
