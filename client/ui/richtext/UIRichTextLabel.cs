using System.Globalization;

namespace Client.Ui;

/// <summary>
/// A label with emoticons and copies of other nodes between its letters. They hang below the label's node, and whatever else
/// hangs there goes with them when the text changes.
/// </summary>
public partial class UIRichTextLabel : Label
{
    /// <summary>Nodes that take the place of certain characters.</summary>
    [Authored]
    public List<RichTextPrefabItem> Prefabs
    {
        get;
        set => Change(ref field, value);
    } = [];

    /// <summary>Pictures that take the place of certain characters.</summary>
    [Authored]
    public List<RichTextEmotionItem> Emotions
    {
        get;
        set => Change(ref field, value);
    } = [];

    /// <summary>The emoticons' sprites; the interface's own unless it is set.</summary>
    [Copied]
    public SpriteAtlas? EmotionAtlas
    {
        get => field ?? Sprites.Atlas;
        set => Change(ref field, value);
    }

    /// <summary>Shows emoticons also where codes don't count.</summary>
    [Authored]
    public bool onlyEmotion
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Emoticons and nodes become as high as the letters; otherwise they keep their size and only shrink along.</summary>
    [Authored]
    public bool fitFontSize
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>How the pictures that belong to the font itself are shown.</summary>
    [Authored]
    public SymbolStyle symbolStyle
    {
        get;
        set => Change(ref field, value);
    } = SymbolStyle.Normal;

    /// <summary>For scripts, which may keep here what the text is about.</summary>
    [Authored] public int contentType { get; set; }

    /// <inheritdoc cref="contentType"/>
    [Authored] public string contentId { get; set; } = "";

    /// <summary>Takes the emoticons of a script's list; anything else in it is left out.</summary>
    public void SetEmotions(System.Collections.IEnumerable emotionList) => Emotions = [.. emotionList.OfType<RichTextEmotionItem>()];

    /// <summary>Takes the size that the text has on its own lines.</summary>
    public void AssumeNaturalSize()
    {
        var overflow = Overflow;
        Overflow = LabelOverflow.ResizeFreely;
        Settle();
        Overflow = overflow;
    }

    /// <summary>Grows until the text fits in its own size.</summary>
    public override void MakePixelPerfect()
    {
        base.MakePixelPerfect();
        if (Overflow is LabelOverflow.ResizeFreely or LabelOverflow.ResizeHeight)
            return;

        var (width, height) = (Width, Height);
        AssumeNaturalSize();
        (Width, Height) = (Math.Max(width, Width), Math.Max(height, Height));
    }

    /// <summary>Shows the value of the bar that calls this.</summary>
    public void SetCurrentProgress() => ShowProgress(static value => value.ToString("F2", CultureInfo.InvariantCulture));

    /// <inheritdoc cref="SetCurrentProgress"/>
    public void SetCurrentPercent() => ShowProgress(static value => $"{MathF.Round(value * 100)}%");

    public void MarkAsChanged() => Invalidate();

    /// <summary>Lays the text out at once.</summary>
    public void ProcessText()
    {
        Invalidate();
        Settle();
    }

    public void ProcessAndRequest() => ProcessText();

    /// <summary>Tells the text engine everything about this label.</summary>
    public void UpdateQuillRichText() => Prepare(PrintedFontSize);

    /// <summary>Lets the text engine forget what else than letters a text may hold.</summary>
    public void ResetQuillTextOfRichText() =>
        (QuillRichText.richTextPrefabs, QuillRichText.richTextEmotions, QuillRichText.emotionAtlas) = (null, null, null);

    /// <inheritdoc cref="Label.Wrap"/>
    /// <param name="height">Changes nothing.</param>
    public bool Wrap(string text, out string wrapped, int height = 0) => base.Wrap(text, out wrapped);

    public bool HasWrapText() => !Wrap(Text, out _);

    /// <inheritdoc cref="Label.OffsetToFit"/>
    public int CalculateOffsetToFit(string text) => OffsetToFit(text);

    protected override void PrepareSymbols()
    {
        QuillRichText.symbolStyle = symbolStyle;
        QuillRichText.richTextPrefabs = Prefabs;
        QuillRichText.richTextEmotions = Emotions;
        QuillRichText.emotionAtlas = EmotionAtlas;
        QuillRichText.onlyEmotion = onlyEmotion;
        QuillRichText.fitFontSize = fitFontSize;
    }

    /// <summary>Keeps each character's index, so that links and words are found again.</summary>
    protected override bool BreakLines(string text, out string broken) => QuillRichText.WrapText(text, out broken, keepCharCount: true);

    protected override float Rise(float share) => PrintedSize.Y * share;

    private void ShowProgress(Func<float, string> write)
    {
        if (Bar.Current is { } bar)
            Text = write(bar.Value);
    }
}
