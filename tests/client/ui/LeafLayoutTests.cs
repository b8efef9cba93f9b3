/*
 * Checks components that place or size other nodes when a value is pushed. One template holds
 * three sprites of known size and one component for each kind of layout, and the constructor
 * builds it anew for each case. The tests push to the root and read the result at once, without
 * running the stage again. Most results are read from sprite c, so its start at 0,0 and size of
 * 50x20 also show that a value was ignored.
 */
using System.Numerics;

namespace Client.Tests;

public class LeafLayoutTests
{
    private const string Template = """
        Places NTreeRoot
          a       sprite 50x40 10,0
          b       sprite 50x60
          c       sprite 50x20
          stack   NEventAutoPosition2 key=stack m_padding=0,10 m_eventObjects=[a b c]
          beside  NEventAutoPosition 7,7 key=beside spaceX=5 dependObjects=[a b]
          place   NEventPosition key=place m_eventObject=c m_positions=[1,2 3,4]
          two     NEventChangePosition key=two eventObject=c pos0=1,2 pos1=3,4
          size    NEventWidgetAutoSize key=size m_widget=c m_sizeList=[8.9,7 6,5]
          rows    NEventSpriteAdaptive key=rows sprite=c height1=30 heightIncrement=20
          high    NEventAutoHeight key=high m_contextObject=b m_sprite=c m_padHeight=5.5 m_minHeight=50
        """;

    private readonly Stage _stage = new(("Places", Template));
    private readonly Node _panel;
    private readonly NTreeRoot _root;

    public LeafLayoutTests()
    {
        _panel = Templates.Create("Places", _stage.Container._panelParent)!;
        _root = _panel.Get<NTreeRoot>()!;
        _stage.Run(0.05);
    }

    [Theory]
    [InlineData("place", 1, 3, 4)]
    [InlineData("place", 2, 0, 0)]
    [InlineData("place", -1, 0, 0)]
    [InlineData("place", "", 0, 0)]
    [InlineData("two", "", 1, 2)]
    [InlineData("two", 0, 1, 2)]
    [InlineData("two", 7, 3, 4)]
    [InlineData("two", "x", 0, 0)]
    [InlineData("stack", null, 10, -120)]
    public void A_value_puts_things_in_place(string key, object? value, float x, float y)
    {
        // For "stack", each thing moves down by the height and padding of those before it: 40 + 10
        // + 60 + 10 = 120. "place" ignores an index outside its two positions, while "two" takes
        // any number but 0 as its second one.
        _root.Push(key, value);
        Assert.Equal(new(x, y, 0), (Vector3)_panel.Child("c")!.LocalPosition);
    }

    [Theory]
    [InlineData("size", 0, 8, 7)]
    [InlineData("size", 2, 50, 20)]
    [InlineData("rows", 2, 50, 30)]
    [InlineData("rows", 5, 50, 70)]
    [InlineData("high", null, 50, 65)]
    public void A_value_gives_things_their_size(string key, object? value, int width, int height)
    {
        // Sizes lose their decimals: 8.9 becomes 8, and b's height of 60 plus 5.5 becomes 65. Five
        // rows give 30 + 2 * 20 = 70, two rows only the base of 30, and a size index out of range
        // keeps 50x20.
        _root.Push(key, value);
        var widget = _panel.Child("c")!.Get<Widget>()!;
        Assert.Equal((width, height), (widget.Width, widget.Height));
    }

    [Fact]
    public void Hidden_things_leave_no_gap()
    {
        // Without b only a's 40 and one padding of 10 remain above c.
        _panel.Child("b")!.SetActive(false);
        _root.Push("stack");
        Assert.Equal(-50, _panel.Child("c")!.LocalPosition.Y);

        var beside = _panel.Child("beside")!;
        _root.Push("beside");
        // With b still hidden, a is the one to stand beside: its x of 10 plus spaceX 5 gives 15.
        // Once a is hidden as well, the node returns to its own 7,7.
        Assert.Equal((15, 0), (beside.LocalPosition.X, beside.LocalPosition.Y));
        _panel.Child("a")!.SetActive(false);
        _root.Push("beside");
        Assert.Equal((7, 7), (beside.LocalPosition.X, beside.LocalPosition.Y));
    }
}
