using System.Numerics;

namespace Engine;

/// <summary>Shows a text with inline codes: [RRGGBB] [-] [b] [i] [u] [s] [sub] [sup] and their ends.</summary>
public partial class Label : Widget
{
    private const int LargestFontSize = 256;

    /// <summary>The text has to be laid out anew.</summary>
    protected bool mShouldBeProcessed { get; set; } = true;

    /// <summary>See <see cref="TextKey"/>.</summary>
    [Copied] protected string mTextKey { get; set; } = "";

    private ((int Width, int Height) Size, int Font) _wrappedFor;
    private Vector2 _printedSize;
    private LabelMesh? _mesh;

    /// <summary>Finds the text of a key in the current language.</summary>
    public static Func<string, string> Translate { get; set; } = key => key;

    [Authored]
    public string Text
    {
        get;
        set => Change(ref field, value ?? "");
    } = "";

    /// <summary>Takes the text from the current language, now and when the label awakes; an empty key empties it.</summary>
    [Authored(Derived = true)]
    public string TextKey
    {
        get => mTextKey;
        set
        {
            // The same key may have another text by now, when a language has been loaded.
            mTextKey = value ?? "";
            Text = mTextKey.Length == 0 ? "" : Translate(mTextKey);
        }
    }

    /// <summary>Nothing shows without one.</summary>
    [Authored]
    public Font? Font
    {
        get;
        set => Change(ref field, value);
    } = Fonts.Text;

    /// <summary>Letters that are pictures; they take the place of <see cref="Font"/>.</summary>
    [Copied]
    public BitmapFont? BitmapFont
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public int FontSize
    {
        get;
        set => Change(ref field, Math.Clamp(value, 0, LargestFontSize));
    } = 16;

    [Authored]
    public FontStyle FontStyle
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public Alignment Alignment
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public LabelOverflow Overflow
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Codes within the text count; otherwise they are shown.</summary>
    [Authored]
    public bool Encoding
    {
        get;
        set => Change(ref field, value);
    } = true;

    /// <summary>0 for no limit.</summary>
    [Authored]
    public int MaxLineCount
    {
        get;
        set => Change(ref field, Math.Max(0, value));
    }

    [Authored]
    public int SpacingX
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public int SpacingY
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public LabelEffect Effect
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public Color EffectColor
    {
        get;
        set => Change(ref field, value);
    } = Color.Black;

    /// <summary>How far the effect reaches to the side and down. An outline that reaches farther down has a shadow there.</summary>
    [Authored]
    public Vector2 EffectDistance
    {
        get;
        set => Change(ref field, value);
    } = Vector2.One;

    [Authored]
    public bool Gradient
    {
        get;
        set => Change(ref field, value);
    }

    [Authored]
    public Color GradientTop
    {
        get;
        set => Change(ref field, value);
    } = Color.White;

    [Authored]
    public Color GradientBottom
    {
        get;
        set => Change(ref field, value);
    } = new(179, 179, 179);

    /// <summary>The room that the text takes within the widget.</summary>
    public Vector2 PrintedSize
    {
        get
        {
            Settle();
            return _printedSize;
        }
    }

    /// <summary>The size that the letters have after shrinking.</summary>
    public int PrintedFontSize
    {
        get
        {
            Settle();
            return field;
        }
        private set;
    }

    /// <summary>The text with the line breaks that the widget needs.</summary>
    public string ProcessedText
    {
        get
        {
            Settle();
            return field;
        }
        private set;
    } = "";

    public override bool IsBlank => Text.Length == 0 || base.IsBlank;

    protected override (int Width, int Height) Size
    {
        get
        {
            Settle();
            return base.Size;
        }
    }

    public override void Invalidate() => mShouldBeProcessed = true;

    /// <summary>Puts line breaks into another text as if it were this label's; false when it needs some.</summary>
    public bool Wrap(string text, out string wrapped)
    {
        Settle();
        Prepare(PrintedFontSize);
        return QuillRichText.WrapText(text, out wrapped);
    }

    public override void MakePixelPerfect()
    {
        base.MakePixelPerfect();
        Settle();
    }

    protected internal override void Awake()
    {
        if (TextKey.Length > 0)
            Text = Translate(TextKey);
    }

    /// <summary>The text has been laid out anew.</summary>
    protected virtual void LaidOut()
    {
    }

    /// <summary>Wraps the text if anything has changed that it depends on.</summary>
    protected void Settle()
    {
        if (!mShouldBeProcessed && _wrappedFor == (base.Size, Font?.Version ?? 0))
            return;

        mShouldBeProcessed = false;
        _wrappedFor = (base.Size, Font?.Version ?? 0);
        _mesh?.Clear();
        Process();
        _wrappedFor = (base.Size, Font?.Version ?? 0);
        LaidOut();
    }

    /// <summary>Sets a property that the layout depends on.</summary>
    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;

        field = value;
        mShouldBeProcessed = true;
    }
}
