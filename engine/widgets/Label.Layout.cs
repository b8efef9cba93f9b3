using System.Numerics;

namespace Engine;

public partial class Label
{
    private const int Unlimited = 1000000;

    /// <summary>Long texts become no smaller than this before they take more lines.</summary>
    private const float ReadableShare = 0.85f;

    private const int SmallestFontSize = 2;
    private const int BalancingSteps = 5;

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
        _printedSize = Vector2.Zero;
        if (FontSize < 1 || Text.Length == 0)
            return;

        _joined = ArabicLetters.Join(Text);
        Prepare(FontSize);
        if (Overflow == LabelOverflow.ResizeFreely)
            QuillRichText.rectWidth = Unlimited;
        if (Overflow is LabelOverflow.ResizeFreely or LabelOverflow.ResizeHeight)
            QuillRichText.rectHeight = Unlimited;

        ProcessedText = QuillRichText.TurnLines(Overflow switch
        {
            LabelOverflow.ShrinkContent => Shrink(),
            LabelOverflow.ResizeHeight when QuillRichText.alignment == Alignment.Center => Balanced(),
            _ => Wrapped(),
        });
        _printedSize = QuillRichText.CalculatePrintedSize(ProcessedText);
        if (Overflow == LabelOverflow.ResizeFreely)
            Resize(Even(_printedSize.X), Even(_printedSize.Y));
        else if (Overflow == LabelOverflow.ResizeHeight)
            Resize(base.Size.Width, Even(_printedSize.Y));
    }

    /// <summary>
    /// Tries every second size: first on the lines that the text has, then, before letters become hard to read, with
    /// more lines, which may leave room for large letters again.
    /// </summary>
    private string Shrink()
    {
        float readable = FontSize * ReadableShare;
        for (int size = FontSize; size >= readable; size -= 2)
        {
            TrySize(size);
            if (Break(out string wrapped))
                return wrapped;
        }

        int small = PrintedFontSize;
        for (int size = FontSize; size > small; size -= 2)
        {
            TrySize(size);
            string wrapped = Wrapped();
            if (!QuillRichText.TextWasCut && HasWholeWords(wrapped))
                return wrapped;
        }

        while (true)
        {
            TrySize(small);
            string wrapped = Wrapped();
            if (!QuillRichText.TextWasCut || small <= SmallestFontSize)
                return wrapped;

            small -= 2;
        }
    }

    /// <summary>Lines that end between words have lost nothing but spaces.</summary>
    private bool HasWholeWords(string wrapped) => wrapped.Replace('\n', ' ') == _joined.Replace('\n', ' ');

    private bool Break(out string broken) => BreakLines(_joined, out broken);

    private void TrySize(int size)
    {
        PrintedFontSize = Math.Max(1, size);
        SetLetterSize(PrintedFontSize);
    }

    private string Wrapped()
    {
        Break(out string wrapped);
        return wrapped;
    }

    /// <summary>A text in the middle looks lost with a single word below it: its lines get as narrow as their number allows.</summary>
    private string Balanced()
    {
        string best = Wrapped();
        int lines = best.Count('\n');
        if (lines == _joined.Count('\n') || !HasWholeWords(best))
            return best;

        int full = QuillRichText.rectWidth, narrow = full / 2, wide = full;
        for (int i = 0; i < BalancingSteps; i++)
        {
            QuillRichText.rectWidth = (narrow + wide) / 2;
            string tried = Wrapped();
            if (tried.Count('\n') == lines && HasWholeWords(tried))
                (best, wide) = (tried, QuillRichText.rectWidth);
            else
                narrow = QuillRichText.rectWidth;
        }

        QuillRichText.rectWidth = full;
        return best;
    }

    /// <summary>Even sizes keep centred texts on whole units.</summary>
    private static int Even(float size) => ((int)MathF.Round(size) + 1) & ~1;
}
