/*
 * Checks how a rich text label lays out emoticons, nodes and links, leads a caret and finds words.
 * The constructor builds a panel from the template and gives its label a font in which each letter
 * moves on by 10, so places can be counted by hand. Show sets a text and lets a frame pass, Click
 * puts a finger on a place in it, and the panel's leaf keeps the link targets it is told.
 */
using System.Numerics;

namespace Client.Tests;

/// <summary>In letters 10 wide and 10 high, from the middle of the screen to the right and down.</summary>
public class RichTextTests
{
    /// <summary>
    /// There is no smile2, and smiles has no number: the pictures that start with smile0 have to go
    /// on from 1 to 3 and pass over smiles.
    /// </summary>
    private const string Sprites = """
        smile0 0 0 0 40 40 0 0 0 0
        smile1 0 0 0 40 40 0 0 0 0
        smile3 0 0 0 40 40 0 0 0 0
        smiles 0 0 0 40 40 0 0 0 0
        """;

    private const string Template = """
        Talk NTreeRoot
          text  rich 10 200x100 topLeft overflow=clampContent hit emotions=[{sequence=:) spriteName=smile0}] prefabs=[{sequence=#1 width=20 height=10 prefabObject=gift}]
            + NClickLabelUrlEvent clickAll=false
          link  Leaf key=_onLabelUrlClick
          bar   bar white 50x10 value=0 changed=text:SetCurrentPercent
          gift  item 20x10
            + Clicked
        """;

    private readonly Stage _stage = new(("Talk", Template), ("Sprites/index", Sprites));
    private readonly Node _panel;
    private readonly UIRichTextLabel _label;

    public RichTextTests()
    {
        _panel = Templates.Create("Talk", _stage.Container._panelParent)!;
        _label = _panel.GetBelow<UIRichTextLabel>()!;
        _label.BitmapFont = new() { Material = new(Widget.PlainShader), TextureSize = new(256), DefaultSize = 10 };
        // Glyphs are 8 wide but advance by 10, and it is the advance that the places in the tests
        // are counted in.
        for (char c = ' '; c < 127; c++)
            _label.BitmapFont.Glyphs[c] = new() { width = 8, height = 10, advance = 10 };
        _label.BitmapFont.Glyphs['中'] = new() { width = 8, height = 10, advance = 10 };
    }

    [Fact]
    public void Emoticons_and_nodes_stand_in_the_text_until_it_changes()
    {
        Show("a:)b\n#1 :(");
        // The emoticon takes 20 by 20 behind a letter of 10, so its middle is at 20, -10. The gift
        // of 20 by 10 begins the second line at -20, so its middle is at 10, -25. The template has
        // no entry for :( and it stays text.
        Assert.Equal(["smile0", "gift"], _label.Node.Children.Select(c => c.Name));
        // The emoticon is 10 higher than the letters, so both lines lie lower.
        Assert.Equal([new(20, -10, 0), new(10, -25, 0)], _label.Node.Children.Select(c => (Vector3)c.LocalPosition));

        _label.fitFontSize = true;
        _stage.Run(0.05);
        // Fitted to letters of 10, the emoticon of 20 is halved, while the gift is 10 high
        // already.
        Assert.Equal([0.5f, 1], _label.Node.Children.Select(c => c.LocalScale.X));

        Show("plain");
        Assert.Empty(_label.Node.Children);
    }

    [Fact]
    public void An_emoticon_alone_stands_where_letters_would()
    {
        (_label.Alignment, _label.fitFontSize) = (Alignment.Right, true);
        Show("a:)");
        var behindLetter = _label.Node.Children[0].LocalPosition;
        Show(":)");
        Assert.Equal(behindLetter, _label.Node.Children[0].LocalPosition);
    }

    [Fact]
    public void An_emoticon_shows_its_pictures_in_turn()
    {
        Show(":)");
        var sprite = _label.Node.Children[0].Get<Sprite>()!;
        var seen = new List<string>();
        for (int i = 0; i < 5; i++, _stage.Run(0.25))
            seen.Add(sprite.SpriteName);
        Assert.Equal(["smile1", "smile1", "smile3", "smile0", "smile1"], seen);
    }

