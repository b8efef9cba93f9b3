/*
 * Checks how a Label breaks, shrinks, reorders and draws its text with real fonts. The constructor
 * sets the font source before any label exists. Since letter widths depend on the typeface, tests
 * don't write them as numbers: Width measures a piece of text in a label of its own, and the
 * result sets the width of the label under test. ProcessedText then shows where lines were broken.
 */
using System.Text.RegularExpressions;

namespace Engine.Tests;

public class LabelTests
{
    private readonly Loop _loop = new();

    public LabelTests() => Files.Source = new InstalledFonts();

    [Fact]
    public void Words_move_to_the_next_line_and_long_ones_are_cut()
    {
        var label = Make("hello world", 20, LabelOverflow.ClampContent);
        // Slightly too narrow for "hello w", so the second word moves down whole and the space at
        // the break goes.
        label.Width = (int)Width("hello w") - 2;
        Assert.Equal("hello\nworld", label.ProcessedText);

        label.Text = "[FF0000]hello[-]  wo[b]rld[/b]";
        label.Width = 300;
        // At 300 nothing has to break, so codes and double spaces come through unchanged.
        Assert.Equal(label.Text, label.ProcessedText);

        label.Text = "wwwwwwwwww";
        // Room for four letters but not five: ten letters without a space are cut into 4, 4 and 2.
        label.Width = (int)Width("wwww") + 1;
        Assert.Equal("wwww\nwwww\nww", label.ProcessedText);

        label.MaxLineCount = 2;
        Assert.Equal("wwww\nwwww", label.ProcessedText);
    }

    [Theory]
    [InlineData("中文中|文中文", "中文中\n文中文")]
    [InlineData("中文 wor|ds", "中文\nwords")]
    [InlineData("中文wor|ds", "中文\nwords")]
    public void After_an_eastern_character_lines_break_anywhere_but_within_western_words(string text, string lines)
    {
        var label = Make(text.Replace("|", ""), 20, LabelOverflow.ClampContent);
        // The label is as wide as the text before the bar. In the second and third cases "wor"
        // would still fit, but the word isn't cut and moves down whole, with or without a space
        // before it.
        label.Width = (int)Width(text.Split('|')[0]) + 1;
        Assert.Equal(lines, label.ProcessedText);
    }

    /// <summary>Big letters stand for Arabic ones. The label has room for what stands before the bar.</summary>
    [Theory]
    [InlineData("ABC DE|", "ED CBA")]
    [InlineData("ABC DEF| GHI", "FED CBA\nIHG")]
    [InlineData("AB hi you! (C|", "C) !hi you BA")]
    [InlineData("they wrote AB C, 1 D, and left|", "they wrote D 1 ,C BA, and left")]
    [InlineData("A [b]B C[/b]|", "[b]C B[/b] A")]
    [InlineData("A [FF0000]BC| DEF[-]", "[FF0000]CB[-] A\n[FF0000]FED[-]")]
    public void Arabic_fills_lines_in_reading_order_and_is_drawn_from_the_right(string text, string drawn)
    {
        var label = Make(Arabic(text.Replace("|", "")), 20, LabelOverflow.ClampContent);
        label.Width = (int)Width(Arabic(text.Split('|')[0])) + 2;
        // Lines are filled in reading order before they are turned round: ABC DEF fills the first
        // line and becomes FED CBA, and GHI follows below. Western words keep their own order,
        // brackets are mirrored, and a colour that runs over a break is closed and opened again.
        Assert.Equal(Arabic(drawn), label.ProcessedText);

        // A becomes U+FE8F, B the next character and so on. The lookahead spares letters followed
        // only by hex digits up to a closing bracket, so the FF in [FF0000] stays a colour.
        static string Arabic(string text) => Regex.Replace(text, @"[A-Z](?![0-9A-F]*\])", static m => ((char)(m.Value[0] - 'A' + '\uFE8F')).ToString());
    }

    [Fact]
    public void What_no_font_has_is_a_box_and_what_only_joins_others_is_nothing()
    {
        float box = Width("\u25A1");
        Assert.Equal(box, Width("𠮷"));
        Assert.NotEqual(box, Width("🦊"));
        // The joiner between the two adds no width.
        Assert.Equal(2 * Width("👩"), Width("👩\u200D👩"));
    }

    [Fact]
    public void Texts_shrink_by_twos_until_their_lines_have_room()
    {
        var label = Make("Battle now", 16, LabelOverflow.ShrinkContent);
        (label.Width, label.Height) = ((int)Width("Battle now", 12) + 1, 50);
        // From 16 by way of 14 to 12, the first size whose text fits the width.
        Assert.Equal((12, "Battle now"), (label.PrintedFontSize, label.ProcessedText));

        // What no size has room for keeps the extent that it had.
        var extent = label.PrintedSize;
        label.Width = 3;
        Assert.Equal((2, extent), (label.PrintedFontSize, label.PrintedSize));
    }

    [Fact]
    public void A_label_can_take_the_size_of_its_text()
    {
        var label = Make("one two", 20, LabelOverflow.ResizeFreely);
        // The label's width is a whole number while the printed size may have a fraction, hence
        // the margin of 2.
        Assert.InRange(label.Width, Width("one two"), Width("one two") + 2);
        Assert.Equal(20, label.Height);

        label.Overflow = LabelOverflow.ResizeHeight;
        label.Width = 50;
        // At 50 wide the two words need two lines of 20 each.
        Assert.Equal((50, 40), (label.Width, label.Height));

        // It has no height until it gets a text, and shows from then on.
        label.Height = 0;
        label.Text = "one";
        Assert.False(label.IsBlank);
    }

    /// <summary>
    /// Codes go even when they have no partner, and colours need exactly six hex digits. In the
    /// last case G is no hex digit, and two brackets aren't closed, so all of it stays as text.
    /// </summary>
    [Theory]
    [InlineData("[b]a[/b][i][u][s][sub][sup][/sup][/url]", "a")]
    [InlineData("[aB12cD]x[-]", "x")]
    [InlineData("[url=7]go[/url]", "go")]
    [InlineData("[B][12345G][123456 [c][url=7", "[B][12345G][123456 [c][url=7")]
    public void Only_known_codes_are_left_out(string text, string shown) =>
        Assert.Equal(shown, QuillRichText.StripSymbols(text));

    [Fact]
    public void Letters_are_drawn_once_with_one_more_quad_each_for_the_outline()
    {
        var root = new Node("interface");
        root.Add(new Camera { Orthographic = true });
        var canvas = new NoCanvas();
        Screen.Canvas = canvas;
        var label = Make("a b", 20, LabelOverflow.ResizeFreely);
        _loop.Step(0.03);
        // The space has no quad: two letters of four corners make 8.
        Assert.Equal((1, 8), (canvas.Calls, canvas.Corners));

        label.Effect = LabelEffect.Outline;
        _loop.Step(0.03);
        // The counts run on from the first frame. The second adds one call and 2 letters * 2 quads
        // * 4 = 16 corners.
        Assert.Equal((2, 24), (canvas.Calls, canvas.Corners));
    }

    private static Label Make(string text, int size, LabelOverflow overflow) =>
        new Node("label").Add(new Label { Text = text, FontSize = size, Overflow = overflow });

    private static float Width(string text, int size = 20) =>
        Make(text, size, LabelOverflow.ResizeFreely).PrintedSize.X;
}
