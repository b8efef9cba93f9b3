/*
 * Checks the layout of QuillRichText: sizes, line breaks, symbols, colour codes, alignment, carets
 * and selections. Its settings are static, so the constructor sets them afresh before each test,
 * and a test then changes only what it needs. Print fills the lists of corners, colours and items,
 * in which each quad takes four entries. With the fixed letter sizes, the expected places can be
 * worked out by hand.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>With letters 10 wide, in a font that is 16 high.</summary>
public class RichTextTests
{
    private readonly List<Vector3> _verts = [];
    private readonly List<Color> _colors = [];
    private readonly List<RichTextItem> _items = [];

    public RichTextTests()
    {
        _ = new Loop();
        var font = new BitmapFont { Material = new(Widget.PlainShader), TextureSize = new(256) };
        // The quad is 8 wide but the next letter starts 10 further on, so widths of text count in
        // tens and corners in eights.
        foreach (char c in "abcdefghijklmnopqrstuvwxyz _-#[]/0123456789一二三四，！（）」")
            font.Glyphs[c] = new() { width = 8, height = 12, advance = 10 };

        QuillRichText.bitmapFont = font;
        QuillRichText.dynamicFont = null;
        (QuillRichText.fontSize, QuillRichText.oFontSize, QuillRichText.fontScale, QuillRichText.pixelDensity) = (16, 16, 1, 1);
        (QuillRichText.rectWidth, QuillRichText.rectHeight, QuillRichText.maxLines) = (1000, 1000, 0);
        (QuillRichText.alignment, QuillRichText.tint, QuillRichText.gradient) = (Alignment.Left, Color.White, false);
        (QuillRichText.encoding, QuillRichText.symbolStyle, QuillRichText.onlyEmotion) = (true, SymbolStyle.Normal, false);
        (QuillRichText.spacingX, QuillRichText.spacingY, QuillRichText.fitFontSize) = (0, 0, false);
        QuillRichText.richTextEmotions = null;
        // The symbol is taller than the 16 of a text line, which lets tests see a line grow to 26.
        QuillRichText.richTextPrefabs = [new() { sequence = "#1", width = 20, height = 26 }];
        // Has to follow the settings above, as it also follows the change of spacingX further
        // down.
        QuillRichText.Update();
    }

    [Theory]
    [InlineData("abc", 30, 16)]
    [InlineData("abc\nabcde", 50, 32)]
    [InlineData("a[b]#1[/b]", 30, 26)]
    [InlineData("", 0, 0)]
    public void Symbols_taller_than_the_text_make_their_line_taller(string text, float width, float height) =>
        Assert.Equal(new(width, height), QuillRichText.CalculatePrintedSize(text));

    [Fact]
    public void A_symbol_moves_its_whole_line_down_and_the_lines_below_too()
    {
        Print("a\nb#1\nc");
        // The second line would start at -16, but its symbol is 26 high, 10 more than the text, so
        // the letter b moves down to -26. The third line starts at -16 - 26 = -42.
        Assert.Equal([0, -26, -42], Tops());
        Assert.Equal(26, Assert.Single(_items).area.Y);
    }

    [Fact]
    public void A_symbol_goes_to_the_next_line_when_it_no_longer_fits()
    {
        QuillRichText.rectWidth = 35;
        Print("ab#1");
        Assert.Equal((20, 26), (_items[0].area.X, _items[0].area.Y));
        // The letters take 20 of 35, too little is left for the symbol's 20. When the character
        // count must be kept, no line break may be put in and the text stays as it is.
        Assert.Equal("ab#1", Wrapped("ab#1", keepCharCount: true));
        Assert.Equal("ab\n#1", Wrapped("ab#1", keepCharCount: false));
    }

    [Fact]
    public void Codes_colour_shrink_and_double_letters()
    {
        Print("a[FF0000]b[00FF00]c[-]d[-][-]e");
        // Colours nest: each [-] returns to the one before, so d is red again and e white. Every
        // fourth entry is the first corner of a letter.
        Assert.Equal(["FFFFFF", "FF0000", "00FF00", "FF0000", "FFFFFF"], Enumerable.Range(0, 5).Select(i => QuillRichText.EncodeColor(_colors[i * 4])));

        Print("[b]a[/b]");
        // One bold letter takes four quads.
        Assert.Equal(16, _verts.Count);
        Print("[u]a b[/u] c");
        Assert.Equal(7 * 4, _verts.Count);
        Print("[sub]ab[/sup]c");
        // Small letters have 0.75 of the size: they advance by 7.5, and their quads are 8 * 0.75 =
        // 6 wide.
        Assert.Equal([0, 7.5f, 15], Enumerable.Range(0, 3).Select(i => _verts[i * 4].X));
        Assert.Equal(6, _verts[2].X);
    }

    [Fact]
    public void Lines_are_centred_on_whole_units()
    {
        QuillRichText.alignment = Alignment.Center;
        QuillRichText.rectWidth = 100;
        Print("abc");
        Assert.Equal(35, _verts[0].X);
        QuillRichText.rectWidth = 101;
        Print("abc");
        Assert.Equal(35.5f, _verts[0].X);
        QuillRichText.rectWidth = 100;
        QuillRichText.spacingX = 1;
        QuillRichText.Update();
        Print("ab");
        // The last letter adds no spacing, so the text is 21 wide. Half of the remaining 79 is
        // 39.5, which goes up to 40. With the odd width of 101 above, 35.5 stays as it is.
        Assert.Equal(40, _verts[0].X);
    }

    [Fact]
    public void The_end_of_a_long_line_can_be_kept()
    {
        QuillRichText.rectWidth = 25;
        // Two letters of 10 fit into 25, counted from the end.
        Assert.Equal("bc", QuillRichText.GetEndOfLineThatFits("abc"));
    }

    [Fact]
    public void A_caret_and_a_selection_over_two_lines()
    {
        var (caret, highlight) = (new List<Vector3>(), new List<Vector3>());
        QuillRichText.rectWidth = 30;
        QuillRichText.PrintCaretAndSelection("abcdef", 1, 5, caret, highlight);
        // The caret belongs to the end of the selection, 5, which is after e on the second line:
        // 20 less 1 across, 16 down.
        Assert.Equal((19, -16), (caret[1].X, caret[1].Y));
        // The selection takes b and c on the first line, 10 to 30, and d and e on the second, 0 to
        // 20.
        Assert.Equal([10, 10, 30, 30, 0, 0, 20, 20], highlight.Select(v => v.X));

        var (places, indices) = (new List<Vector3>(), new List<int>());
        QuillRichText.PrintCharacterPositions("ab\ncd", places, indices);
        // The point is nearest to the place before d, 10 across on the second line; the line break
        // counts as index 2, which makes d index 4.
        Assert.Equal(4, indices[QuillRichText.GetClosestCharacter(places, new(11, -30))]);
    }

    [Theory]
    [InlineData("一二三，四", "一二三\n，四")]
    [InlineData("一二12，三", "一二\n12，\n三")]
    [InlineData("一12345", "一\n123\n45")]
    public void Eastern_text_breaks_where_the_line_is_full_but_not_within_numbers(string text, string wrapped)
    {
        // Three characters fit. The number 12 moves down whole rather than being split, while
        // 12345 is longer than a line: it starts on a new one and is cut after three digits.
        QuillRichText.rectWidth = 30;
        Assert.Equal(wrapped, Wrapped(text, false));
    }

    /// <summary>
    /// Also demands that WrapText returns false, so a text for which it gives true fails here.
    /// </summary>
    private static string Wrapped(string text, bool keepCharCount)
    {
        Assert.False(QuillRichText.WrapText(text, out string wrapped, keepCharCount));
        return wrapped;
    }

    private void Print(string text)
    {
        _verts.Clear();
        _colors.Clear();
        _items.Clear();
        QuillRichText.Print(text, _verts, null, _colors, _items);
    }

    /// <summary>
    /// Gives the highest corner of each quad; letters with the same top fall together, leaving one
    /// value per line in the order printed.
    /// </summary>
    private IEnumerable<float> Tops() => _verts.Chunk(4).Select(quad => quad.Max(v => v.Y)).Distinct();
}