    /// <summary>
    /// Codes take no room: in "to x or here" the x spans 30 to 40 and "here" starts at 80, its link
    /// open to the end. In the last case 20 letters fill the width of 200, so x, the 24th, spans 30
    /// to 40 in the second line.
    /// </summary>
    [Theory]
    [InlineData("to [url=7]x[/url] or [url=8]here", 28, null)]
    [InlineData("to [url=7]x[/url] or [url=8]here", 31, "7")]
    [InlineData("to [url=7]x[/url] or [url=8]here", 39, "7")]
    [InlineData("to [url=7]x[/url] or [url=8]here", 41, null)]
    [InlineData("to [url=7]x[/url] or [url=8]here", 81, "8")]
    [InlineData("中 中 中 中 中 中 中 中 中 中 中 中[url=9]x[/url]", 35, "9", 1)]
    public void A_click_on_a_link_tells_its_target(string text, float x, string? target, int line = 0)
    {
        Show(text);
        Click(x, line);
        Assert.Equal(target is null ? [] : [target], _panel.GetBelow<Leaf>()!.Heard);
    }

    [Fact]
    public void A_click_reaches_the_nodes_in_a_text_and_may_count_for_its_first_link()
    {
        _label.Get<NClickLabelUrlEvent>()!.clickAll = true;
        Show("a#1 [url=7]x[/url]");
        var gift = _label.Node.Children[0];
        gift.Add(new Hitbox { Size = new(20, 10), Depth = -1 });
        // The gift spans 10 to 30 and the link starts at 40, so only clickAll lets this click
        // count for it.
        Click(15);
        Assert.True(gift.Get<Clicked>()!.Yes);
        Assert.Equal(["7"], _panel.GetBelow<Leaf>()!.Heard);
    }

    [Fact]
    public void A_bar_can_write_how_full_it_is()
    {
        _panel.GetBelow<Bar>()!.Value = 0.256f;
        Assert.Equal("26%", _label.Text);
    }

    /// <summary>
    /// Line one has the places 0 to 5 and its break 6, line two starts at 7 and ends at 12. Up and
    /// Down keep the column, 2 to 7 + 2 = 9, and Down in the last line goes to its end.
    /// </summary>
    [Theory]
    [InlineData(0, Engine.Key.Up, 0)]
    [InlineData(2, Engine.Key.Down, 9)]
    [InlineData(9, Engine.Key.Up, 2)]
    [InlineData(9, Engine.Key.Home, 7)]
    [InlineData(9, Engine.Key.End, 12)]
    [InlineData(9, Engine.Key.Down, 12)]
    public void Keys_lead_a_caret_through_the_lines(int from, Engine.Key key, int to)
    {
        Show("first1\nlines");
        Assert.Equal(to, _label.GetCharacterIndex(from, key));
    }

    /// <summary>
    /// Without codes "red" spans 30 to 60 and "end" starts at 80. A gap gives null, a place behind
    /// the line its last word.
    /// </summary>
    [Theory]
    [InlineData(35, "red")]
    [InlineData(59, "red")]
    [InlineData(61, null)]
    [InlineData(500, "end")]
    public void Words_are_found_without_their_codes(float x, string? word)
    {
        Show("to [FF0000]red[-]  end");
        Assert.Equal(word, _label.GetWordAtPosition(new Vector2(x, -5)));
    }

    [Fact]
    public void A_label_that_takes_its_texts_size_keeps_one_line_when_its_key_is_taken_away()
    {
        _label.Overflow = LabelOverflow.ResizeFreely;
        Show("first\nsecond");
        Assert.Equal((60, 20), (_label.Width, _label.Height));
        _label.TextKey = "";
        Assert.Equal(("", 10, 10), (_label.Text, _label.Width, _label.Height));
    }

    private void Show(string text)
    {
        _label.Text = text;
        _stage.Run(0.05);
    }

    private void Click(float x, int line = 0)
    {
        // The middle of the screen is 320, 480 and its y grows upwards; the 5 aims at half the
        // height of a line. Press and release each need a frame of their own to be noticed.
        Touches.Press(0, new(320 + x, 480 - line * 10 - 5));
        _stage.Run(0.05);
        Touches.Release(0);
        _stage.Run(0.05);
    }

    private sealed class Clicked : Component
    {
        public bool Yes { get; private set; }

        internal void OnClick() => Yes = true;
    }
}
